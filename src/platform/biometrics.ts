import { appStrings } from '../localization/strings';
import { settings } from '../settings';
import { showAlert } from './alert';

export type BiometryKind = 'FaceID' | 'TouchID' | 'Biometrics';

export interface Biometrics {
  /** What the device offers: "Biometrics" is any kind on Android. Rejects when none can be used. */
  getKind(): Promise<BiometryKind>;
  /** Resolves when the donor passes the check; a refusal and a cancel reject, in words for the donor. */
  authenticate(reason: string, title: string): Promise<void>;
}

/** A browser asks in words. */
export const DeviceBiometrics: Biometrics = {
  getKind: async () => (settings.previewOs === 'ios' ? 'FaceID' : 'Biometrics'),
  authenticate: (reason, title) =>
    new Promise((resolve, reject) => {
      const { cancel, ok } = appStrings.ProfileStrings;
      showAlert(title, reason, [
        { text: cancel, style: 'cancel', onPress: () => reject(new Error(appStrings.kit.notRecognised)) },
        { text: ok, onPress: resolve },
      ]);
    }),
};
