import { actHere } from '../../store/visit';
import { showFailure } from '../common/toasts';

interface CodePage {
  mobile: string;
  countryCode: string;
  headerTitle?: string | false;
  fromNav: string;
}

/** Asks for a code by SMS and opens the page that takes it, unless the donor is on it. */
export const submitMobileVerification = actHere(async (run, number: string, page: CodePage, stays = false) => {
  const { api, dispatch, navigation } = run;
  dispatch({ type: 'SUBMIT_MOBILE_VERIFICATION_START' });
  if (number === '') return dispatch({ type: 'LOGIN_PROP_ERROR', prop: 'mobileError' });
  const reply = await api.SendMobileVerification(number);
  if (!reply?.Success) {
    dispatch({ type: 'SUBMIT_MOBILE_VERIFICATION_FAILED' });
    return showFailure(run, reply);
  }
  dispatch({ type: 'SUBMIT_MOBILE_VERIFICATION_SUCESS' });
  if (!stays) navigation.navigate('OtpAuth', page);
});
