/*
 * Asks the native bridge for the assistant's language, on iOS 16 or later only.
 */
import { NativeModules, Platform } from 'react-native';
import type { getSelectedSiriLanguage as Get } from './siri';

const FIRST_IOS_WITH_SHORTCUTS = 16;

export const getSelectedSiriLanguage: typeof Get = async () => {
  // `parseInt` keeps the major version: "15.7" gives 15 and ends here, "16.4" gives 16 and goes
  // on.
  if (Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < FIRST_IOS_WITH_SHORTCUTS) return undefined;
  return NativeModules.SiriInitiater?.getSelectedSiriLanguage();
};
