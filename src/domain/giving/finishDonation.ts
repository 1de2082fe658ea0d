import { appStrings } from '../../localization/strings';
import type { MarketingProduct } from '../../platform/marketing';
import { act, type Run } from '../../store/run';
import { isSignedIn, preparedGift } from '../../store/selectors';
import type { GiftForm } from '../../store/slices/gift';
import { showRefusal, showThanks } from '../common/toasts';
import { giftSetter } from './gifts';
import { CHECKOUT, type Charge } from './giving';

export interface Ending extends Charge {
  /** Goes on to pay; otherwise the donation waits in the basket. */
  payNow?: boolean;
  /** Confirms an addition to the basket and leaves the page. */
  added: (run: Run) => void;
  gift?: GiftWrap;
  /** More parameters of a donor's checkout. */
  checkout?: object;
  /** More parameters of the sign-in that a guest passes before the checkout; null: guests pay without one. */
  signIn?: object | null;
  /** Reported as added to the basket. */
  product?: MarketingProduct;
}

/** New basket lines that become the gift which the donor has prepared. */
interface GiftWrap {
  form: GiftForm;
  /** Without the add-ons: those are no part of the gift. */
  basketIds: string;
  /** After an addition to the basket: home, instead of the page before the last. */
  opensHome?: boolean;
}

/** The gift to wrap new lines as, where the donor has prepared one and not switched it off. */
export function wrapFor({ getState }: Run, isGift: boolean | undefined, basketIds?: string): GiftWrap | undefined {
  const form = preparedGift(getState());
  return isGift && form && basketIds ? { form, basketIds } : undefined;
}

export const showAddFailure = (run: Pick<Run, 'showToast'>, message?: string): void =>
  showRefusal(run, message || appStrings.addToBasket.anErrorOcuured, appStrings.addToBasket.AnoouncementAddBasketFail);

/** A tap on this confirmation opens the basket. */
export function confirmAddition({ navigation, showToast }: Run, opensBasket = true): void {
  showToast({
    title: appStrings.addToBasket.AnoouncementAddBasketSucces,
    message: appStrings.addToBasket.AnoouncementAddBasketSuccesDesc,
    type: 'success',
    onPress: opensBasket ? () => navigation.navigate('CartPage1') : undefined,
  });
}

export const thankForAddition = (run: Run): void =>
  showThanks(run, appStrings.addToBasket.AnoouncementAddBasketSuccesDesc);

/** Wraps basket lines as a gift; when that fails, they stay ordinary lines. */
async function createNewGift(run: Run, { form, basketIds }: GiftWrap): Promise<boolean> {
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
  if (!reply?.IsSuccess) {
    showAddFailure(run, reply?.Message);
    return false;
  }
  dispatch(giftSetter('giftDetails', null));
  return true;
}

function confirmGift(run: Run, { opensHome }: GiftWrap): void {
  confirmAddition(run);
  if (opensHome) run.navigation.navigate('MainPage');
  else run.navigation.pop(2);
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
  const { amount, ids, payNow, gift, added, product } = ending;
  if (gift && !(await createNewGift(run, gift))) return false;
  if (payNow) openCheckout(run, { amount, ids }, ending);
  else if (gift) confirmGift(run, gift);
  else added(run);
  if (product) run.marketing.addedToBasket(product);
  return true;
});
