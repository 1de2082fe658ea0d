import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { ResultPage } from '../page/ResultPage';

/** Stands where a cause or a campaign was that the charity doesn't know any more. */
export function CauseGone({ title = appStrings.kit.gone }: { title?: string }) {
  const { navigate, goBack } = useNavigation();
  const { kit, CartStrings } = appStrings;
  return (
    <ResultPage
      drawing="noResults"
      title={title}
      text={kit.goneDesc}
      buttons={[
        { title: CartStrings.homePage, onPress: () => navigate('Main') },
        { title: kit.back, onPress: goBack },
      ]}
    />
  );
}
