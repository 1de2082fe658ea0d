import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import { appStrings } from '../localization/strings';
import type { Biometrics } from './biometrics';

export const DeviceBiometrics: Biometrics = {
  async getKind() {
    if (!(await isEnrolledAsync())) throw new Error('No biometrics are set up on this device');
    if (Platform.OS !== 'ios') return 'Biometrics';
    const kinds = await supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async authenticate(reason, title) {
    // An iPhone shows one text only.
    const texts =
      Platform.OS === 'ios' ? { promptMessage: reason } : { promptMessage: title, promptDescription: reason };
    const cancelLabel = appStrings.ProfileStrings.cancel;
    const result = await authenticateAsync({ ...texts, cancelLabel, disableDeviceFallback: true });
    if (!result.success) throw new Error(appStrings.kit.notRecognised);
  },
};
