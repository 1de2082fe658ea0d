import { appStrings } from '../../localization/strings';
import { showAlert } from '../../platform/alert';
import { actHere } from '../../store/visit';
import { showFailure } from '../common/toasts';
import { loginPropChanged, otpVerificationFailed } from '../session/session';
import { keepProof, tellUsed } from './phoneCode';
import { submitMobileVerificationAndUserRegistration } from './registration';
import { beginSession, offerAccounts, sessionOf } from './signIn';

/** Asks whoever comes by a number that no account has whether to join with it. */
function wantsToJoin(): Promise<boolean> {
  const { registerByPhoneDesc, agreeToHalvera, termsandCondition, cancelPersonalData, registerNow } =
    appStrings.authStrings;
  const text = `${registerByPhoneDesc}\n\n${agreeToHalvera} ${termsandCondition}`;
  return new Promise(answer =>
    showAlert(appStrings.kit.noAccountYet, text, [
      { text: cancelPersonalData, style: 'cancel', onPress: () => answer(false) },
      { text: registerNow, onPress: () => answer(true) },
    ]),
  );
}

/** Signs in by phone; a number that nobody has joined with leads to joining. */
export const submitMobileLoginVerification = actHere(async (run, mobile: string, callingCode: string, code: string) => {
  const { api, analytics, dispatch } = run;
  const phone = { mobile, callingCode, code };
  dispatch({ type: 'MOBILELOGIN_SUBMIT_STARTED' });
  const reply = await api.MobileLoginVerification(mobile, code, callingCode);
  if (!reply?.Succeed) {
    dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
    if (reply && tellUsed(run, phone)) return;
    if (reply) dispatch(otpVerificationFailed());
    return showFailure(run, reply);
  }
  const [account, ...others] = reply.MobileAccounts ?? [];
  if (!account) {
    dispatch({ type: 'MOBILELOGIN_SUBMIT_FAILED' });
    keepProof(run, phone);
    // No earlier try to join has made one either.
    dispatch(loginPropChanged('unsure', undefined));
    if (!(await wantsToJoin())) return run.navigation.goBack();
    return dispatch(submitMobileVerificationAndUserRegistration(phone));
  }
  analytics.logEvent('login', { method: 'Mobile' });
  if (others.length > 0) return offerAccounts(run, [account, ...others], mobile);
  return dispatch(beginSession({ ...sessionOf(account), mobile, callingCode }, 'phone'));
});
