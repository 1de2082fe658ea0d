import type { MobileAccount } from '../../services/records/account';
import type { Id } from '../../services/records/replies';
import type { CountryItem } from '../../services/records/startUp';
import { slice } from '../slice';

interface Auth {
  username: string;
  password: string;
  mobile: string | null;
  callingCode: string | null;
  /** A number after a sign-in, a text after a restart. */
  donorId: Id | null;
  token: string | null;
  fullname: string | null;
  tempDonorId: Id | null;
  /** The guest's id was made since the start, and nothing has been sent to their basket yet. */
  isBasketNew?: boolean;
  mobileAccountsList: MobileAccount[];
  usernameError: boolean;
  passwordError: boolean;
  loading: boolean;
  countriesData: (CountryItem & { label: string; key: number })[];
  ResendCodeTimer: number;
  otpVerificationFailed: boolean;
  /** What is wrong where the code itself was right. */
  otpFailure?: string;
  enableQuickLogin: boolean;
  /** What the handshake hands out. */
  Segment?: string;
  Pass?: string;
  Key?: string;
  mobileandemailVerification?: unknown;
  /** The number and code that the service has found right last. */
  proof?: string;
  /** What the service may have done for this donor, though its answer was lost. */
  unsure?: string;
  /** The service has ended the session of this donor, who may come back. */
  hasEnded: boolean;
}

const initial: Auth = {
  username: '',
  password: '',
  mobile: '',
  callingCode: '974',
  donorId: null,
  token: null,
  fullname: null,
  tempDonorId: null,
  mobileAccountsList: [],
  usernameError: false,
  passwordError: false,
  loading: false,
  countriesData: [],
  ResendCodeTimer: 0,
  otpVerificationFailed: false,
  enableQuickLogin: true,
  hasEnded: false,
};

const noErrors = { usernameError: false, passwordError: false };

type SignedIn = Partial<Pick<Auth, 'donorId' | 'token' | 'fullname' | 'mobile' | 'callingCode'>>;

/** What a new session holds; the one before it leaves nothing behind. */
const session = ({ donorId = null, token = null, fullname = null }: SignedIn) => ({
  donorId,
  token,
  fullname,
  loading: false,
  username: '',
  password: '',
});

export const auth = slice(initial, ({ busyDuring, takes }) => ({
  LOGIN_PROP_CHANGED: (_state, { prop, value }: { prop: string; value: unknown }) => ({
    [prop]: value,
    [`${prop}Error`]: false,
  }),
  LOGIN_PROP_ERROR: (_state, { prop }: { prop: string }) => ({ [prop]: true, loading: false }),

  LOGIN_SUBMIT_START: { loading: true, ...noErrors },
  LOGIN_SUBMIT_FAILED: { loading: false },
  LOGIN_SUBMIT_SUCESS: (_state, action: SignedIn) => ({
    ...session(action),
    hasEnded: false,
    mobile: action.mobile ?? null,
    callingCode: action.callingCode ?? null,
  }),

  MOBILELOGIN_SUBMIT_STARTED: { loading: true, mobileAccountsList: [], ...noErrors },
  MOBILELOGIN_SUBMIT_FAILED: { loading: false },
  MOBILELOGIN_SUBMIT_SUCESS: (_state, action: SignedIn & { accounts: MobileAccount[] }) => ({
    ...session(action),
    mobileAccountsList: action.accounts,
  }),
  SIGNUP_SUBMIT_STARTED: { loading: true, ...noErrors },

  TEMPDONOR_FETCH_STARTED: { loading: true, passwordError: false },
  TEMPDONOR_FETCH_SUCESS: (_state, { tempDonorId }: { tempDonorId: string }) => ({
    tempDonorId,
    isBasketNew: true,
    loading: false,
  }),
  TEMPDONOR_FETCH_FAILED: { loading: false },

  GET_COUNTRIES_DATA_SUCCESS: takes('countriesData', 'payload'),
  ...busyDuring('COMPLETE_USER_DATA', 'loading'),
  ...busyDuring('RESET_CREDENTIALS_SUBMIT', 'loading'),
  ...busyDuring('SAVE_NEW_MOBILE', 'loading'),
  ...busyDuring('SUBMIT_MOBILE_VERIFICATION', 'loading'),
  ...busyDuring('COMPLETE_DATA_REQUEST_ACTIVATIONCODE', 'loading'),

  OTP_VERIFICATION_FAILED: (_state, { reason }: { reason?: string }) => ({
    otpVerificationFailed: true,
    otpFailure: reason,
  }),
  RESET_OTP_VERIFICATION: { otpVerificationFailed: false },
  ENABLE_QUICK_LOGIN_PROP_CHANGED: { enableQuickLogin: false },

  MOBILE_EMAIL_VERIFICATION: takes('mobileandemailVerification', 'payload'),
  TOKEN_EXPIRE: { donorId: null, token: null, fullname: null },
  LOADING_STARTED: { loading: true },
  LOADING_END: { loading: false },
}));
