import { appStrings } from '../../localization/strings';
import type { BiometryKind } from '../../platform/biometrics';
import { storageKeys } from '../../platform/keyValueStore';
import { act, type Run } from '../../store/run';
import { actHere } from '../../store/visit';
import { showRefusal } from '../common/toasts';
import { unseal } from '../session/session';
import { beginSession } from './signIn';

export type QuickLogin = 'face' | 'fingerprint';

type GetKind = () => Promise<BiometryKind>;

/** What the device recognises, and the donor wants it to. */
async function wantedWay({ storage, device }: Run, getKind: GetKind): Promise<QuickLogin | undefined> {
  const kept = await storage.getMany(['ENABLE_LOGIN_BY_FACEID', 'ENABLE_LOGIN_BY_FINGERPRINT']);
  if ((await getKind()) === 'FaceID' && kept.ENABLE_LOGIN_BY_FACEID === 'true') return 'face';
  return device.os === 'android' && kept.ENABLE_LOGIN_BY_FINGERPRINT === 'true' ? 'fingerprint' : undefined;
}

/** How the donor who has used this device may sign in again; none without a kept copy of a session. */
export const findQuickLogin = act(async (run, getKind: GetKind): Promise<QuickLogin | undefined> => {
  try {
    return (await run.storage.get('idToken')) ? await wantedWay(run, getKind) : undefined;
  } catch {
    return undefined;
  }
});

/** How the donor who is signed in could do so next time; none when the device keeps a copy of their session already. */
export const findQuickLoginOffer = act(async (run, getKind: GetKind): Promise<QuickLogin | undefined> => {
  try {
    const kept = await run.storage.getMany(['token', 'donorId', 'idToken', 'idDonorId']);
    const [donorId, owner] = [kept.donorId, kept.idDonorId].map(id => unseal(run, id));
    const isFirst = kept.token && !kept.idToken;
    const isAnother = donorId && owner && donorId !== owner;
    return isFirst || isAnother ? await wantedWay(run, getKind) : undefined;
  } catch {
    return undefined;
  }
});

/** Keeps a copy of the session, which outlives a sign-out. To be called once the device has recognised the donor. */
export const keepQuickLogin = act(async (run): Promise<void> => {
  const { storage, ciphers, restart } = run;
  const seal = (value: string | null) => ciphers.encryptWithCTR(ciphers.decryptWithCTR(value) ?? '');
  try {
    const { token, donorId, fullname } = await storage.getMany(['token', 'donorId', 'fullname']);
    await storage.setMany({ idToken: seal(token), idDonorId: seal(donorId), idFullname: seal(fullname) });
  } catch {
    return showRefusal(run, appStrings.authStrings.oopsErrorOccured);
  }
  await restart();
});

/** Signs in with the kept copy. To be called once the device has recognised the donor. */
export const quickLogin = actHere(async (run): Promise<void> => {
  const kept = await run.storage.getMany(storageKeys.copy);
  const token = unseal(run, kept.idToken);
  const donorId = unseal(run, kept.idDonorId);
  if (!token || !donorId) return showRefusal(run, appStrings.authStrings.oopsErrorOccured);
  const fullname = unseal(run, kept.idFullname) ?? '';
  await run.dispatch(beginSession({ token, donorId, fullname }, 'biometrics'));
});
