import { canExist, dialled, noPhone, type Phone, readPhone } from '../../components/form/phone';
import type { RootState } from '../../store/rootReducer';
import type { GiftForm } from '../../store/slices/gift';

type Sender = Pick<GiftForm, 'DonorCountryCode' | 'DonorMobileNumber'>;

/** A number from a record. One without a calling code is from where most donors are. */
const recorded = (callingCode: string | undefined, number: string): Phone =>
  readPhone(callingCode ? `+${callingCode} ${number}` : number);

const senderWith = (phone: Phone): Sender => {
  const { mobile, callingCode } = dialled(phone);
  return { DonorMobileNumber: mobile, DonorCountryCode: callingCode };
};

/**
 * The number that the receiver will see: the one that a code has proven last, or that the gift has already, or the donor's
 * own, which may have changed since this phone was told. What is merely typed is nobody's.
 */
export function senderOf(
  { gift, auth, profile }: Pick<RootState, 'gift' | 'auth' | 'profile'>,
  earlier?: Sender,
): Sender | undefined {
  const { newDonorMobileNumber, newDonorCountryCode } = gift;
  if (newDonorMobileNumber) return { DonorMobileNumber: newDonorMobileNumber, DonorCountryCode: newDonorCountryCode };
  if (earlier) return { DonorMobileNumber: earlier.DonorMobileNumber, DonorCountryCode: earlier.DonorCountryCode };
  const { Mobile = '' } = profile.profileItem ?? {};
  const own = readPhone(Mobile);
  // Without its country, the same number may be somebody else's.
  if (Mobile.startsWith('+') && canExist(own)) return senderWith(own);
  // Some ways to sign in leave the number without its country, or "0" in its place.
  if (!Number(auth.mobile) || !auth.callingCode) return undefined;
  return senderWith(recorded(auth.callingCode, String(auth.mobile)));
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
  phone: given.RecieverMobileNumber ? recorded(given.RecieverCountryCode, given.RecieverMobileNumber) : noPhone,
  name: given.RecieverName ?? '',
  message: given.Message ?? '',
  hidesAmount: given.hideAmountValue ?? false,
  senderName: given.DonorName ?? donorName ?? '',
  hasAgreed: false,
});

export function giftOf({ phone, name, message, hidesAmount, senderName }: Values, sender: Sender): GiftForm {
  const { mobile, callingCode } = dialled(phone);
  return {
    RecieverCountryCode: callingCode,
    RecieverMobileNumber: mobile,
    RecieverName: name,
    Message: message,
    hideAmountValue: hidesAmount,
    DonorName: senderName,
    ...sender,
  };
}
