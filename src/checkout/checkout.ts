import { cartPropChanged, fetchCart } from '../actions/basket';
import { idsOf, insertLines, noCharge, supportLine, type TakenLines } from '../actions/giving';
import { showRefusal } from '../actions/toasts';
import { appStrings } from '../localization/strings';
import { openLink } from '../platform/links';
import { wallet } from '../platform/wallet';
import { settings } from '../settings';
import { act, type Run } from '../store/run';
import { isSignedIn } from '../store/selectors';
import { roundMoney } from '../theme/format';
import { idOf } from './basket';
import { type Ending, flows } from './flows';
import { type Circumstances, favouriteMethod, type MethodId, methodIds, methodOf, offeredMethods } from './methods';
import { observable } from './observable';
import { payerOf } from './payer';
import { remembered } from './remembered';
import { addSpokenDonation } from './spokenDonation';
import { CHECKOUT, type CheckoutParams, type CheckoutState, isInReview, type Order, type Till } from './till';

const SUPPORT_MOTIVATOR = 42000;
/** The sheet with the question is gone after this long; only then can the wallet's own sheet come. */
const SHEET_LEAVES = 600;

export const supportAmounts = [5, 10, 50, 100] as const;

export const totalOf = ({ amount, support }: Pick<CheckoutState, 'amount' | 'support'>) => roundMoney(amount + support);

const idsIn = (ids: string) => ids.split(',').filter(Boolean);

const textOf = (ids: CheckoutParams['ids']) => (Array.isArray(ids) ? ids.join(',') : String(ids || ''));

/** The donor's or guest's basket as it is now; nothing when the service does not say. */
async function loadIds({ api, getState }: Run): Promise<string[] | undefined> {
  const load = isSignedIn(getState()) ? api.GetDonorBasket : api.GetUnregisteredDonorBasket;
  const lines = await load().catch(() => undefined);
  return Array.isArray(lines) ? lines.map(idOf) : undefined;
}

type Outside = Pick<Till, 'wallet' | 'openLink'>;

/**
 * One visit of the checkout: what is paid, how, and what became of it. One payment runs at a time. After one without an
 * answer, the basket is loaded before the donor can pay again; nothing here ever repeats a payment.
 */
