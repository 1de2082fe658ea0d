/*
 * Sets up PhonePage for signing in. The fromNav value 'fromLogin' is the key under which checkCode
 * finds the sign-in check, so the two must stay the same.
 */
import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';

export default function PhoneLogin() {
  const texts = appStrings.authStrings;
  return (
    <PhonePage
      name="Login Mobile"
      title={texts.loginByPhone}
      drawing="phoneCode"
      heading={texts.enterYourPhoneNumber}
      text={texts.alertOtp}
      button={texts.sendVerificationCode}
      request={{
        alerts: true,
        page: { fromNav: 'fromLogin', headerTitle: texts.loginByPhone },
      }}
      isSignIn
    />
  );
}
