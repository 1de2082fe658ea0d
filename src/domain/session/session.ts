import { appStrings } from '../../localization/strings';
import { request } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import type { AppAction } from '../../store/store';
import { showRefusal } from '../common/toasts';
import { resetPersistData } from './home';

export const loginPropChanged = (prop: string, value: unknown): AppAction => ({
  type: 'LOGIN_PROP_CHANGED',
  prop,
  value,
});
/** Marks the code that was typed; with a reason when it was right, and something else is wrong. */
export const otpVerificationFailed = (reason?: string): AppAction => ({ type: 'OTP_VERIFICATION_FAILED', reason });
export const resetOtpVerification = (): AppAction => ({ type: 'RESET_OTP_VERIFICATION' });
/** The donor has turned the quick sign-in down; it is offered again after the next start. */
export const EnableQuickLoginChanged = (): AppAction => ({ type: 'ENABLE_QUICK_LOGIN_PROP_CHANGED' });
/** Drops the session from the store only: the next start restores it. */
export const tokenExpired = (): AppAction => ({ type: 'TOKEN_EXPIRE' });

const sealedKeys = ['token', 'donorId', 'fullname', 'mobile', 'callingCode'] as const;

/** All that the device keeps of a donor. `encryptDonor` is who the payment page charges. */
const sessionKeys = [
  'encryptDonor',
  'token',
  'donorId',
  'fullname',
  'tempDonorId',
  'mobile',
  'callingCode',
  'loginType',
  'UserImage',
];

/** The copy of a session, by which its donor signs in again after a sign-out. */
export const copyKeys = ['idToken', 'idDonorId', 'idFullname'] as const;

/** A kept value in clear; undefined when it can't be read. Another key makes characters of it that no request carries. */
export function unseal({ ciphers }: Pick<Run, 'ciphers'>, value: string | null): string | null | undefined {
  try {
    const text = ciphers.decryptWithCTR(value);
    return text?.includes('\uFFFD') ? undefined : text;
  } catch {
    return undefined;
  }
}

/**
 * Puts the session that the device keeps back into the store. A value that is not kept clears its field. One that can't
 * be read ends the session: the donor goes on as a guest, and nobody pays in their name.
 */
export const restoreSession = act(async (run): Promise<void> => {
  const { storage, dispatch } = run;
  const [tempDonorId, sealed] = await Promise.all([
    storage.get('tempDonorId'),
    // A key chain may refuse to be read.
    storage.getMany(sealedKeys).catch(() => undefined),
  ]);
  const session = sealedKeys.map(key => [key, sealed && unseal(run, sealed[key])] as const);
  const isWhole = session.every(([, value]) => value !== undefined);
  if (!isWhole) await storage.removeMany(sessionKeys.filter(key => key !== 'tempDonorId')).catch(() => undefined);
  for (const [key, value] of session) dispatch(loginPropChanged(key, isWhole ? value : null));
  dispatch(loginPropChanged('tempDonorId', tempDonorId));
});

/** A device that keeps nothing costs a guest the next start, not the donation that is under way. */
export const keepGuestId = ({ storage }: Run, tempDonorId: string) =>
  storage.set('tempDonorId', tempDonorId).catch(() => undefined);

/** Tells the session something new about the donor. A device that keeps nothing knows it until the next start. */
async function keep({ ciphers, dispatch, storage }: Run, news: Record<string, string>): Promise<void> {
  const entries = Object.entries(news);
  for (const [key, value] of entries) dispatch(loginPropChanged(key, value));
  const sealed = entries.map(([key, value]) => [key, ciphers.encryptWithCTR(value)]);
  await storage.setMany(Object.fromEntries(sealed)).catch(() => undefined);
}

/** Makes a number that a code has proven the donor's own. */
export const keepPhoneNumber = (run: Run, { mobile, callingCode }: { mobile: string; callingCode: string }) =>
  keep(run, { mobile, callingCode });

/** Whether the kept copy is one of this donor's session. */
export async function ownsCopy(run: Run): Promise<boolean> {
  const owner = unseal(run, await run.storage.get('idDonorId'));
  return owner === String(run.getState().auth.donorId);
}

/** The donor is greeted by the new name from now on, after a quick sign-in too. */
export async function keepName(run: Run, fullname: string): Promise<void> {
  await keep(run, { fullname });
  const hasCopy = await ownsCopy(run).catch(() => false);
  if (hasCopy) await run.storage.set('idFullname', run.ciphers.encryptWithCTR(fullname)).catch(() => undefined);
}

/** A guest needs an id of their own for a basket; it stays the same until a sign-in. */
export const getNewTempDonorId = request(
  'TEMPDONOR_FETCH',
  ({ api, getState }) =>
    async () => {
      if (isSignedIn(getState()) || getState().auth.tempDonorId) return undefined;
      const id = await api.GetNewTempDonorId();
      // A refusal comes as an ordinary answer too, and would be kept for every basket to come.
      return Number(id) > 0 ? String(id) : undefined;
    },
  tempDonorId => ({ tempDonorId }),
  { after: (run, tempDonorId) => keepGuestId(run, tempDonorId) },
);

export type Step = (run: Run) => unknown;

/** Does one thing after the other, each whatever became of those before it. */
async function doAll(run: Run, steps: readonly Step[]): Promise<void> {
  for (const step of steps) {
    try {
      await step(run);
    } catch {
      // The next one counts as much.
    }
  }
}

/** Starts the app anew, after a few last steps. */
export const startAnew = act(async (run, lastSteps: readonly Step[] = []): Promise<void> => {
  await doAll(run, lastSteps);
  await run.wait(200);
  await run.restart();
});

const signOut: readonly Step[] = [
  ({ dispatch }) => dispatch(resetPersistData()),
  ({ storage }) => storage.set('SHOW_NOTIFICATION_INDICATOR', 'false'),
  // The country of the last number serves the next form.
  ({ storage }) => storage.removeMany(sessionKeys.filter(key => key !== 'callingCode')),
  ({ marketing }) => marketing.logOut(),
  ({ webCookies }) => webCookies.clear(),
  ({ google }) => google.logOut(),
  ({ facebook }) => facebook.logOut(),
];

/** Signs the donor out and starts the app anew. A device that doesn't let go of the session would bring it back: it says so. */
export const userLogout = act(async (run, more: readonly Step[] = []): Promise<void> => {
  // An answer may still be on its way, and what it brings of the donor stays away.
  const thaw = run.storage.freeze(sessionKeys);
  await doAll(run, [...signOut, ...more]);
  const isForgotten = await run.storage.has('token').then(
    isKept => !isKept,
    () => false,
  );
  if (isForgotten) return run.dispatch(startAnew());
  thaw();
  showRefusal(run, appStrings.donorPages.notForgotten);
});
