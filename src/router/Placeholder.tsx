/*
 * Offers two ways out of a page that has nothing to show: the arrow in the header goes one step
 * back, and the button leads to the route Main, wherever the page was opened from.
 */
import { Header } from '../components/Header';
import { PictureMessage } from '../components/PictureMessage';
import { useNavigation } from '../hooks/useNavigation';
import { appStrings } from '../localization/strings';
import { Box } from '../theme/kit';

/** Stands where a screen isn't built yet. */
export function Placeholder() {
  const { goBack, navigate } = useNavigation();
  const { notOpenYet, notOpenYetDesc } = appStrings.kit;
  return (
    <Box flex={1} backgroundColor="White">
      <Header left={{ icon: 'arrowBack', onPress: goBack }} />
      <PictureMessage
        drawing="emptyList"
        title={notOpenYet}
        text={notOpenYetDesc}
        button={{ title: appStrings.bottomTabBar.Home, onPress: () => navigate('Main') }}
      />
    </Box>
  );
}
