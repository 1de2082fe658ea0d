import { FormPage } from '../../components/form/FormPage';
import { PhoneField } from '../../components/form/PhoneField';
import { usePhoneCodeRequest } from '../../components/form/usePhoneCodeRequest';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { CantLogin } from './CantLogin';
import { flowOf, type SignInParams } from './loginHub';

const NAME = 'Login Mobile';

export default function PhoneLogin(params: SignInParams) {
  const texts = appStrings.authStrings;
  const { phone, button, isBusy } = usePhoneCodeRequest({
    checksPlan: true,
    page: { ...flowOf(params), fromNav: 'fromLogin', headerTitle: texts.loginByPhone },
  });
  const goBack = useBack(NAME);
  useScreenVisits(NAME);

  return (
    <FormPage
      title={texts.loginByPhone}
      onBack={goBack}
      drawing="phoneCode"
      heading={texts.enterYourPhoneNumber}
      text={texts.alertOtp}
      isBusy={isBusy}
      button={{ ...button, title: texts.sendVerificationCode }}
    >
      <PhoneField {...phone} />
      <CantLogin disabled={button.secondsLeft > 0} />
    </FormPage>
  );
}
