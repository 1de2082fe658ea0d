import { ScrollView } from 'react-native';
import { BusyCover } from '../../components/page/BusyCover';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { openSavedCard } from '../../domain/account/profile';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { storage } from '../../platform/storage';
import { isInReview, isSignedIn } from '../../store/selectors';
import { Box } from '../../theme/kit';
import { MenuList } from './MenuList';
import { settingsMenu } from './settingsMenu';
import { useKeptSwitch } from './useKeptSwitch';

const NAME = 'Settings';

/** Whether the device may offer such a quick sign-in. */
function useQuickLogin(key: string) {
  const [isOn, show] = useKeptSwitch(key);
  function toggle() {
    show(!isOn);
    storage.set(key, String(!isOn)).catch(() => {});
  }
  return { isOn, toggle };
}

export default function Settings() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);
  const sections = settingsMenu({
    isDonor: useAppSelector(isSignedIn),
    phone: useAppSelector(({ profile }) => profile.profileItem?.Mobile),
    isInReview: useAppSelector(state => isInReview(state, device)),
    version: device.version,
    fingerprint: useQuickLogin('ENABLE_LOGIN_BY_FINGERPRINT'),
    face: useQuickLogin('ENABLE_LOGIN_BY_FACEID'),
    openSavedCard: () => void run(() => dispatch(openSavedCard())),
  });
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={appStrings.ProfileStrings.Settings} />
      <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
        <MenuList sections={sections} />
      </ScrollView>
      {isBusy && <BusyCover />}
    </Box>
  );
}
