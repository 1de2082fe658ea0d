import { useState } from 'react';
import { Header } from '../../components/page/Header';
import { HeaderLogo } from '../../components/page/HeaderLogo';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { storage } from '../../platform/storage';
import { isSignedIn } from '../../store/selectors';

/** Whether this donor has had notifications: until they are counted, some may wait. */
function useNotificationDot(): boolean {
  const [isOn, setOn] = useState(false);
  useScreenFocus(() => {
    storage.get('SHOW_NOTIFICATION_INDICATOR').then(
      kept => setOn(kept === 'true'),
      () => {},
    );
  });
  return isOn;
}

export function HomeHeader() {
  const { navigate, openOrLogin } = useNavigation();
  const unread = useAppSelector(({ notifications }) => notifications.totalNotification);
  const isDonor = useAppSelector(isSignedIn);
  const hasDot = useNotificationDot();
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
