import { FormPage } from '../../components/form/FormPage';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { loadPendingCollection } from '../../domain/checkout/collectors';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { Text } from '../../theme/kit';

const PAGE = 'Ekesh Landing Page';

/** What becomes of the things that somebody no longer needs, and the way to have them collected. */
export default function Collection(_: object) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const goBack = useBack(PAGE);
  const texts = appStrings.CartStrings;
  const pending = useLoaded(() => dispatch(loadPendingCollection()));
  useScreenVisit(PAGE);

  function goOn() {
    if (pending.data) return navigate('CollectorRequestError', { orderId: pending.data });
    sessionRecording.logEvent('custom_call_to_action', {
      pageName: inLanguage(`${PAGE}_{language}`),
      action: texts.newRequest,
    });
    navigate('AddCollectAddress');
  }

  return (
    <FormPage
      title={texts.kesh}
      onBack={goBack}
      drawing="usedGoods"
      heading={texts.whatYouNoLongerUse}
      text={texts.thingsYouNoNeed}
      button={{ title: texts.newRequest, onPress: goOn, isOff: pending.state !== 'there' }}
    >
      <Text variant="bodyRegular" textAlign="center">
        {texts.clothShoeStuff}
      </Text>
      <Text variant="bodyRegular" textAlign="center">
        {texts.fillApplicationForm}
      </Text>
      {pending.state === 'failed' && <FailedToLoad isPart onRetry={pending.again} />}
    </FormPage>
  );
}
