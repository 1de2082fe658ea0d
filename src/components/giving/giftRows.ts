import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import type { GiftForm } from '../../store/slices/gift';

export const phoneOf = (countryCode: string, number: string): string => leftToRight(`+${countryCode}  ${number}`);

/** What the summary on a donation page tells of a gift. */
export function giftRows({ RecieverName, RecieverCountryCode, RecieverMobileNumber, Message }: GiftForm) {
  const { RecipientName, RecipientPhone, YourMessage } = appStrings.addToBasket;
  return [
    { title: RecipientName, detail: RecieverName },
    { title: RecipientPhone, detail: phoneOf(RecieverCountryCode, RecieverMobileNumber) },
    ...(Message ? [{ title: YourMessage, detail: Message }] : []),
  ];
}
