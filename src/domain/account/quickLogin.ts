import { appStrings } from '../../localization/strings';
import type { BiometryKind } from '../../platform/biometrics';
import { act } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { showRefusal } from '../common/toasts';
import { unseal } from '../session/session';
import { beginSession } from './signIn';

export type QuickLogin = 'face' | 'fingerprint';

/** How the donor who has used this device may sign in again; none without a kept copy of a session. */
export const findQuickLogin = act(
  async ({ storage, device }, getKind: () => Promise<BiometryKind>): Promise<QuickLogin | undefined> => {
    try {
      const kept = await storage.getMany(['idToken', 'ENABLE_LOGIN_BY_FACEID', 'ENABLE_LOGIN_BY_FINGERPRINT']);
      if (!kept.idToken) return undefined;
      if ((await getKind()) === 'FaceID' && kept.ENABLE_LOGIN_BY_FACEID === 'true') return 'face';
      return device.os === 'android' && kept.ENABLE_LOGIN_BY_FINGERPRINT === 'true' ? 'fingerprint' : undefined;
    } catch {
      return undefined;
    }
  },
);

/** Signs in with the kept copy. To be called once the device has recognised the donor. */
export const quickLogin = actHere(async (run): Promise<void> => {
  const { storage, dispatch, getState, navigation } = run;
  const kept = await storage.getMany(['idToken', 'idDonorId', 'idFullname']);
  const token = unseal(run, kept.idToken);
  const donorId = unseal(run, kept.idDonorId);
  if (!token || !donorId) return showRefusal(run, appStrings.authStrings.oopsErrorOccured);
  const fullname = unseal(run, kept.idFullname) ?? '';
  await dispatch(beginSession({ token, donorId, fullname }, 'biometrics'));
  if (isSignedIn(getState())) navigation.navigate('MainPage');
});
