import { useState } from 'react';
import { Header } from '../../components/page/Header';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { legacyStrings } from '../../localization/strings';
import { storage } from '../../platform/storage';
import { isSignedIn } from '../../store/selectors';

/** Whether something new waits, as the device was told by the last push message. */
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
  const unread = useAppSelector(({ notifications }) => notifications.totalNotification) ?? 0;
  const isDonor = useAppSelector(isSignedIn);
  const hasDot = useNotificationDot();
  return (
    <Header
      left={{ logo: true }}
      right={{
        icon1: 'search',
        label1: legacyStrings.search,
        onPress1: () => navigate('LandingSearchPage', { searchLocation: 'Home Page' }),
        icon2: 'bell',
        label2: legacyStrings.notifications,
        onPress2: () => openOrLogin('Notifications'),
        numberIcon2: unread,
        showActivityIndicator: isDonor && hasDot,
      }}
    />
  );
}
