import { ResultPage } from '../../components/page/ResultPage';
import { useBackKey } from '../../hooks/useBackKey';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { OrderNumber } from './OrderNumber';

/** The donor's goods will be collected. There is no way back to the code that sent the request. */
export default function CollectionReceived({ orderId = 0 }: { orderId?: number }) {
  const { navigate } = useNavigation();
  const goHome = () => navigate('Main');
  const { yourRequestReceived, weWillContactYouSoon, ok } = appStrings.CartStrings;
  useBackKey(true, goHome);
  useScreenVisits('Collector Success');
  return (
    <ResultPage
      drawing="collectionReceived"
      title={yourRequestReceived}
      text={weWillContactYouSoon}
      buttons={[{ title: ok, onPress: goHome }]}
    >
      <OrderNumber id={orderId} />
    </ResultPage>
  );
}
