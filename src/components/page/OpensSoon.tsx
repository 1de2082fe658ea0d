/*
 * A whole page with two ways out: the arrow goes back one step, and the button leads to Main. The
 * props are accepted but not read, so whatever parameters a route passes make no difference here.
 */
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { Header } from './Header';
import { PictureMessage } from './PictureMessage';

/** Stands where a screen isn't built yet. */
export default function OpensSoon(_: object) {
  const { goBack, navigate } = useNavigation();
  const { notOpenYet, notOpenYetDesc } = appStrings.kit;
  return (
    <Box flex={1} backgroundColor="White">
      <Header onBack={goBack} />
      <PictureMessage
        drawing="emptyList"
        title={notOpenYet}
        text={notOpenYetDesc}
        button={{ title: appStrings.bottomTabBar.Home, onPress: () => navigate('Main') }}
      />
    </Box>
  );
}
