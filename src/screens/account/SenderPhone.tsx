import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';

/** Proves another number as that of a gift's sender. */
export default function SenderPhone() {
  const { senderPhoneNumber, sendPhoneNumberDetails, RecipientsPhone, sendVerificationCode } =
    appStrings.componentsStrings;
  return (
    <PhonePage
      heading={senderPhoneNumber}
      text={sendPhoneNumberDetails}
      label={RecipientsPhone}
      button={sendVerificationCode}
      request={{ countsDown: false, page: { headerTitle: appStrings.authStrings.loginByPhone } }}
    />
  );
}
