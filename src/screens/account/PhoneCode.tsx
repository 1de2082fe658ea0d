import { appStrings } from '../../localization/strings';
import { CodePage } from './CodePage';
import type { OtpAuthParams } from './codeChecks';

export default function PhoneCode(params: OtpAuthParams) {
  const { phoneVerification, codeSentTo, didntReceiveCode, verifyPhoneNumber } = appStrings.componentsStrings;
  const { fromNav, countryCode, mobile } = params;
  return (
    <CodePage
      params={params}
      heading={phoneVerification}
      // A number reads from left to right in either language.
      text={`${codeSentTo} \u2066+${countryCode} ${mobile}\u2069`}
      question={didntReceiveCode}
      button={fromNav === 'fromLogin' ? appStrings.authStrings.verify : verifyPhoneNumber}
    />
  );
}
