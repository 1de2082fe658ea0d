/*
 * Sets up PhonePage for joining by number alone. It shares 'fromRegister' with the registration by
 * user name, so the same check serves both, here without user name, password or email.
 */
import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';

/** Joins with nothing but a phone number. */
export default function PhoneRegistration() {
  const texts = appStrings.authStrings;
  return (
    <PhonePage
      name="Mobile Register"
      title={texts.registerByPhone}
      heading={texts.enterYourPhoneNumber}
      text={`${texts.registerByPhoneDesc}\n\n${texts.alertOtp}`}
      button={texts.sendVerificationCode}
      request={{
        waitsForNumber: false,
        page: { fromNav: 'fromRegister', headerTitle: texts.registerByPhone },
      }}
    />
  );
}
