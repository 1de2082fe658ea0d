import { FormPage } from '../../components/form/FormPage';
import { PhoneField } from '../../components/form/PhoneField';
import { usePhoneCodeRequest } from '../../components/form/usePhoneCodeRequest';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { reportAction } from '../../platform/reports';

const NAME = 'Change Phone';

/** A code proves the new number; the page that takes it does the rest. */
export default function ChangePhone() {
  const goBack = useBack(NAME);
  useScreenVisits(NAME);
  const { changePhoneNumber, enterNewPhoneNumber, byChangingYourPhoneNumber } = appStrings.ProfileStrings;
  const { sendVerificationCode } = appStrings.authStrings;
  const { phone, button, isBusy } = usePhoneCodeRequest({
    onAsked: () => reportAction(NAME, sendVerificationCode),
    page: { fromNav: 'fromChangePhone', headerTitle: changePhoneNumber },
  });
  return (
    <FormPage
      title={changePhoneNumber}
      onBack={goBack}
      drawing="phoneCode"
      heading={enterNewPhoneNumber}
      text={byChangingYourPhoneNumber}
      isBusy={isBusy}
      button={{ ...button, title: sendVerificationCode }}
    >
      <PhoneField {...phone} />
    </FormPage>
  );
}
