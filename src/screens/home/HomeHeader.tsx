/*
 * Draws the home tab's bar with the logo, a search button and a bell. The bell's badge is the
 * count from the store or, until there is one, a dot remembered on the phone.
 */
import { Header } from '../../components/page/Header';
import { HeaderLogo } from '../../components/page/HeaderLogo';
import { useAppSelector } from '../../hooks/store';
import { useKept } from '../../hooks/useKept';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isSignedIn } from '../../store/selectors';

export function HomeHeader() {
  const { navigate, openOrLogin } = useNavigation();
  // A count of 0 is an answer too: ?? passes it on, and the remembered dot is then ignored.
  const unread = useAppSelector(({ notifications }) => notifications.totalNotification);
  // Without this condition, a remembered dot would also show to somebody who isn't signed in.
  const isDonor = useAppSelector(isSignedIn);
  // This donor has had notifications: until they are counted, some may wait.
  const hasDot = useKept('SHOW_NOTIFICATION_INDICATOR') === 'true';
  return (
    <Header
      start={<HeaderLogo />}
      buttons={[
        {
          icon: 'search',
          label: appStrings.home.search,
          onPress: () => navigate('LandingSearchPage', { searchLocation: 'Home Page' }),
        },
        {
          icon: 'bell',
          label: appStrings.home.notifications,
          badge: unread ?? (isDonor && hasDot),
          onPress: () => openOrLogin('Notifications'),
        },
      ]}
    />
  );
}
