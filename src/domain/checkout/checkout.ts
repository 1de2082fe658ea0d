import { appStrings } from '../../localization/strings';
import { openLink } from '../../platform/links';
import { wallet } from '../../platform/wallet';
import { observable } from '../../store/observable';
import { act, type Run } from '../../store/run';
import { roundMoney } from '../../theme/format';
import { showRefusal } from '../common/toasts';
import { fetchCart } from '../giving/basket';
import { CHECKOUT } from '../giving/giving';
import { mergeGuestBasket } from '../session/guest';
import { idsIn, leftOf, loadIds } from './basketNow';
import type { Ending } from './flows';
import { createMethodChoice } from './methodChoice';
import { payerOf } from './payer';
import { payOrder } from './payOrder';
import { remembered } from './remembered';
import { addSpokenDonation } from './spokenDonation';
import { createSupport } from './support';
import type { CheckoutParams, CheckoutState, Till } from './till';

export const totalOf = ({ amount, support }: Pick<CheckoutState, 'amount' | 'support'>) => roundMoney(amount + support);

const textOf = (ids: CheckoutParams['ids']) => (Array.isArray(ids) ? ids.join(',') : String(ids || ''));

/** What the donor can do, by how much of the order is left in the basket. */
const phases = { all: 'open', some: 'changed', none: 'gone' } as const;

type Outside = Pick<Till, 'wallet' | 'openLink'>;

/**
 * One visit of the checkout: what is paid, how, and what became of it. One payment runs at a time. After one that
 * failed, the basket is loaded before the donor can pay again; nothing here ever repeats a payment.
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
  const methods = createMethodChoice(till);
  const support = createSupport(till);

  const spokenIds = remembered(() =>
    run.dispatch(addSpokenDonation(Number(params.donationCategroyIdFrmSiri), state.get().amount)),
  );
  /** What the voice assistant was asked for is not in the basket yet. */
  async function addSpoken() {
    if (params.isFromSiriCommand) state.set({ ids: await spokenIds() });
  }

  async function payOnce(): Promise<Ending> {
    await addSpoken();
    // Lines that a guest chose can only be paid by the donor once they are in the donor's basket.
    await mergeGuestBasket(run);
    if (idsIn(state.get().ids).length) return payOrder(till, await support.order());
    if (!params.isFromSiriCommand) showRefusal(run, appStrings.CartStrings.errorOccured);
    return 'open';
  }

  /** Looks into the basket: what is still there has not been paid. */
  async function check() {
    state.set({ phase: 'checking' });
    const left = await loadIds(run);
    if (!left) return state.set({ phase: 'unsure' });
    support.keepOnly(left);
    const phase = phases[leftOf(state.get().ids, left)];
    state.set({ phase });
    if (phase !== 'open') void run.dispatch(fetchCart());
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
    pay,
    check,

    start() {
      run.analytics.logEvent('begin_checkout', { value: state.get().amount, currency: 'QAR' });
      methods.suggest();
      void till.payer();
      void addSpoken();
    },
    /** The donor is back on this page, perhaps from a payment page elsewhere. */
    resume() {
      if (state.get().phase === 'unsure' && run.navigation.current() === CHECKOUT) void check();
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
