import { appStrings } from '../../localization/strings';
import { CodePage } from './CodePage';
import type { OtpAuthParams } from './codeChecks';

/** Only a social account's missing data is proven by e-mail; anything else proves the sender of a gift. */
export default function EmailCode(params: OtpAuthParams) {
  const { enterTheCode, sentACode, pleaseEnterIt, didntReceiveEmail } = appStrings.componentsStrings;
  const fromNav = params.fromNav === 'fromSocialRegister' ? params.fromNav : undefined;
  return (
    <CodePage
      params={{ ...params, fromNav }}
      heading={enterTheCode}
      text={`${sentACode.trim()} \u2068${params.email ?? ''}\u2069\n${pleaseEnterIt}`}
      question={didntReceiveEmail}
      button={appStrings.authStrings.next}
    />
  );
}
