import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SelectField } from '../../components/form/SelectField';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { Money } from '../../components/Money';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { Touch } from '../../components/Touch';
import { deductionKey, fetchMyDeductions } from '../../domain/commitments/deductions';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { DeductionRecord } from '../../services/records/commitments';
import { ALL_PAYMENT_TYPES } from '../../store/slices/commitments';
import { Box, Text } from '../../theme/kit';
import { iconOf, nameOf, paymentTypes } from './deductions';

type Section = 'active' | 'inactive';

/** What is deducted from the donor every month, and what no longer is. */
export default function MyDeductions() {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const [open, setOpen] = useState<Section>();
  const { paymentType, myActiveDeductionsList, myInActiveDeductionsList, pageLoading, pageLoadingError } =
    useAppSelector(state => state.myDeductions);
  useScreenVisit('My Deductions');

  const load = (wanted: number) => void dispatch(fetchMyDeductions(wanted));
  // A deduction may have been changed on the page that the donor comes back from.
  useScreenFocus(() => {
    setOpen(undefined);
    load(ALL_PAYMENT_TYPES);
  });

  const section = (id: Section, title: string, rows: readonly DeductionRecord[]) => (
    <DeductionSection
      title={`${title} (${rows.length})`}
      rows={rows}
      isOpen={open === id}
      onToggle={() => setOpen(open === id ? undefined : id)}
    />
  );
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={legacyStrings.estektaaty} backgroundColor="White" />
      <Box padding="l" backgroundColor="White">
        <SelectField
          label={legacyStrings.listType}
          value={paymentTypes.find(({ id }) => id === paymentType)}
          choices={paymentTypes}
          nameOf={nameOf}
          onChange={({ id }) => load(id)}
        />
      </Box>
      {pageLoadingError ? (
        <FailedToLoad onRetry={() => load(paymentType)} />
      ) : pageLoading ? (
        <CardRowSkeletons height={64} />
      ) : (
        <ScrollView>
          <Box padding="l" gap="m">
            {section('active', legacyStrings.activeDeductions, myActiveDeductionsList)}
            {section('inactive', legacyStrings.inActiveDeductions, myInActiveDeductionsList)}
          </Box>
        </ScrollView>
      )}
    </LightPage>
  );
}

interface DeductionSectionProps {
  title: string;
  rows: readonly DeductionRecord[];
  isOpen: boolean;
  onToggle: () => void;
}

const DeductionSection = ({ title, rows, isOpen, onToggle }: DeductionSectionProps) => (
  <Box gap="xs">
    <Touch
      onPress={onToggle}
      aria-expanded={isOpen}
      flexDirection="row"
      alignItems="center"
      minHeight={56}
      paddingHorizontal="m"
      borderRadius="m"
      backgroundColor="Secondary_200"
    >
      <Text variant="title_3_Meduim" flex={1}>
        {title}
      </Text>
      <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} />
    </Touch>
    {isOpen && rows.map(deduction => <DeductionRow key={deductionKey(deduction)} deduction={deduction} />)}
    {isOpen && rows.length === 0 && (
      <Text variant="bodyRegular" color="Muted" textAlign="center" paddingVertical="m">
        {appStrings.deductions.none}
      </Text>
    )}
  </Box>
);

function DeductionRow({ deduction }: { deduction: DeductionRecord }) {
  const { navigate } = useNavigation();
  return (
    <CardRow onPress={() => navigate('MyDeductionsDetails', { item: deduction })}>
      <IconTile icon={iconOf(deduction.PaymentTypeId)} size={44} />
      <Box flex={1} gap="ss">
        <Text variant="bodyMeduim" numberOfLines={2}>
          {deduction.ProductNameAr}
        </Text>
        <Money amount={deduction.Amount} variant="bodyMeduim" small="Caption_1_Regular" color="Primary" />
      </Box>
      <Text variant="bodyRegular">{legacyStrings.details}</Text>
    </CardRow>
  );
}
