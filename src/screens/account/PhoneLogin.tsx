import { appStrings } from '../../localization/strings';
import { flowOf, type SignInParams } from './loginHub';
import { PhonePage } from './PhonePage';

export default function PhoneLogin(params: SignInParams) {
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
        page: { ...flowOf(params), fromNav: 'fromLogin', headerTitle: texts.loginByPhone },
      }}
      isSignIn
    />
  );
}
