import { appStrings } from '../../localization/strings';
import { storageKeys } from '../../platform/keyValueStore';
import type { AccountSession, MobileAccount } from '../../services/records/account';
import type { Id } from '../../services/records/replies';
import { refused } from '../../services/refused';
import { isUnknown } from '../../services/sessionEnd';
import type { Run } from '../../store/run';
import { donorIdOf, isSignedIn } from '../../store/selectors';
import type { AppAction, Thunk } from '../../store/store';
import { actHere } from '../../store/visit';
import { showFailure, showRefusal } from '../common/toasts';
import { updateCartFocusIndicator } from '../giving/basket';
import { guestSponsorships, sponsorOnce } from '../giving/joinedBaskets';
import { resetPersistData } from '../session/home';
import { forgetDonor, keepGuestId, loginPropChanged, seal, startAsAnother } from '../session/session';
import { isSigningIn } from '../session/signInPages';
import { updateDeviceToken } from './device';
import { getDonorProfile } from './profile';

interface NewSession {
  token: string;
  donorId: Id;
  fullname: string;
  /** Known after a sign-in by phone only. */
  mobile?: string;
  callingCode?: string;
}

interface SignIn {
  session: NewSession;
  /** Kept for the next password change and the profile: 1 phone, 2 social account, 3 user name. */
  loginType: '1' | '2' | '3';
  /** Whose basket the donor takes over. */
  guestId: Id | null;
}

/**
 * The cached payer is who the payment page charges: nobody signs in beside it. False, and told, when the device doesn't
 * let go of it.
 */
async function dropPayer(run: Run): Promise<boolean> {
  try {
    await run.storage.remove('encryptDonor');
    return true;
  } catch {
    run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
    showRefusal(run, appStrings.addToBasket.anErrorOcuured);
    return false;
  }
}

async function keep(run: Run, { session, loginType }: SignIn): Promise<void> {
  await seal(run, Object.entries(session) as [keyof NewSession, Id][]);
  await run.storage.set('loginType', loginType).catch(() => undefined);
}

/** Makes the guest's basket the donor's. While its id is kept, the next look into the basket does so again. */
async function handOver(run: Run, { session, guestId }: SignIn) {
  const keepGuest = () => guestId && keepGuestId(run, String(guestId));
  // A session that has ended took it along.
  await keepGuest();
  const { cartNumber } = run.getState().cart;
  const merged = await run.api.MergeDonorBasket(guestId as Id, session.donorId, session.token);
  // The guest has added something meanwhile.
  if (run.getState().cart.cartNumber !== cartNumber) await keepGuest();
  return merged;
}

/** The session of a quick sign-in has run out: the guest stays who they were, and its copy is of no more use. */
async function dropCopy(run: Run): Promise<void> {
  await run.storage.removeMany(storageKeys.copy).catch(() => undefined);
  run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
  showRefusal(run, appStrings.kit.quickLoginOver);
}

const steps = {
  resetCounts: ({ dispatch }: Run) => dispatch(resetPersistData()),
  commit: ({ dispatch }: Run, { session }: SignIn) =>
    dispatch({ type: 'LOGIN_SUBMIT_SUCESS', ...session, tempDonorId: null }),
  /** An account chosen after the phone's code: the number is in the session already. */
  commitChoice({ dispatch }: Run, { session }: SignIn) {
    for (const field of ['donorId', 'fullname'] as const) dispatch(loginPropChanged(field, session[field]));
    for (const field of ['tempDonorId', 'callingCode'] as const) dispatch(loginPropChanged(field, null));
    dispatch(loginPropChanged('hasEnded', false));
    // By a new one the app knows that somebody has signed in.
    dispatch(loginPropChanged('token', session.token));
  },
  markBasket: ({ dispatch }: Run) => dispatch(updateCartFocusIndicator(true)),
  /** Whoever joins is on the charity's lists until they turn a switch. */
  allowPromotions({ marketing }: Run, { session }: SignIn) {
    marketing.logIn(String(session.donorId));
    marketing.setSmsOptIn(true);
    marketing.setEmailOptIn(true);
  },
} satisfies Record<string, (run: Run, signIn: SignIn) => unknown>;

/** The charity's messages reach the donor from now on, and the profile comes. Nobody waits for either. */
function introduce({ dispatch, pushService }: Run): void {
  void pushService.getPlayerId().then(playerId => dispatch(updateDeviceToken(0, playerId ?? '', 'true')));
  void dispatch(getDonorProfile());
}

