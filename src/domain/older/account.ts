import { legacyStrings } from '../../localization/legacyStrings';
import type { AccountSession, CreateUserRecord } from '../../services/records/account';
import { refused } from '../../services/refused';
import { propSetter } from '../../store/propSetter';
import { submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import type { AppAction } from '../../store/store';
import { actHere } from '../../store/visit';
import type { PhoneCheck } from '../account/phoneCode';
import {
  internationalNumber,
  loadNationalities,
  type MissingData,
  newUser,
  type Registration,
  type SocialAccount,
  socialUser,
} from '../account/registration';
import { accountsFound, beginSession, sessionOf, startLogin } from '../account/signIn';
import { tell } from '../common/toasts';
import { whyMissing } from '../common/whyMissing';

interface Refusal {
  Message?: string;
  ErrorMessage?: string;
}

const tellRefusal = (run: Run, reply: Refusal | undefined) => tell(run, reply?.Message || reply?.ErrorMessage);

const begin = (run: Run, account: AccountSession, way: Parameters<typeof beginSession>[1]) =>
  run.dispatch(beginSession(sessionOf(account), way));

const submitLogin = actHere(async (run, userName: string, password: string) => {
  if (!startLogin(run, userName, password)) return undefined;
  const reply = await run.api.usernameLogin(userName, password);
  if (reply?.Data && !refused(reply)) return begin(run, reply.Data, 'userName');
  tellRefusal(run, reply ?? { Message: whyMissing(run.api).text });
  return run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
});

const submitMobileLoginVerification = actHere(async (run, check: PhoneCheck) => {
  run.dispatch({ type: 'MOBILELOGIN_SUBMIT_STARTED' });
  const reply = await run.api.MobileLoginVerification(check.mobile, check.code, check.callingCode);
  const accounts = reply?.MobileAccounts ?? [];
  if (!reply?.Succeed || accounts.length === 0) {
    tellRefusal(run, reply);
    return run.dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
  }
  if (accounts.length > 1) return run.dispatch(accountsFound(run, accounts));
  return begin(run, accounts[0], 'phone');
});

/** Creates an account, or finds the one that a social account belongs to. */
async function createAccount(run: Run, user: CreateUserRecord): Promise<AccountSession | undefined> {
  const reply = await run.api.CreateUser(user);
  if (reply?.Succeed) return reply as AccountSession;
  tellRefusal(run, reply);
  run.dispatch({ type: 'LOGIN_SUBMIT_FAILED' });
  return undefined;
}

const submitSocialLogin = actHere(async (run, social: SocialAccount) => {
  run.dispatch({ type: 'LOGIN_SUBMIT_START' });
  const account = await createAccount(run, socialUser(run, social));
  if (account) await begin(run, account, 'socialAccount');
});

export const submitSignup = act(async (run, form: Registration) => {
  run.dispatch({ type: 'SIGNUP_SUBMIT_STARTED' });
  const { fullname = '', email = '', username = '', password = '', countryId = 0 } = form;
  const user = newUser(run, {
    Fname: fullname,
    Email: email,
    Username: username,
    Password: password,
    Mobile: internationalNumber(form),
    CountryId: countryId,
  });
  const account = await createAccount(run, user);
  if (account) await begin(run, account, 'registration');
});

const submitMobileVerificationAndUserRegistration = act(async (run, form: Registration) => {
  run.dispatch({ type: 'MOBILELOGIN_SUBMIT_STARTED' });
  const checked = await run.api.MobileLoginVerification(form.mobile, form.code, form.callingCode);
  if (!checked?.Succeed) {
    tellRefusal(run, checked);
    return run.dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
  }
  await run.dispatch(submitSignup(form));
  return isSignedIn(run.getState()) && run.navigation.reset('MainPage');
});

/** A code by SMS, for one of the older forms. */
const codeRequest = (types: Parameters<typeof submission>[0]) =>
  submission(types, ({ api }) => api.SendMobileVerification, undefined, {
    accepts: reply => reply.Success,
    failed: (run, reply) => tellRefusal(run, reply),
  });

export const completeDataRequestActivationCode = codeRequest('COMPLETE_DATA_REQUEST_ACTIVATIONCODE');
const submitMobileVerification = codeRequest('SUBMIT_MOBILE_VERIFICATION');

const fetchCountriesData = loadNationalities(tellRefusal);

const submitCompleteUserData = submission(
  'COMPLETE_USER_DATA',
  ({ api }) =>
    ({ fullname, email, mobile, code, countryId, donorId, callingCode }: MissingData) =>
      api.completeUserData(fullname, email, mobile, code, countryId, donorId, callingCode),
  undefined,
  {
    accepts: reply => reply.Success,
    after: ({ navigation }) => navigation.reset('MainPage'),
    failed: (run, reply) => tellRefusal(run, reply),
  },
);

/** Older actions whose names newer ones have, too. */
export const olderAccount = {
  submitLogin,
  submitMobileLoginVerification,
  submitSocialLogin,
  submitMobileVerificationAndUserRegistration,
  submitMobileVerification,
  submitCompleteUserData,
  fetchCountriesData,
};

export const changeInputsPhone = propSetter<'changePhone'>('CHANGE_INPUTS_PHONE');
export const cleanUpEditPhone = (): AppAction => ({ type: 'EDIT_PHONE_CLEAN_UP' });

const LOST = 'Something Wrong !';
const tellFailure = (run: Run, reply: Refusal | undefined) => (reply ? tellRefusal(run, reply) : tell(run, LOST, true));

export const sendCodePhone = submission('SEND_VERIFICATION_CODE', ({ api }) => api.SendMobileVerification, undefined, {
  after: run => tell(run, legacyStrings.activationCodeSendSuccess),
  failed: tellFailure,
});

interface PhoneChange extends PhoneCheck {
  /** The donor fills in missing data, and then starts from the main page. */
  isCompletion?: boolean;
}

/** Keeps the new number as every other sign-in does. */
async function keepNumber(run: Run, { mobile, isCompletion }: PhoneChange) {
  await run.storage.set('mobile', run.ciphers.encryptWithCTR(mobile));
  if (isCompletion) run.navigation.reset('MainPage');
  tell(run, legacyStrings.phoneNumberEditSuccess);
}

export const changePhoneNum = submission(
  'CHANGE_PHONE',
  ({ api }) =>
    ({ mobile, callingCode, code }: PhoneChange) =>
      api.SaveNewMobile(mobile, callingCode, code),
  undefined,
  { after: (run, _reply, [form]) => keepNumber(run, form), failed: tellFailure },
);

export const completeNewData = submission(
  'CHANGE_PHONE',
  ({ api }) =>
    async ({ mobile, callingCode, code, email }: PhoneChange & { email: string }) => {
      const countries = await api.GetActiveCountries();
      const country = countries?.findLast(({ CallingCode }) => CallingCode === callingCode);
      return country && api.ComplateNewData(mobile, country.CountryId, callingCode, code, email);
    },
  undefined,
  { after: (run, _reply, [form]) => keepNumber(run, form), failed: tellFailure },
);
