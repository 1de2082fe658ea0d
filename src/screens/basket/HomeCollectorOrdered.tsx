import { ResultPage } from '../../components/page/ResultPage';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';

/** A collector of cash or cheques will call. */
export default function HomeCollectorOrdered(_: object) {
  const { navigate } = useNavigation();
  const { yourRequestHasBeen, weWillContactYou, ok } = appStrings.CartStrings;
  useScreenVisit('Home Collector Success');
  return (
    <ResultPage
      drawing="collectorOrdered"
      title={yourRequestHasBeen}
      text={`${weWillContactYou}\n\n${appStrings.places.paidToCollector}`}
      buttons={[{ title: ok, onPress: () => navigate('Main') }]}
    />
  );
}
