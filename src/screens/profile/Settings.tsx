/*
 * Gathers what the settings depend on, has settingsMenu turn it into sections and shows them in
 * MenuPage. Most of it comes from the store and the device; the two quick sign-in switches are
 * kept in storage under their own keys. Opening the saved card goes through run, whose busy flag
 * is passed on to the page.
 */
import { openSavedCard } from '../../domain/account/profile';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { StorageKey } from '../../platform/keyValueStore';
import { storage } from '../../platform/storage';
import { isInReview, isSignedIn } from '../../store/selectors';
import { MenuPage } from './MenuPage';
import { settingsMenu } from './settingsMenu';
import { useKeptSwitch } from './useKeptSwitch';

const NAME = 'Settings';

/** Whether the device may offer such a quick sign-in. */
function useQuickLogin(key: StorageKey) {
  const [isOn, show] = useKeptSwitch(key);
  function toggle() {
    // Shown before it is written, so the switch answers at once. The value is stored as text:
    // turning off a switch that is on writes "false".
    show(!isOn);
    storage.set(key, String(!isOn)).catch(() => {});
  }
  return { isOn, toggle };
}

export default function Settings() {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);
  useUnrecorded();
  // Several hooks are called inside this argument. That works because the object is built on every
  // render in the same order; putting one of them behind a condition would break React's rule of
  // hooks.
  const sections = settingsMenu({
    isDonor: useAppSelector(isSignedIn),
    phone: useAppSelector(({ profile }) => profile.profileItem?.Mobile),
    isInReview: useAppSelector(state => isInReview(state, device)),
    version: device.version,
    fingerprint: useQuickLogin('ENABLE_LOGIN_BY_FINGERPRINT'),
    face: useQuickLogin('ENABLE_LOGIN_BY_FACEID'),
    openSavedCard: () => void run(() => dispatch(openSavedCard())),
  });
  return <MenuPage name={NAME} title={appStrings.ProfileStrings.Settings} sections={sections} isBusy={isBusy} />;
}
