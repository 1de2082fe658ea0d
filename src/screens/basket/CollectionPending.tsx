import { ResultPage } from '../../components/page/ResultPage';
import { TextButton } from '../../components/TextButton';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { dial } from '../../platform/otherApps';
import { settings } from '../../settings';
import { OrderNumber } from './OrderNumber';

/** One collection at a time: the donor still waits for the last one. */
export default function CollectionPending({ orderId = 0 }: { orderId?: number }) {
  const { navigate } = useNavigation();
  const goBack = useBack('Collector Error');
  const { youAlreadyHaveRequest, callUsOn, HV_phone, ok } = appStrings.CartStrings;
  useScreenVisits('Collector Error');
  return (
    <ResultPage
      onBack={goBack}
      drawing="collectionPending"
      title={youAlreadyHaveRequest}
      text={callUsOn}
      buttons={[{ title: ok, onPress: () => navigate('Main') }]}
    >
      <TextButton
        title={leftToRight(HV_phone)}
        icon="phone"
        onPress={() => void dial(settings.supportPhone).catch(() => undefined)}
      />
      <OrderNumber id={orderId} />
    </ResultPage>
  );
}
