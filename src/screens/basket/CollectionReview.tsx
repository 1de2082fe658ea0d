import { FormPage } from '../../components/form/FormPage';
import { termsPages } from '../../components/form/termsPages';
import { IconButton } from '../../components/IconButton';
import { TextButton } from '../../components/TextButton';
import { type CollectionForm, orderCollection } from '../../domain/checkout/collectors';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** The address once more, before somebody is sent there. */
export default function CollectionReview(form: CollectionForm) {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useNavigation();
  const [isBusy, run] = useBusy();
  const texts = appStrings.CartStrings;
  const { TermsAndConditions: terms } = texts;
  useScreenVisit('Kehs Request');
  useUnrecorded();
  return (
    <FormPage
      onBack={goBack}
      title={texts.selectYourAddress}
      isBusy={isBusy}
      button={{ title: texts.orderCollector, onPress: () => void run(() => dispatch(orderCollection(form))) }}
    >
      <Box flexDirection="row" padding="m" borderRadius="card" backgroundColor="Gray_3">
        <Box flex={1} gap="ss">
          <Text variant="bodyRegular">{`${texts.zone} ${form.zone}`}</Text>
          <Text variant="bodyRegular">{`${texts.street} ${form.street}`}</Text>
          <Text variant="bodyRegular">{`${texts.buildingNoSmall} ${form.buildingNo}`}</Text>
          <Text variant="bodyRegular">{`${texts.UnitNoSmall} ${form.unitNo}`}</Text>
        </Box>
        <IconButton icon="edit" label={appStrings.InstallemntStrings.Edit} onPress={goBack} />
      </Box>
      <TextButton title={terms} onPress={() => navigate('WebView', { title: terms, url: termsPages.general })} />
    </FormPage>
  );
}
