import { appStrings } from '../../../localization/strings';
import { act, type Run } from '../../../store/run';
import { isSignedIn } from '../../../store/selectors';
import type { GiftForm } from '../../../store/slices/gift';
import { CHECKOUT } from '../../../store/visit';
import { showRefusal } from '../../common/toasts';
import { confirmAddition, thankForAddition } from '../additionToasts';
import { idOf, lookIntoBasket } from '../basket';
import { giftSetter } from '../gifts';
import { type Charge, idsIn } from '../giving';

export interface Ending extends Charge {
  /** Goes on to pay; otherwise the donation waits in the basket. */
  payNow?: boolean;
  /** Confirms an addition to the basket. */
  thank?: (run: Run) => void;
  /** How many pages an addition to the basket closes, or what it closes in their place. */
  closes?: number | ((run: Run) => void);
  gift?: GiftWrap;
  /** More parameters of a donor's checkout. */
  checkout?: object;
  /** More parameters of the sign-in that a guest passes before the checkout; null: guests pay without one. */
  signIn?: object | null;
  /** An earlier press has put the lines in, and may have made them a gift. */
  isRetry?: boolean;
}

/** New basket lines that become the gift which the donor has prepared. */
interface GiftWrap {
  form: GiftForm;
  /** Without the add-ons: those are no part of the gift. */
  basketIds: string;
  /** After an addition to the basket: home, instead of the page that led here. */
  opensHome?: boolean;
}

/** Wraps new lines as the gift that came with the press, if one did. */
export const wrapFor = (form: GiftForm | undefined, basketIds?: string): GiftWrap | undefined =>
  form && basketIds ? { form, basketIds } : undefined;

/** Whether the basket shows all of these lines as gifts; nothing when it can't be read. */
async function areGifts(run: Run, ids: readonly string[]): Promise<boolean | undefined> {
  const lines = await lookIntoBasket(run);
  return lines && ids.every(id => lines.some(line => idOf(line) === id && line.IsGift));
}

async function sendGift(run: Run, { form, basketIds }: GiftWrap) {
  const { api, dispatch, getState } = run;
  const { hideAmountValue, ...fields } = form;
  dispatch(giftSetter('createNewGiftLoading', true));
  const reply = await api
    .CreateNewGift({
      ...fields,
      DonorId: getState().auth.donorId,
      DonationId: basketIds,
      HideAmount: hideAmountValue ? 1 : 0,
    })
    .catch(() => undefined);
  dispatch(giftSetter('createNewGiftLoading', false));
  return reply;
}

/**
 * Wraps basket lines as a gift; until that is done, they are ordinary lines. The basket tells what became of a gift whose
 * answer was lost, also before it is sent once more.
 */
async function createNewGift(run: Run, wrap: GiftWrap, isRetry = false): Promise<boolean> {
  const look = () => areGifts(run, idsIn(wrap.basketIds));
  let refusal: string | undefined;
  let isGift = isRetry ? await look() : false;
  if (isGift === false) {
    const reply = await sendGift(run, wrap);
    isGift = reply ? Boolean(reply.IsSuccess) : await look();
    refusal = reply?.Message;
  }
  const { giftUnsure, giftUnsureText, notGiftYet, notGiftYetText } = appStrings.giving;
  if (isGift === undefined) showRefusal(run, giftUnsureText, giftUnsure);
  if (isGift === false) showRefusal(run, refusal || notGiftYetText, notGiftYet);
  return isGift === true;
}

function confirmGift(run: Run, { opensHome }: GiftWrap): void {
  const { current, navigate, pop } = run.navigation;
  confirmAddition(run);
  if (opensHome) navigate('MainPage');
  else pop(1);
  // The cause has been given to: back to where the donor has found it.
  if (current()?.name === 'DonationDetails') pop(1);
}

function confirm(run: Run, { thank = thankForAddition, closes = 1 }: Ending): void {
  thank(run);
  if (typeof closes === 'function') closes(run);
  else if (closes > 0) run.navigation.pop(closes);
}

function openCheckout({ navigation, getState }: Run, charge: Charge, { gift, checkout, signIn }: Ending): void {
  if (gift || signIn === null) navigation.navigate(CHECKOUT, charge);
  else if (isSignedIn(getState())) navigation.navigate(CHECKOUT, { ...charge, ...checkout });
  else
    navigation.navigate('LoginMainPage', {
      skipNavigationFrom: '',
      navigateToScreenAfterAuthSuccess: CHECKOUT,
      ...charge,
      ...signIn,
    });
}

/** What follows once the lines are in the basket: the checkout, or a confirmation. False when the gift failed. */
export const finishDonation = act(async (run, ending: Ending): Promise<boolean> => {
  const { amount, ids, payNow, gift, isRetry } = ending;
  if (gift && !(await createNewGift(run, gift, isRetry))) return false;
  if (payNow) openCheckout(run, { amount, ids }, ending);
  else if (gift) confirmGift(run, gift);
  else confirm(run, ending);
  return true;
});
