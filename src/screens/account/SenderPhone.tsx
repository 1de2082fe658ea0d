/*
 * Sets up PhonePage without a report name and without a fromNav. For a missing fromNav checkCode
 * falls back to checkSender() with no caller, which only verifies the number.
 */
import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';

/** Proves another number as that of a gift's sender. */
export default function SenderPhone() {
  const { senderPhoneNumber, sendPhoneNumberDetails, sendVerificationCode } = appStrings.componentsStrings;
  return (
    <PhonePage
      title={senderPhoneNumber}
      text={sendPhoneNumberDetails}
      label={`${appStrings.addToBasket.senderPhone} *`}
      button={sendVerificationCode}
      request={{ countsDown: false, page: { headerTitle: appStrings.authStrings.loginByPhone } }}
    />
  );
}