function createCheckout(run: Run, params: CheckoutParams, outside: Outside) {
  const state = observable<CheckoutState>({
    phase: 'open',
    amount: roundMoney(Number(params.amount) || 0),
    ids: textOf(params.ids),
    support: 0,
    isCardOnly: null,
    progress: 'paying',
  });
  const till: Till = { run, ...outside, state, totals: params, payer: payerOf(run) };
  /** Support lines that the basket took for a payment that did not come about. */
  const taken: TakenLines = [];
  let hasPicked = false;
  let answer: (goesOn: boolean) => void = () => {};

  const circumstances = (): Circumstances => ({
    isInReview: isInReview(run),
    hasWallet: outside.wallet.isAvailable,
    savedCard: state.get().savedCard,
  });

  /** A default holds until the donor has picked a method. */
  function suggest(method: MethodId) {
    if (!hasPicked) state.set({ method });
  }

  async function suggestWallet() {
    const { isInReview, hasWallet } = circumstances();
    const canPay = !isInReview && hasWallet && (await outside.wallet.canPay().catch(() => false));
    if (state.get().method === undefined) suggest(canPay ? methodIds.wallet : methodIds.newCard);
  }

  async function askCardOnly() {
    const reply = await run.api.PayOnlyByCreditCard(state.get().ids);
    state.set({ isCardOnly: reply.IsSuccess });
  }

  /** How this donor pays. Whatever fails here leaves the defaults as they are. */
  async function loadDonor() {
    if (!isSignedIn(run.getState())) return;
    run.dispatch(cartPropChanged('loadingSupport', true));
    try {
      const { fourDigitCredit } = await run.api.GetDonorFourDigitCredit();
      if (settings.savedCardSecret) state.set({ savedCard: fourDigitCredit || undefined });
      void askCardOnly().catch(() => undefined);
      const { IsSuccess, Data } = await run.api.GetDonorFavPaymentMethod();
      if (IsSuccess && Data) suggest(favouriteMethod(Data.PaymentTypeId, circumstances()));
    } catch {
      // The donor chooses a method without our help.
    } finally {
      run.dispatch(cartPropChanged('loadingSupport', false));
    }
  }

  const spokenIds = remembered(() =>
    run.dispatch(addSpokenDonation(Number(params.donationCategroyIdFrmSiri), state.get().amount)),
  );
  /** What the voice assistant was asked for is not in the basket yet. */
  async function addSpoken() {
    if (params.isFromSiriCommand) state.set({ ids: await spokenIds() });
  }

  /** Adds the chosen support to the basket. Without it the donation is paid all the same. */
  async function addSupport(): Promise<Order> {
    const { amount, ids, support, method } = state.get();
    if (!support) return { amount, ids, support, method };
    if (!taken.some(({ line }) => line.Amount === support)) run.attribution.trackEvent('appSupport');
    run.dispatch(cartPropChanged('loadingSupport', true));
    const line = supportLine(support, SUPPORT_MOTIVATOR);
    const added = await run.dispatch(insertLines([line], { taken })).catch(() => noCharge);
    run.dispatch(cartPropChanged('loadingSupport', false));
    if (added.ids) return { amount: roundMoney(amount + added.amount), ids: ids + added.ids, support, method };
    state.set({ support: 0 });
    run.showToast({ type: 'info', title: appStrings.checkout.withoutSupport });
    return { amount, ids, support: 0, method };
  }

  /** Whether part of it comes back every week or month, which this method can't deduct. */
  function isRecurring() {
    const { ReccurentAmount, DailyPayement, WeeklyPayement, MonthlyPayement, EvryFridayPayement } = params;
    const recurring = [ReccurentAmount, DailyPayement, WeeklyPayement, MonthlyPayement, EvryFridayPayement];
    return recurring.some(Boolean) || state.get().isCardOnly === true;
  }

  async function goesOnWithout(): Promise<boolean> {
    const goesOn = await new Promise<boolean>(resolve => {
      answer = resolve;
      state.set({ sheet: 'recurring' });
    });
    state.set({ sheet: undefined });
    if (goesOn) await run.wait(SHEET_LEAVES);
    return goesOn;
  }

  async function payOrder(order: Order): Promise<Ending> {
    const id = order.method ?? methodIds.debitCard;
    const method = methodOf(id, run.device.os);
    const isCreditCard = id === methodIds.newCard || id === methodIds.savedCard;

    if (method.asksAboutRecurring && isRecurring() && !(await goesOnWithout())) return 'open';
    if (id === methodIds.cash && order.amount < method.minimum) {
      state.set({ sheet: 'cashMinimum' });
      return 'open';
    }
    if (!(isCreditCard && isInReview(run))) {
      run.sessionRecording.logEvent('Payment method', { method: method.reports.paysBy });
      if (isCreditCard) run.attribution.trackEvent('checkout');
    }
    if (order.amount < method.minimum) {
      showRefusal(run, appStrings.CartStrings.cardsPaymentsIsAvailableOnlyForDonationsHigherThan10QR);
      return 'open';
    }
    return flows[id](till, order);
  }

  async function payOnce(): Promise<Ending> {
    await addSpoken();
    if (!idsIn(state.get().ids).length) {
      if (!params.isFromSiriCommand) showRefusal(run, appStrings.CartStrings.errorOccured);
      return 'open';
    }
    return payOrder(await addSupport());
  }

  /** Looks into the basket: what is still there has not been paid. */
  async function check() {
    state.set({ phase: 'checking' });
    const left = await loadIds(run);
    if (!left) return state.set({ phase: 'unsure' });
    taken.splice(0, taken.length, ...taken.filter(({ reply }) => left.includes(idsOf(reply))));
    const isWhole = idsIn(state.get().ids).every(id => left.includes(id));
    state.set({ phase: isWhole ? 'open' : 'gone' });
    if (!isWhole) void run.dispatch(fetchCart());
  }

  async function pay() {
    if (state.get().phase !== 'open') return;
    state.set({ phase: 'paying' });
    let ending: Ending = 'checking';
    // A payment of an earlier visit may still run: this press then only waits for its end.
    await run.turns.alone('payment', async () => {
      ending = await payOnce().catch(() => 'checking' as const);
    });
    if (ending === 'checking') await check();
    else state.set({ phase: ending });
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    offered: () => offeredMethods(circumstances()),
    pay,
    check,

    /** Begins with the best guess of how the donor will pay. */
    start() {
      run.analytics.logEvent('begin_checkout', { value: state.get().amount, currency: 'QAR' });
      void suggestWallet();
      void loadDonor();
      void till.payer();
      void addSpoken();
    },

    /** The donor is back on this page, perhaps from a payment page elsewhere. */
    resume() {
      if (state.get().phase === 'unsure' && run.navigation.current() === CHECKOUT) void check();
    },

    leave: () => state.get().cardPage?.close(),

    toggleSupport(amount: number) {
      if (state.get().phase !== 'open') return;
      state.set({ support: state.get().support === amount ? 0 : amount });
      run.sessionRecording.logEvent('Improve our app', { Value: `${amount}QR` });
    },

    chooseMethod: () => state.set({ sheet: 'methods' }),
    pick(method: MethodId) {
      hasPicked = true;
      const { changedTo, paymentInfo } = methodOf(method, run.device.os).reports;
      if (paymentInfo) run.analytics.logEvent('add_payment_info', { payment_type: paymentInfo });
      run.sessionRecording.logEvent('Change Payment method', { CurrentMethod: changedTo });
      state.set({ method, sheet: undefined });
    },

    /** The answer to the question about recurring donations; closing any sheet is a no. */
    payAnyway: () => answer(true),
    closeSheet() {
      state.set({ sheet: undefined });
      answer(false);
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;

export const openCheckout = act((run, params: CheckoutParams, outside: Outside = { wallet, openLink }) =>
  createCheckout(run, params, outside),
);
