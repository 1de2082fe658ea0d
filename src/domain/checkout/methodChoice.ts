import { within } from '../../platform/wait';
import { settings } from '../../settings';
import { isSignedIn } from '../../store/selectors';
import { cartPropChanged } from '../giving/basket';
import { findCardOnly } from './cardOnly';
import { type Circumstances, favouriteMethod, type MethodId, methodIds, methodOf, offeredMethods } from './methods';
import { isInReview, type Till } from './till';

/** The donor's habits are waited for this long: paying needs none of them. */
const HELP_TIME = 8000;

/** How the donor pays: the best guess, until the donor picks a method or can press the button. */
export function createMethodChoice({ run, wallet, state }: Till) {
  let isSettled = false;
  let isPicked = false;

  const circumstances = (): Circumstances => ({
    isInReview: isInReview(run),
    hasWallet: wallet.isAvailable,
    savedCard: state.get().savedCard,
  });

  async function canPayByWallet() {
    const { isInReview, hasWallet } = circumstances();
    return !isInReview && hasWallet && (await wallet.canPay().catch(() => false));
  }

  async function askCardOnly() {
    const isCardOnly = await findCardOnly(run, state.get().ids);
    if (isCardOnly !== undefined) state.set({ isCardOnly });
  }

  /** Whatever fails here leaves the defaults as they are: the donor chooses without our help. */
  async function suggestFavourite() {
    state.set({ isCardMissing: false });
    const { fourDigitCredit } = await run.api.GetDonorFourDigitCredit().catch(error => {
      state.set({ isCardMissing: Boolean(settings.savedCardSecret) });
      throw error;
    });
    if (settings.savedCardSecret) state.set({ savedCard: fourDigitCredit || undefined });
    void askCardOnly().catch(() => undefined);
    const { IsSuccess, Data } = await run.api.GetDonorFavPaymentMethod();
    if (IsSuccess && Data && !isSettled) state.set({ method: favouriteMethod(Data.PaymentTypeId, circumstances()) });
  }

  async function loadDonor() {
    if (!isSignedIn(run.getState())) return;
    run.dispatch(cartPropChanged('loadingSupport', true));
    await within(run.wait(HELP_TIME), suggestFavourite());
    isSettled = true;
    run.dispatch(cartPropChanged('loadingSupport', false));
  }

  return {
    offered: () => offeredMethods(circumstances()),
    /** One guess, not two in turn: the wallet is for those who have no habit. */
    async suggest() {
      const [canPay] = await Promise.all([canPayByWallet(), loadDonor()]);
      if (state.get().method === undefined) state.set({ method: canPay ? methodIds.wallet : methodIds.newCard });
    },
    /** Asks again for what didn't come, and guesses once more; what the donor has picked stays. */
    suggestAgain() {
      isSettled = isPicked;
      void loadDonor();
    },
    pick(method: MethodId) {
      isSettled = true;
      isPicked = true;
      const { changedTo, paymentInfo } = methodOf(method, run.device.os).reports;
      if (paymentInfo) run.analytics.logEvent('add_payment_info', { payment_type: paymentInfo });
      run.sessionRecording.logEvent('Change Payment method', { CurrentMethod: changedTo });
      state.set({ method, sheet: undefined });
    },
  };
}