/** What each way to sign in does in the moment that the app learns of the donor. */
const ways = {
  userName: { loginType: '3', welcome: ['commit', 'resetCounts', 'markBasket'] },
  phone: { loginType: '1', welcome: ['commit', 'resetCounts', 'markBasket'] },
  accountChoice: { loginType: '1', welcome: ['commitChoice'] },
  biometrics: { loginType: '1', welcome: ['commitChoice'] },
  socialAccount: { loginType: '2', welcome: ['commit', 'resetCounts', 'markBasket'] },
  registration: { loginType: '3', welcome: ['commit', 'resetCounts', 'allowPromotions'] },
  phoneRegistration: { loginType: '1', welcome: ['commit', 'resetCounts', 'allowPromotions'] },
  socialRegistration: { loginType: '2', welcome: ['commit', 'resetCounts', 'markBasket', 'allowPromotions'] },
} satisfies Record<string, { loginType: SignIn['loginType']; welcome: (keyof typeof steps)[] }>;

type BeginSession = (session: NewSession, way: keyof typeof ways, ask?: () => void) => Thunk<Promise<void>>;

/**
 * Every sign-in ends here. The basket is the donor's before the app knows of them, because the page that asked may open
 * in that same moment. What is open belongs to the donor who was here last: another one starts anew. `ask` covers that
 * page before it goes on.
 */
export const beginSession: BeginSession = actHere(async (run, session, way, ask) => {
  const owner = donorIdOf(run.getState());
  const isAnother = owner !== null && String(owner) !== String(session.donorId);
  // A late answer takes nobody's place.
  if (!run.isHere() && (isAnother || isSignedIn(run.getState())))
    return void run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
  if (isAnother) await run.dispatch(forgetDonor());
  const { loginType, welcome } = ways[way];
  const signIn: SignIn = { session, loginType, guestId: isAnother ? null : run.getState().auth.tempDonorId };
  if (!(await dropPayer(run))) return;
  // Whoever was here before has left the keys locked.
  run.storage.freeze([]);
  const chosen = isAnother ? [] : await guestSponsorships(run);
  const merge = async () => (await handOver(run, signIn))?.status;
  // Only a kept session may have run out.
  if (way !== 'biometrics') await merge();
  else if (await isUnknown(merge, run.wait)) return dropCopy(run);
  // Somebody has signed in meanwhile: whose the app is then decides anew.
  if (donorIdOf(run.getState()) !== owner) return run.dispatch(beginSession(session, way, ask));
  await keep(run, signIn);
  // The guest's own checkout may have asked for it again meanwhile.
  await run.storage.remove('encryptDonor').catch(() => undefined);
  if (isAnother) return run.dispatch(startAsAnother());
  const isWaiting = run.isHere() || isSigningIn(run.navigation.current());
  for (const step of welcome) steps[step](run, signIn);
  void run.dispatch(sponsorOnce(chosen));
  introduce(run);
  // Whatever has kept the donor out is over.
  run.problemInSight()();
  if (isWaiting) ask?.();
  else run.showToast({ type: 'success', title: appStrings.kit.signedIn, message: session.fullname });
});

export const sessionOf = ({ Token, DonorId, FullName }: AccountSession): NewSession => ({
  token: Token,
  donorId: DonorId,
  // Who has joined by phone alone has none.
  fullname: FullName ?? '',
});

/** Marks the first field that is empty; the service is only asked when none is. */
export function startLogin({ dispatch }: Run, userName: string, password: string): boolean {
  dispatch({ type: 'LOGIN_SUBMIT_START' });
  const missing = (userName === '' && 'usernameError') || (password === '' && 'passwordError');
  if (missing) dispatch({ type: 'LOGIN_PROP_ERROR', prop: missing });
  return !missing;
}

export const submitLogin = actHere(async (run, userName: string, password: string) => {
  const { api, analytics, dispatch } = run;
  if (!startLogin(run, userName, password)) return;
  const reply = await api.usernameLogin(userName, password);
  if (!reply?.Data || refused(reply)) {
    dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
    return showFailure(run, reply);
  }
  analytics.logEvent('login', { method: 'Username' });
  return dispatch(beginSession(sessionOf(reply.Data), 'userName'));
});

/** Until one of them is chosen, the app stays whose it is. */
export function accountsFound({ getState }: Run, accounts: MobileAccount[]): AppAction {
  const { donorId, token, fullname } = getState().auth;
  return { type: 'MOBILELOGIN_SUBMIT_SUCESS', accounts, donorId, token, fullname };
}

/** Several donors may share a number; they choose the account first. */
export async function offerAccounts(run: Run, accounts: MobileAccount[], mobile: string) {
  if (!(await dropPayer(run))) return;
  const { dispatch, navigation } = run;
  dispatch(resetPersistData());
  dispatch(accountsFound(run, accounts));
  dispatch(loginPropChanged('mobile', mobile));
  navigation.navigate('ChooseAccount');
}

/** Signs in with one of the accounts behind the phone number. */
export const chooseAccount = (account: MobileAccount) => beginSession(sessionOf(account), 'accountChoice');
