import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { OverdueMonths } from '../../components/giving/OverdueMonths';
import { IconTile } from '../../components/IconTile';
import { SettingsItem } from '../../components/list/SettingsItem';
import { Money } from '../../components/Money';
import { Picture } from '../../components/Picture';
import { BusyCover } from '../../components/page/BusyCover';
import { Card, CardLine } from '../../components/page/Card';
import { FootBar } from '../../components/page/FootBar';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useSheet } from '../../components/sheet/Sheet';
import { YesNoSheet } from '../../components/sheet/YesNoSheet';
import { useToast } from '../../components/toast/toastContext';
import { BANK, tellsOverdue } from '../../domain/commitments/deductions';
import { whyMissing } from '../../domain/common/whyMissing';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';
import type { DeductionRecord } from '../../services/records/commitments';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { hasArrears, iconOf, pictureOf, questionOf } from './deductions';
import { useDeduction } from './useDeduction';

/** One recurring donation: what it has given so far, and the ways to hold it, to go on with it or to end it. */
export default function DeductionDetails({ item }: { item: DeductionRecord }) {
  const { goBack } = useNavigation();
  const { showToast } = useToast();
  const { isActive, stage, purpose, ask, drop, accept } = useDeduction(item);
  const months = useSheet();
  useScreenVisit('My deduction details');

  const texts = appStrings.deductions;
  const { arrears } = purpose.data ?? {};
  // The date was that of the deduction before the donor changed it.
  const next = isActive === item.IsActive ? item.NextPayment : undefined;
  const isAsking = questionOf(stage) !== undefined;
  // The question stays readable while its sheet leaves.
  const asked = useRef(stage);
  if (isAsking) asked.current = stage;
  function payOverdues() {
    if (purpose.state === 'failed') {
      const { title, text: message } = whyMissing(webServices);
      showToast({ type: 'error', title, message });
      return purpose.again();
    }
    if (hasArrears(purpose.data ?? {})) return months.open();
    showToast({ type: 'info', message: texts.nothingOverdue });
  }
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={legacyStrings.estektaaty} backgroundColor="White" />
      <ScrollView contentContainerStyle={styles.page}>
        <Card paddingBottom="ss">
          <Box flexDirection="row" alignItems="center" gap="m" marginBottom="s">
            <Portrait item={item} image={pictureOf(purpose.data ?? {})} />
            <Box flex={1} gap="ss">
              {item.PaymentTypeId !== BANK && (
                <Text variant="title_2_SemiBold" accessibilityRole="header">
                  {item.ProductNameAr}
                </Text>
              )}
              <Text variant="bodyRegular" color="Muted">
                {texts.amount}
              </Text>
              <Money amount={item.Amount} variant="title_1_SemiBold" color="Primary" />
            </Box>
          </Box>
          {item.PaymentTypeId !== BANK && (
            <SettingsItem
              caseSensitive
              title={isActive ? texts.stop : texts.start}
              showSwitch
              switchState={isActive}
              switchAction={ask}
            />
          )}
        </Card>
        <Facts {...item} NextPayment={next} />
      </ScrollView>
      {tellsOverdue(item) && (
        <FootBar>
          <DonateButton
            text={{ title: texts.payOverdues }}
            onPress={payOverdues}
            loading={purpose.state === 'waiting'}
          />
          {hasArrears(purpose.data ?? {}) && <Box style={styles.mark} backgroundColor="Alert" borderColor="White" />}
        </FootBar>
      )}
      {arrears && hasArrears({ arrears }) && <OverdueMonths arrears={arrears} {...months.props} />}
      <YesNoSheet
        isOpen={isAsking}
        question={questionOf(asked.current) ?? ''}
        isFollowUp={asked.current.name === 'askingToCancel'}
        onClose={drop}
        onYes={accept}
      />
      {(stage.name === 'sending' || stage.name === 'cancelling') && <BusyCover />}
    </LightPage>
  );
}

const Portrait = ({ item, image }: { item: DeductionRecord; image?: string }) =>
  image ? (
    <Picture source={image} contentFit="cover" transition={150} style={styles.picture} />
  ) : (
    <IconTile icon={item.SponsoredId ? 'child' : iconOf(item.PaymentTypeId)} size={SIZE} />
  );

function Facts(item: DeductionRecord) {
  const texts = appStrings.deductions;
  return (
    <>
      <Card>
        {item.NextPayment && <CardLine title={texts.next} value={item.NextPayment} />}
        <CardLine title={texts.type} value={item.PaidThroughName} />
        <CardLine title={texts.method} value={item.PaymentTypeName} />
      </Card>
      <Card>
        <CardLine title={texts.times} value={`${item.DonationsTotalCount ?? 0} ${texts.deduction}`} />
        <CardLine title={texts.since} value={item.DateCreated} />
        <CardLine title={texts.period} value={item.Periodic} />
        <CardLine title={texts.total}>
          <Money amount={item.DonationsSumAmount} variant="bodyMeduim" />
        </CardLine>
      </Card>
    </>
  );
}

const SIZE = 80;

const styles = StyleSheet.create({
  page: { padding: 24, gap: 16 },
  picture: { width: SIZE, height: SIZE, borderRadius: 16, backgroundColor: Colors.Gray_3 },
  mark: { position: 'absolute', top: 10, end: 20, width: 14, height: 14, borderRadius: 7, borderWidth: 2 },
});
