/*
 * Sets up CodePage for a code sent to a phone. The params go on whole, since checking the code
 * needs more of them than the texts here do.
 */
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { CodePage } from './CodePage';
import type { OtpAuthParams } from './codeChecks';

export default function PhoneCode(params: OtpAuthParams) {
  const { phoneVerification, codeSentTo, didntReceiveCode, verifyPhoneNumber } = appStrings.componentsStrings;
  // Country code '974' and mobile '33123456' are shown as '+974 33123456'.
  const { fromNav, countryCode, mobile } = params;
  return (
    <CodePage
      params={params}
      heading={phoneVerification}
      text={`${codeSentTo} ${leftToRight(`+${countryCode} ${mobile}`)}`}
      question={didntReceiveCode}
      button={fromNav === 'fromLogin' ? appStrings.authStrings.verify : verifyPhoneNumber}
    />
  );
}
