import { noPhone, type Phone, readPhone } from '../../components/form/phone';
import type { RootState } from '../../store/rootReducer';
import type { GiftForm } from '../../store/slices/gift';

type Sender = Pick<GiftForm, 'DonorCountryCode' | 'DonorMobileNumber'>;

/**
 * The number that the receiver will see: the one that a code has proven last, or the donor's own. What is merely typed
 * is nobody's.
 */
export function senderOf({ gift, auth }: Pick<RootState, 'gift' | 'auth'>, earlier?: Sender): Sender | undefined {
  const { newDonorMobileNumber, newDonorCountryCode } = gift;
  if (newDonorMobileNumber) return { DonorMobileNumber: newDonorMobileNumber, DonorCountryCode: newDonorCountryCode };
  if (earlier) return { DonorMobileNumber: earlier.DonorMobileNumber, DonorCountryCode: earlier.DonorCountryCode };
  // Some ways to sign in leave the number without its country, or "0" in its place.
  if (!Number(auth.mobile) || !auth.callingCode) return undefined;
  return { DonorMobileNumber: String(auth.mobile), DonorCountryCode: auth.callingCode };
}

interface Values {
  phone: Phone;
  name: string;
  message: string;
  hidesAmount: boolean;
  senderName: string;
  hasAgreed: boolean;
}

/** What stands in the form at first. The terms are agreed to anew each time. */
export const firstValues = (given: Partial<GiftForm>, donorName: string | null): Values => ({
  phone: given.RecieverMobileNumber
    ? readPhone(`+${given.RecieverCountryCode}${given.RecieverMobileNumber}`, noPhone)
    : noPhone,
  name: given.RecieverName ?? '',
  message: given.Message ?? '',
  hidesAmount: given.hideAmountValue ?? false,
  senderName: given.DonorName ?? donorName ?? '',
  hasAgreed: false,
});

export const giftOf = ({ phone, name, message, hidesAmount, senderName }: Values, sender: Sender): GiftForm => ({
  RecieverCountryCode: phone.callingCode,
  RecieverMobileNumber: phone.number,
  RecieverName: name,
  Message: message,
  hideAmountValue: hidesAmount,
  DonorName: senderName,
  ...sender,
});
