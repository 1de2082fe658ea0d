import { appStrings } from '../../localization/strings';
import { type StorageKey, storageKeys } from '../../platform/keyValueStore';
import type { Id } from '../../services/records/replies';
import { propSetter } from '../../store/propSetter';
import { request } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isGuest } from '../../store/selectors';
import type { AppAction } from '../../store/store';
import { showRefusal } from '../common/toasts';
import { resetPersistData } from './home';

/*
 * Whose the app is, as `store/selectors` tells; exactly one of these is true:
 *
 * - `isGuest`: nobody's yet. The basket is filed under `tempDonorId`.
 * - `isSignedIn`: a donor's, who may see and do all that is theirs. Mostly this is the one to ask.
 * - `hasSessionEnded`: still that donor's, but the service knows them no more: what is open waits until they sign in.
 *
 * A session begins with `beginSession`, and the next start restores it. It ends when the donor asks for it (`userLogout`),
 * when the service refuses them (`endSession`, which tells them) or when another donor signs in; each time the phone
 * forgets them, by `storageKeys`.
 */

export const loginPropChanged = propSetter<'auth'>('LOGIN_PROP_CHANGED');
/** Marks the code that was typed; with a reason when it was right, and something else is wrong. */
export const otpVerificationFailed = (reason?: string): AppAction => ({ type: 'OTP_VERIFICATION_FAILED', reason });
export const resetOtpVerification = (): AppAction => ({ type: 'RESET_OTP_VERIFICATION' });
/** The donor has turned the quick sign-in down; it is offered again after the next start. */
export const EnableQuickLoginChanged = (): AppAction => ({ type: 'ENABLE_QUICK_LOGIN_PROP_CHANGED' });
/** Drops the donor from the store only: what the device keeps, the next start restores. */
export const tokenExpired = (): AppAction => ({ type: 'TOKEN_EXPIRE' });

const { session: sealedKeys, identity, donor } = storageKeys;
const donorKeys = [...sealedKeys, ...identity, ...donor];
/** Who comes back after a session's end goes on from what waits in their basket. */
const waiting: readonly StorageKey[] = ['waitingDonations', 'spokenDonation'];
const sessionKeys = donorKeys.filter(key => !waiting.includes(key));

/** What earlier versions may have written where there was nothing. */
const blanks: unknown[] = [undefined, null, '', '0', 'null', 'undefined'];

/** A kept value in clear; undefined when it can't be read. Another key makes characters of it that no request carries. */
export function unseal({ ciphers }: Pick<Run, 'ciphers'>, value: string | null): string | null | undefined {
  try {
    const text = ciphers.decryptWithCTR(value);
    return text?.includes('\uFFFD') ? undefined : text;
  } catch {
    return undefined;
  }
}

type Unsealed = Record<string, string | null | undefined>;

/** Whether the device keeps a session, or none: one that can't be read, or only in part, is neither. */
function isWhole(session: Unsealed): boolean {
  const needed = [session.token, session.donorId];
  const isNone = needed.every(value => value === null);
  return !Object.values(session).includes(undefined) && (isNone || !needed.some(value => blanks.includes(value)));
}

/**
 * Puts the session that the device keeps back into the store. A value that is not kept clears its field. A session that
 * isn't whole ends: the donor goes on as a guest, and nobody pays in their name.
 */
export const restoreSession = act(async (run): Promise<void> => {
  const { storage, dispatch } = run;
  const [tempDonorId, sealed] = await Promise.all([
    storage.get('tempDonorId'),
    // A key chain may refuse to be read.
    storage.getMany(sealedKeys).catch(() => undefined),
  ]);
  const session: Unsealed = Object.fromEntries(sealedKeys.map(key => [key, sealed && unseal(run, sealed[key])]));
  const isKept = isWhole(session);
  if (!isKept) await doAll(run, [forget(sessionKeys.filter(key => key !== 'tempDonorId')), ...signOutElsewhere]);
  for (const key of sealedKeys) {
    const value = session[key] ?? null;
    dispatch(loginPropChanged(key, isKept && !blanks.includes(value) ? value : null));
  }
  dispatch(loginPropChanged('tempDonorId', tempDonorId));
});

