import { openOutside } from '../../platform/links';
import type { Id } from '../../services/records/replies';
import { settings } from '../../settings';
import { donorIdOf, generalData } from '../../store/selectors';
import { actHere, CHECKOUT, type Visit } from '../../store/visit';
import { roundMoney } from '../../theme/format';
import { pageAddress, pageLanguage } from '../checkout/paymentPages';
import { type Charge, costOf, type InsertReply, joinedIdsOf } from '../giving/giving';
import { isWithinGuestMaximum, needsAccount } from '../giving/needsAccount';

/** What an older page wants a donor to sign in for. The first that is there counts. */
export interface Wish {
  /** "createCampaign" has a page below that goes on by itself. */
  ref?: string;
  /** The donation goes to somebody, who is named next. */
  isGift?: boolean;
  /** Lines that the basket has just taken. */
  cartItems?: readonly InsertReply[];
  /** Lines that are paid on the charity's own page. */
  donationId?: Id;
  /** Given back to the page below. */
  category?: unknown;
  openGiftModal?: (category: unknown) => void;
}

export interface GuestWish extends Wish {
  /** The kind of donation in `cartItems`. */
  PaidThroughId?: Id;
  isMustLogin?: boolean;
}

const chargeOf = (lines: readonly InsertReply[]): Charge => ({
  amount: roundMoney(lines.reduce((sum, line) => sum + costOf(line, 0), 0)),
  ids: lines.map(joinedIdsOf).join(','),
});

/** What a guest may pay without signing in; nothing when the donation, or its size, needs an account. */
export function guestCharge(
  { cartItems, PaidThroughId, isMustLogin }: GuestWish,
  maximum?: number,
): Charge | undefined {
  if (!cartItems || isMustLogin || needsAccount({ PaidThroughId })) return undefined;
  const charge = chargeOf(cartItems);
  return isWithinGuestMaximum(charge.amount, maximum) ? charge : undefined;
}

async function openPaymentPage({ api, device, getState, navigation }: Visit, donationIds: Id) {
  const auth = await api.EncryptDonor();
  // The page would charge nobody; the basket holds the same lines.
  if (!auth) return navigation.replace('CartPage1');
  const query = { donationIds, donorid: donorIdOf(getState()), auth, type: 0 };
  const url = pageAddress(settings.cardPaymentUrl, `${pageLanguage(api)}/qa/donation/MobileCheckout`, query);
  const openInside = () => navigation.replace('WebView', { url });
  const isInside = device.os !== 'ios' || generalData(getState()).pageInsideHv !== false;
  return isInside ? openInside() : openOutside(url).then(navigation.goBack, openInside);
}

/** The donor has signed in: on to what they wanted, with no page of the sign-in left behind. */
export const goOn = actHere((run, wish: Wish) => {
  const { ref, isGift, cartItems, donationId, category, openGiftModal } = wish;
  const { navigation } = run;
  if (ref === 'createCampaign') return navigation.goBack();
  if (isGift) return navigation.replace('Gift');
  if (cartItems) return navigation.replace(CHECKOUT, chargeOf(cartItems));
  if (donationId) return openPaymentPage(run, donationId);
  if (!category) return navigation.reset('MainPage');
  navigation.goBack();
  openGiftModal?.(category);
});
