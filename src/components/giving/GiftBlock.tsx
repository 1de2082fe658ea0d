import { AssignAsGift } from './AssignAsGift';
import { GiftDetails } from './GiftDetails';
import { giftRows } from './giftRows';
import type { Donation } from './useDonation';

/** Asks whether the donation shall be a gift, then tells for whom. */
export const GiftBlock = ({ gift: { form, donation, isOn, setOn } }: Pick<Donation, 'gift'>) =>
  form ? (
    <GiftDetails donation={donation} giftDetailsArray={giftRows(form)} giftStatus={isOn} setGiftStatus={setOn} />
  ) : (
    <AssignAsGift donation={donation} />
  );
