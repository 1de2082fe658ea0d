import { appStrings } from '../../localization/strings';
import type { DeviceStorage } from '../../platform/keyValueStore';
import type {
  AccountSession,
  CreateUserRecord,
  MobileAccount,
  RecoverAccountRequest,
} from '../../services/records/account';
import type { Id } from '../../services/records/replies';
import { request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import { hasSessionEnded } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { showFailure, showRefusal, showThanks, showUnsure } from '../common/toasts';
import { keepPhoneNumber, loginPropChanged, otpVerificationFailed } from '../session/session';
import { partOf } from '../session/signInPages';
import { keepProof, type PhoneCheck, prove, tellUsed } from './phoneCode';
import { fetchProfile } from './profile';
import { beginSession, offerAccounts, sessionOf } from './signIn';

export interface SocialAccount {
  firstName: string;
  lastName?: string;
  email?: string;
  /** The provider's id of the user. */
  providerId: string;
  /** 2 Facebook, 3 Google. */
  accountType: 2 | 3;
}

const methodOf = ({ accountType }: SocialAccount) => (accountType === 2 ? 'Facebook' : 'Google');

export const internationalNumber = ({ mobile, callingCode }: PhoneCheck) =>
  mobile === '' ? '' : `00${callingCode}${mobile}`;

/** A new account with the fields that all of them have; what a form doesn't ask for stays empty. */
export const newUser = ({ api }: Run, changes: Partial<CreateUserRecord>): CreateUserRecord => ({
  Fname: '',
  Lname: '',
  Password: '',
  Username: '',
  Email: '',
  Mobile: '',
  ExternalOrganizationId: '',
  CountryId: 0,
  Sex: 1,
  AccountType: 1,
  AppId: 1,
  IsIOS: api.isIOS,
  ...changes,
});

export const socialUser = (run: Run, account: SocialAccount): CreateUserRecord =>
  newUser(run, {
    Fname: account.firstName,
    Lname: account.lastName ?? '',
    Email: account.email ?? '',
    ExternalOrganizationId: account.providerId,
    AccountType: account.accountType,
  });

const completeSocialData =
  ({ navigation }: Run, { FullName, DonorId }: AccountSession, { email = '' }: SocialAccount) =>
  () =>
    navigation.navigate('CompleteSocialDateAfteSignUp', { name: FullName, email, donorId: DonorId });

/** Signs in with a social account that the service knows; `isSignUp` when the donor came to register. */
export const submitSocialLogin = actHere(async (run, account: SocialAccount, isSignUp: boolean) => {
  const { api, analytics, marketing, dispatch } = run;
  dispatch({ type: 'LOGIN_SUBMIT_START' });
  const reply = await api.CreateUser(socialUser(run, account));
  if (!reply?.Succeed) {
    dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
    return showFailure(run, reply);
  }

  analytics.logEvent(isSignUp ? 'sign_up' : 'login', { method: methodOf(account) });
  marketing.signedUp();
  const created = reply as AccountSession;
  const askForMore = isSignUp ? completeSocialData(run, created, account) : undefined;
  await dispatch(beginSession(sessionOf(created), 'socialAccount', askForMore));
});

/**
 * The account may be there: whoever tries again signs in to it before another is made. A social account is found by its
 * own id, any other by a code, and the last one is used up.
 */
function tellUnsure(run: Run, { AccountType, Mobile }: CreateUserRecord): undefined {
  run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
  run.dispatch(loginPropChanged('unsure', Mobile));
  showUnsure(run, AccountType === 1 ? appStrings.kit.mayHaveJoined : appStrings.kit.mayHaveAccount);
}

/** Checks the phone's code, and only then creates the account. */
async function create(run: Run, check: PhoneCheck, record: CreateUserRecord): Promise<AccountSession | undefined> {
  const { api, dispatch } = run;
  const checked = await prove(run, check, api.MobileLoginOTP);
  if (!checked?.Succeed) {
    dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
    showFailure(run, checked);
    return undefined;
  }
  dispatch({ type: 'SIGNUP_SUBMIT_STARTED' });
  const reply = await api.CreateUser(record);
  if (!reply) return tellUnsure(run, record);
  if (reply.Succeed) return reply as AccountSession;

  dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
  if (record.AccountType === 1) dispatch(otpVerificationFailed(reply.Message));
  showFailure(run, reply);
  return undefined;
}

/** What an earlier try may have made on the number, when its answer was lost; undefined when that can't be told yet. */
async function madeBefore(run: Run, check: PhoneCheck, record: CreateUserRecord): Promise<MobileAccount[] | undefined> {
  const { AccountType, Mobile, Username } = record;
  // A social account is found again by its own id.
  if (AccountType !== 1 || run.getState().auth.unsure !== Mobile) return [];
  const reply = await run.api.MobileLoginVerification(check.mobile, check.code, check.callingCode);
  if (!reply) return tellUnsure(run, record);
  if (reply.Succeed) {
    keepProof(run, check);
    return (reply.MobileAccounts ?? []).filter(({ UserName }) => !Username || UserName === Username);
  }
  run.dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
  if (!tellUsed(run, check)) showFailure(run, reply);
  return undefined;
}

/** Makes an account for a number that a code proves, once however often the donor has to press. */
async function register(run: Run, check: PhoneCheck, record: CreateUserRecord): Promise<AccountSession | undefined> {
  run.dispatch({ type: 'MOBILELOGIN_SUBMIT_STARTED' });
  const accounts = await madeBefore(run, check, record);
  if (!accounts) return undefined;
  if (accounts.length > 1) return void (await offerAccounts(run, accounts, check.mobile));
  return accounts[0] ?? create(run, check, record);
}

function reportRegistration({ analytics, attribution, marketing }: Run, method: string) {
  analytics.logEvent('sign_up', { method });
  attribution.trackEvent('registration');
  marketing.signedUp();
}

/** Without an answer, a name counts as free: the service has the last word when the account is made. */
export const isNameTaken = act(async ({ api }, name: string) => (await api.checkForExistingUsername(name)) === true);

export interface Registration extends PhoneCheck {
  fullname?: string;
  email?: string;
  username?: string;
  password?: string;
  /** The nationality. */
  countryId?: number;
}

/** Registers by user name, or by phone alone: then there is no password, and the service has to know that. */
export const submitMobileVerificationAndUserRegistration = actHere(async (run, form: Registration) => {
  const record = newUser(run, {
    Fname: form.fullname || null,
    Email: form.email || null,
    Username: form.username || null,
    Password: form.password || null,
    CountryId: form.countryId ?? 0,
    Mobile: internationalNumber(form),
    LanguageId: run.api.language === '1' ? 1 : 2,
    CountryCode: form.callingCode ? `00${form.callingCode}` : null,
  });
  const account = await register(run, form, record);
  if (!account) return;
  reportRegistration(run, form.username ? 'Username' : 'Mobile');
  await run.dispatch(beginSession(sessionOf(account), form.username ? 'registration' : 'phoneRegistration'));
});

/** Registers a social account that the service does not know yet, with a phone number. */
export const submitSocialRegistrationWithMobile = actHere(async (run, social: SocialAccount, check: PhoneCheck) => {
  const account = await register(run, check, {
    ...socialUser(run, social),
    Email: social.email || null,
    Mobile: internationalNumber(check),
  });
  if (!account) return;
  reportRegistration(run, methodOf(social));
  const askForMore = completeSocialData(run, account, social);
  await run.dispatch(beginSession(sessionOf(account), 'socialRegistration', askForMore));
});

export interface MissingData extends PhoneCheck {
  donorId: Id;
  fullname: string;
  email: string;
  countryId: Id;
}

/** What the service has done stays done, even if the device can't let go of the cached payer. */
const forgetPayer = (storage: DeviceStorage) => storage.remove('encryptDonor').catch(() => undefined);

/** Fills in what a new social account lacks. */
export const submitCompleteUserData = submission(
  'COMPLETE_USER_DATA',
  ({ api, storage }) =>
    async ({ fullname, email, mobile, code, countryId, donorId, callingCode }: MissingData) => {
      const reply = await api.completeUserData(fullname, email, mobile, code, countryId, donorId, callingCode);
      if (reply?.Success) await forgetPayer(storage);
      return reply;
    },
  undefined,
  {
    accepts: reply => reply.Success,
    after({ dispatch, navigation }) {
      void dispatch(fetchProfile());
      // The donor came here on the way to something: it lies below.
      navigation.remove(page => partOf(page) === 'completion');
    },
    failed(run, reply, [{ code }]) {
      if (reply && code) run.dispatch(otpVerificationFailed());
      showFailure(run, reply);
    },
  },
);

/** The nationalities of the registration forms. */
export const loadNationalities = (failed?: (run: Run, reply: { Message?: string } | undefined) => unknown) =>
  request(
    'GET_COUNTRIES_DATA',
    ({ api }) => api.getCountriesData,
    ({ Data }) => ({
      payload: Data.filter(({ Name }) => Name).map(row => ({ ...row, label: row.Name, key: row.CountryId })),
    }),
    { failed: (run, reply) => failed?.(run, reply) },
  );

export const fetchCountriesData = loadNationalities();

/** Recovers a forgotten user name, password, or both. A donor comes back to the page that has asked for it. */
export const resetLoginCredentials = submission(
  'RESET_CREDENTIALS_SUBMIT',
  ({ api, storage }) =>
    async (form: RecoverAccountRequest) => {
      const reply = await api.resetCredential(form);
      if (reply?.Success) await forgetPayer(storage);
      return reply;
    },
  undefined,
  {
    accepts: reply => reply.Success,
    after(run, { Message }) {
      showThanks(run, Message);
      run.navigation.remove(page => partOf(page) === 'recovery');
    },
    // A second request would make the first message worthless.
    failed: (run, reply) => (reply ? showFailure(run, reply) : showUnsure(run, appStrings.kit.mayBeSent)),
  },
);

async function welcomeNumber(run: Run, { mobile, callingCode }: PhoneCheck): Promise<void> {
  await keepPhoneNumber(run, { mobile, callingCode });
  run.navigation.navigate('PhoneNumberChangedSuccess', { mobile, countryCode: callingCode });
}

/** Changes the signed-in donor's number, once its code is right. */
export const saveNewPhoneNumber = submission(
  'SAVE_NEW_MOBILE',
  ({ api }) =>
    ({ mobile, callingCode, code }: PhoneCheck) =>
      api.SaveNewMobile(mobile, callingCode, code),
  (_reply, [phone]) => ({ phone }),
  {
    accepts: reply => reply.Succeed,
    async after(run, _reply, [phone]) {
      void run.dispatch(fetchProfile());
      await welcomeNumber(run, phone);
    },
    async failed(run, reply, [phone]) {
      // Whoever is known no more is told so, and nothing of the code.
      if (hasSessionEnded(run.getState())) return showFailure(run, reply);
      if (reply) {
        run.dispatch(otpVerificationFailed());
        return showRefusal(run, reply.Message || appStrings.ProfileStrings.wrongOtp);
      }
      // The answer is lost, not the change: the profile knows.
      const { profile } = (await run.dispatch(fetchProfile())) ?? {};
      if (!profile?.Mobile?.replace(/\D/g, '').endsWith(phone.callingCode + phone.mobile))
        return showFailure(run, undefined);
      run.dispatch({ type: 'SAVE_NEW_MOBILE_SUCCESS', phone });
      return welcomeNumber(run, phone);
    },
  },
);
