import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import type { GiftForm } from '../../store/slices/gift';

export const phoneOf = (countryCode: string, number: string): string => leftToRight(`+${countryCode}  ${number}`);

/** Who gets a gift, and the words that go with it, as a donation page shows them. */
export function giftRows({ RecieverName, RecieverCountryCode, RecieverMobileNumber, Message }: GiftForm) {
  const { RecipientName, RecipientPhone, YourMessage } = appStrings.addToBasket;
  return [
    { title: RecipientName, detail: RecieverName },
    { title: RecipientPhone, detail: phoneOf(RecieverCountryCode, RecieverMobileNumber) },
    ...(Message ? [{ title: YourMessage, detail: Message }] : []),
  ];
}
