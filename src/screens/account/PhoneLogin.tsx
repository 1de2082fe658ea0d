import { DonateButton } from '../../components/DonateButton';
import { PhoneNumberRow } from '../../components/form/PhoneNumberRow';
import { usePhoneCodeRequest } from '../../components/form/usePhoneCodeRequest';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { AccountPage } from './AccountPage';
import { CantLogin } from './CantLogin';
import { flowOf, type SignInParams } from './loginHub';

const NAME = 'Login Mobile';

export default function PhoneLogin(params: SignInParams) {
  const texts = appStrings.authStrings;
  const { row, send, isBusy, secondsLeft } = usePhoneCodeRequest({
    checksPlan: true,
    page: { ...flowOf(params), fromNav: 'fromLogin', headerTitle: texts.loginByPhone },
  });
  const goBack = useBack(NAME);
  useScreenVisits(NAME);

  const isWaiting = secondsLeft > 0;
  const isOff = isWaiting || row.phone.number === '';
  return (
    <AccountPage
      title={texts.loginByPhone}
      onBack={goBack}
      drawing="phoneCode"
      heading={texts.enterYourPhoneNumber}
      text={texts.alertOtp}
      isBusy={isBusy}
      footer={
        <DonateButton
          text={{ title: texts.sendVerificationCode }}
          onPress={send}
          disabled={isOff}
          showActivationCodeTimer={isWaiting}
          activationCodeTimer={secondsLeft}
        />
      }
    >
      <Box marginTop="l">
        <PhoneNumberRow {...row} onSubmit={isOff ? undefined : send} />
      </Box>
      <CantLogin disabled={isWaiting} />
    </AccountPage>
  );
}
