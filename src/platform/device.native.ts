import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { modelId, modelName } from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { Device } from './device';

const [locale] = getLocales();
const os = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  os,
  // Inside Expo Go the native version is Expo Go's.
  version: Constants.expoConfig?.version ?? nativeApplicationVersion ?? '',
  model: (modelId ?? modelName ?? '').replace(/[^ -~]/g, ''),
  locale: locale.languageTag,
  region: locale.regionCode ?? '',
  timeZone: getCalendars()[0].timeZone ?? '',
  getUniqueId: async () => (os === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId()),
};
