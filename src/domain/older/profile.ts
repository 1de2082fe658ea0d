import { legacyStrings } from '../../localization/legacyStrings';
import type { Id } from '../../services/records/replies';
import { propSetter } from '../../store/propSetter';
import { request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import type { AppAction } from '../../store/store';
import { showFailure, tell } from '../common/toasts';

const showAnswer = (run: Run, reply?: { Message?: string }) => tell(run, reply?.Message);
const tellFailure = (run: Run, reply: Parameters<typeof showFailure>[1] = {}) => showFailure(run, reply);

export const fetchDonorPayments = request(
  'DONORPAYMENTS_FETCH',
  ({ api }) => api.GetGeneralDonorPayments,
  donorPayments => ({ donorPayments }),
);

export const profileDetailsUpdated = (value: boolean): AppAction => ({ type: 'PROFILE_DETAILS_UPDATED', value });

export const submitEditUserName = submission('PROFILE_EDIT_USERNAME', ({ api }) => api.editUserNameAPI, undefined, {
  accepts: reply => reply.IsSuccess,
  after(run) {
    run.navigation.goBack();
    tell(run, legacyStrings.editUserNameSuccessMsg);
  },
  failed: showAnswer,
});

/** Sends a code to the address, and opens the page that asks for it. */
export const sendEmailVerifiCodeToMail = submission(
  'PROFILE_EDIT_EMAIL',
  ({ api }) =>
    (email: string, captchaToken: string, _fromNav: string) =>
      api.GetEmailActivationCode({ email, captchaToken }),
  undefined,
  {
    accepts: reply => reply.Success,
    after: ({ navigation }, _reply, [email, , fromNav]) => navigation.navigate('OtpAuth', { email, fromNav }),
    failed: tellFailure,
  },
);

/** Sends a link that verifies the address. */
export const verifyUserEmailID = submission('PROFILE_VERIFY_EMAIL', ({ api }) => api.verifyUserEmailAPI, undefined, {
  accepts: reply => reply.IsSuccess,
  after({ dispatch, navigation }, _reply, [newEmail]) {
    dispatch(profileDetailsUpdated(true));
    navigation.navigate('EmailSentSuccess', { newEmail, nav: 'fromVerifyEmail' });
  },
  failed: tellFailure,
});

export const resendActivationEmail = submission(
  'PROFILE_VALIDATIONEMAIL_RESEND',
  ({ api }) => api.resendActivationEmailAPI,
  undefined,
  {
    accepts: reply => reply.IsSuccess,
    after: (run, reply) => showAnswer(run, reply),
    failed: showAnswer,
  },
);

export const changeInputsPassword = propSetter<'changePassword'>('CHANGE_INPUTS_CHANGEPASSWORD');

export const changeInputsPersonalData = propSetter<'personalData'>('CHANGE_INPUTS_PERSONALDATA');

export const checkMobibileAndEmailVerification = act(async ({ api, dispatch }) => {
  dispatch({ type: 'MOBILE_EMAIL_VERIFICATION', payload: await api.checkMobileEmailVerification() });
});

/** Numbers of the country: its calling code, or eight digits that begin as its mobiles do. */
const isQatari = (phone = '') => /^(\+|00)?974/.test(phone) || /^[3567].{7}$/.test(phone);

export const fetchMobileNumber = request(
  'FETCH_USER_MOBILE_NUMBER',
  ({ api, getState }) =>
    () =>
      api.FetchMobileNum(getState().auth.donorId as Id),
  ({ Data }) => ({ mobile: Data?.Phone, qatar_num: isQatari(Data?.Phone) }),
  { accepts: ({ Data }) => Data },
);

export const changeModalState = propSetter<'myAccounts'>('MY_ACCOUNTS_MODEL_STATE');
