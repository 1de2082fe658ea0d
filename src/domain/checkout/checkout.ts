import { appStrings } from '../../localization/strings';
import { openLink } from '../../platform/links';
import { wallet } from '../../platform/wallet';
import { observable } from '../../store/observable';
import { act, type Run } from '../../store/run';
import { onThisVisit } from '../../store/visit';
import { roundMoney } from '../../theme/format';
import { showRefusal } from '../common/toasts';
import { fetchCart } from '../giving/basket';
import { CHECKOUT, idsIn } from '../giving/giving';
import { createAttempt } from '../giving/press/attempt';
import { mergeGuestBasket } from '../session/guest';
import { leftOf, loadIds } from './basketNow';
import type { Ending } from './flows';
import { createMethodChoice } from './methodChoice';
import { payerOf } from './payer';
import { payOrder } from './payOrder';
import { remembered } from './remembered';
import { addSpokenDonation } from './spokenDonation';
import { createSupport } from './support';
import type { CheckoutParams, CheckoutState, Notice, Till } from './till';
import { callOff, isUnderWay, isUnsettled } from './underWay';

export const totalOf = ({ amount, support }: Pick<CheckoutState, 'amount' | 'support'>) => roundMoney(amount + support);

const textOf = (ids: CheckoutParams['ids']) => (Array.isArray(ids) ? ids.join(',') : String(ids || ''));

/** What the donor can do, by how much of the order is left in the basket. */
const phases = { all: 'open', some: 'changed', none: 'gone' } as const;

type Outside = Pick<Till, 'wallet' | 'openLink'>;

/**
 * One visit of the checkout: what is paid, how, and what became of it. One payment runs at a time. After one whose
 * outcome nobody knows, the donor can pay again when it is certain that it won't be charged any more; nothing here ever
 * repeats a payment.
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

  async function look() {
    const basket = await loadIds(run);
    if (basket) support.keepOnly(basket);
    return basket && leftOf(state.get().ids, basket);
  }
  const till: Till = { run: onThisVisit(run), ...outside, state, totals: params, payer: payerOf(run), look };
  const methods = createMethodChoice(till);
  const support = createSupport(till);

  const spoken = createAttempt();
  const spokenIds = remembered(() =>
    run.dispatch(addSpokenDonation(Number(params.donationCategroyIdFrmSiri), state.get().amount, spoken)),
  );
  /** What the voice assistant was asked for is not in the basket yet. */
  async function addSpoken() {
    if (params.isFromSiriCommand) state.set({ ids: await spokenIds() });
  }

  async function payOnce(): Promise<Ending> {
    const visit = onThisVisit(run);
    await addSpoken();
    // Lines that a guest chose can only be paid by the donor once they are in the donor's basket.
    await mergeGuestBasket(run);
    if (await isUnsettled(run, state.get().ids)) return 'unsure';
    if (!idsIn(state.get().ids).length) {
      if (!params.isFromSiriCommand) showRefusal(run, appStrings.CartStrings.errorOccured);
      return 'open';
    }
    const order = await support.order();
    // Whoever has left before anything was sent has changed their mind.
    return visit.isHere() ? payOrder({ ...till, run: visit }, order) : 'open';
  }

  /** What is still in the basket has not been paid, but may be on its way. Without a basket nobody knows. */
  async function findOut(): Promise<Notice | 'open'> {
    const left = await look();
    const { ids } = state.get();
    if (!left || (left === 'all' && (await isUnderWay(run, ids)))) return 'unsure';
    if (left === 'all') await callOff(run, ids);
    else void run.dispatch(fetchCart());
    return phases[left];
  }

  async function check() {
    if (state.get().isLooking) return;
    state.set({ phase: 'unsure', isLooking: true });
    state.set({ phase: await findOut(), isLooking: false });
  }

  async function pay() {
    if (state.get().phase !== 'open') return;
    const isHere = run.navigation.visit();
    state.set({ phase: 'paying' });
    let ending: Ending = 'unsure';
    // A payment of an earlier visit may still run: this press then only waits for its end.
    await run.turns.alone('payment', async () => {
      ending = await payOnce().catch(() => 'unsure' as const);
    });
    if (ending !== 'unsure') return state.set({ phase: ending });
    const phase = await findOut();
    state.set({ phase });
    if (phase === 'open' || isHere()) return;
    const { checkout } = appStrings;
    run.showToast({ type: 'info', title: checkout[phase], message: checkout[`${phase}Text`] });
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    pay,
    check,

    start() {
      run.analytics.logEvent('begin_checkout', { value: state.get().amount, currency: 'QAR' });
      methods.suggest();
      void till.payer();
      void addSpoken();
      void isUnsettled(run, state.get().ids).then(isIt => {
        if (isIt) void check();
      });
    },
    /** Looks again by itself while the donor is on this page, perhaps back from a payment page elsewhere. */
    resume() {
      if (['unsure', 'paid'].includes(state.get().phase) && run.navigation.current() === CHECKOUT) void check();
    },
    /** Nothing waits for a donor who has gone. */
    leave() {
      state.get().cardPage?.close();
      state.get().decide?.(false);
    },

    toggleSupport(amount: number) {
      if (state.get().phase === 'open') support.toggle(amount);
    },
    offeredMethods: methods.offered,
    chooseMethod: () => state.set({ sheet: 'methods' }),
    pick: methods.pick,

    payAnyway: () => state.get().decide?.(true),
    /** Closing the question about recurring donations is a no. */
    closeSheet() {
      state.get().decide?.(false);
      state.set({ sheet: undefined });
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;

export const openCheckout = act((run, params: CheckoutParams, outside: Outside = { wallet, openLink }) =>
  createCheckout(run, params, outside),
);
