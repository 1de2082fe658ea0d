import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';
import { drafts, stepNames } from './registrationSteps';

interface PhoneStepProps {
  username: string;
  password: string;
  fullname: string;
  email: string;
  countryId: number;
}

/** The last page of a registration by user name; the account is made once the number is proven. */
export default function PhoneStep({ username, password, fullname, email, countryId }: PhoneStepProps) {
  const { addYourPhoneNumber, addYourPhoneNumberDesc, verify, loginByPhone } = appStrings.authStrings;
  return (
    <PhonePage
      name={stepNames.phone}
      drawing="phoneCode"
      title={addYourPhoneNumber}
      text={addYourPhoneNumberDesc}
      button={verify}
      request={{
        draft: drafts.phone,
        page: { username, password, fullname, email, countryId, fromNav: 'fromRegister', headerTitle: loginByPhone },
      }}
    />
  );
}