/** A device that keeps nothing costs a guest the next start, not the donation that is under way. */
export const keepGuestId = ({ storage }: Run, tempDonorId: string) =>
  storage.set('tempDonorId', tempDonorId).catch(() => undefined);

/** Keeps what only the app may read. A device that keeps nothing knows it until the next start. */
export async function seal(
  { ciphers, storage }: Run,
  fields: readonly (readonly [key: StorageKey, value: Id])[],
): Promise<void> {
  const kept = fields.map(([key, value]) => storage.set(key, ciphers.encryptWithCTR(value)));
  await Promise.all(kept).catch(() => undefined);
}

/** Tells the session something new about the donor. */
async function keep(run: Run, news: readonly [key: (typeof sealedKeys)[number], value: string][]): Promise<void> {
  for (const [key, value] of news) run.dispatch(loginPropChanged(key, value));
  await seal(run, news);
}

/** Makes a number that a code has proven the donor's own. */
export const keepPhoneNumber = (run: Run, { mobile, callingCode }: { mobile: string; callingCode: string }) =>
  keep(run, [
    ['mobile', mobile],
    ['callingCode', callingCode],
  ]);

/** Whether the kept copy is one of this donor's session. */
export async function ownsCopy(run: Run): Promise<boolean> {
  const owner = unseal(run, await run.storage.get('idDonorId'));
  return owner === String(run.getState().auth.donorId);
}

/** The donor is greeted by the new name from now on, after a quick sign-in too. */
export async function keepName(run: Run, fullname: string): Promise<void> {
  await keep(run, [['fullname', fullname]]);
  const hasCopy = await ownsCopy(run).catch(() => false);
  if (hasCopy) await seal(run, [['idFullname', fullname]]);
}

/** A guest needs an id of their own for a basket; it stays the same until a sign-in. */
export const getNewTempDonorId = request(
  'TEMPDONOR_FETCH',
  ({ api, getState }) =>
    async () => {
      if (!isGuest(getState()) || getState().auth.tempDonorId) return undefined;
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

const forget =
  (keys: readonly StorageKey[]): Step =>
  ({ storage }) =>
    storage.removeMany(keys);

const signOutElsewhere: readonly Step[] = [
  ({ marketing }) => marketing.logOut(),
  ({ webCookies }) => webCookies.clear(),
  ({ google }) => google.logOut(),
  ({ facebook }) => facebook.logOut(),
];

/** Whoever ends a session: what the store counts, the device keeps and others know of the donor. */
const signOut: readonly Step[] = [
  ({ dispatch }) => dispatch(resetPersistData()),
  ({ storage }) => storage.set('SHOW_NOTIFICATION_INDICATOR', 'false'),
  // The country of the last number serves the next form.
  forget(sessionKeys.filter(key => key !== 'callingCode')),
  ...signOutElsewhere,
];

/** For everybody but the donor whose app it was: what is still on its way to them counts no more. */
export const startAsAnother = act(async ({ dispatch }): Promise<void> => {
  await dispatch(startAnew([forget(waiting)]));
  dispatch(tokenExpired());
});

/** Signs the donor out and starts the app anew. A device that doesn't let go of the session would bring it back: it says so. */
export const userLogout = act(async (run, more: readonly Step[] = []): Promise<void> => {
  // An answer may still be on its way, and what it brings of the donor stays away.
  run.storage.freeze(donorKeys);
  await doAll(run, [...signOut, ...more]);
  const isForgotten = await run.storage.has('token').then(
    isKept => !isKept,
    () => false,
  );
  if (isForgotten) return run.dispatch(startAsAnother());
  run.storage.freeze([]);
  showRefusal(run, appStrings.donorPages.notForgotten);
});

/** For a donor who hasn't asked to be signed out. What is open stays as it is, for them alone. */
export const forgetDonor = act(async (run): Promise<void> => {
  run.dispatch(loginPropChanged('hasEnded', true));
  run.dispatch(loginPropChanged('token', null));
  run.storage.freeze(donorKeys);
  await doAll(run, signOut);
});
