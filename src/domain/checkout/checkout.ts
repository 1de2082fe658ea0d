import { appStrings } from '../../localization/strings';
import { openOutside } from '../../platform/links';
import { wallet } from '../../platform/wallet';
import { observable } from '../../store/observable';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import type { Refusal, SentOrder } from '../../store/slices/cart';
import { onThisVisit } from '../../store/visit';
import { roundMoney } from '../../theme/format';
import { showRefusal } from '../common/toasts';
import { fetchCart, idOf } from '../giving/basket';
import { idsIn } from '../giving/giving';
import { createAttempt } from '../giving/press/attempt';
import { forgetPaid } from '../giving/press/waiting';
import { callOff, mayBeCharged, sentFor } from '../giving/sentOrders';
import { signInAgain } from '../session/ended';
import { mergeGuestBasket, unmergedGuest } from '../session/guest';
import { linesOf } from './basketLines';
import { leftOf, readBasket } from './basketNow';
import { loadFailureMessage } from './failure';
import { createMethodChoice } from './methodChoice';
import { askPayer } from './payer';
import { payOrder } from './payOrder';
import { addSpokenDonation, forgetSpoken } from './spokenDonation';
import { createSupport } from './support';
import type { CheckoutParams, CheckoutState, Phase, Standing, Till } from './till';

/*
 * From the basket to the receipt, by the files beside this one:
 *
 * - `basketLines` tells which lines count, `line` how one reads; `removal` takes them out.
 * - `till` names what all parts of a checkout share. `spokenDonation` and `support` add lines to what is paid.
 * - `methods` has the ways to pay, `methodChoice` the donor's own. Another way is a row there and one in `flows`.
 * - `payOrder` begins with the press, and asks what must be asked; then `flows` pays, each way as it needs to.
 * - `cardOnly` finds out whether something comes back every month.
 * - `payer`, `savedCardOrder` and `paymentPages` make what is signed and what opens for it.
 * - `patience` ends a wait; after it `basketNow` tells what is still to be paid.
 * - `payment` reports the outcome and opens its page, which reads `receipt` or `failure`.
 * - `collectors` come to the donor's door, for cash and for goods.
 */

export const sumToPay = ({ amount, support }: Pick<CheckoutState, 'amount' | 'support'>) =>
  roundMoney(amount + support);

const textOf = (ids: CheckoutParams['ids']) => (Array.isArray(ids) ? ids.join(',') : String(ids || ''));

type Outside = Pick<Till, 'wallet' | 'openOutside'>;

/** What stands until the basket tells otherwise. */
const settled: { [Known in Phase]?: Standing } = { paid: 'gone', gone: 'gone', changed: 'changed' };

/**
 * One visit of the checkout: what is paid, how, and what became of it. One payment runs at a time. After one whose
 * outcome nobody knows, the donor can pay again when it is certain that it won't be charged any more; nothing here ever
 * repeats a payment.
 */
function createCheckout(run: Run, params: CheckoutParams, outside: Outside) {
  const state = observable<CheckoutState>({
    phase: 'open',
    amount: roundMoney(params.amount || 0),
    ids: textOf(params.ids),
    support: 0,
    isCardOnly: null,
    progress: 'paying',
  });

  const till: Till = {
    run: onThisVisit(run),
    ...outside,
    state,
    totals: params,
    findOut: async () => (await findOut()).phase,
    check,
  };
  const methods = createMethodChoice(till);
  const support = createSupport(till);

  const spoken = createAttempt();
  /** What the voice assistant was asked for comes with the press alone: anybody can make a link that asks for it. */
  async function addSpoken() {
    if (!params.isFromSiriCommand) return;
    const category = Number(params.donationCategroyIdFrmSiri);
    state.set({ ids: await run.dispatch(addSpokenDonation(category, state.get().amount, spoken)) });
  }

  async function payOnce(): Promise<Phase> {
    const visit = onThisVisit(run);
    await addSpoken();
    // Lines that a guest chose can only be paid by the donor once they are in the donor's basket.
    await mergeGuestBasket(run);
    if ((await sentFor(run, state.get().ids)).length > 0 && (await findOut()).phase !== 'open') return 'unsure';
    if (!idsIn(state.get().ids).length) {
      if (!params.isFromSiriCommand) showRefusal(run, appStrings.CartStrings.errorOccured);
      return 'open';
    }
    const order = await support.order();
    // Whoever has left before anything was sent has changed their mind.
    return visit.isHere() ? payOrder({ ...till, run: visit }, order) : 'open';
  }

  /** What became of the orders that have gone out: what is still in the basket has not been paid, but may be soon. */
  async function findOut(): Promise<{ phase: Standing; refusal?: Refusal }> {
    // A refusal that comes during the look waits for the next one: this basket may be older.
    const sent = await sentFor(run, state.get().ids);
    const basket = await readBasket(run);
    if (!basket) return { phase: settled[state.get().phase] ?? (sent.length > 0 ? 'unsure' : 'open') };
    if (basket === 'signedOut') return { phase: basket };

    support.keepOnly(basket.map(idOf));
    const left = leftOf(state.get(), basket);
    // Where the guest's lines have not reached the donor's basket, it can't tell whether they were paid: the bank alone can.
    const isElsewhere = left === 'none' && Boolean(await unmergedGuest(run));
    const isThere = ({ ids }: SentOrder) => isElsewhere || linesOf(basket, idsIn(ids)).length > 0;
    const ended = sent.filter(order => (isElsewhere ? order.refusal : !mayBeCharged(run, order)));
    // All other orders are kept in mind: while a guest signs in, the lines may be on their way between two baskets.
    const waiting = sent.filter(order => isThere(order) && !ended.includes(order));
    await callOff(run, ended);
    if ((isElsewhere || left !== 'none') && waiting.length > 0)
      return { phase: waiting.every(({ by }) => by === 'page') ? 'outside' : 'unsure' };
    if (isElsewhere || left === 'all') return { phase: 'open', refusal: ended.find(({ refusal }) => refusal)?.refusal };
    void run.dispatch(fetchCart());
    return { phase: left === 'some' ? 'changed' : 'gone' };
  }

  /** Finds out what became of the orders, and tells a refusal that waited; whoever was signed out has heard why. */
  async function settle(): Promise<Standing> {
    const wasSignedOut = state.get().phase === 'signedOut';
    const { phase, refusal } = await findOut();
    if (refusal && !wasSignedOut) {
      const message = refusal.message || (await run.dispatch(loadFailureMessage(refusal.checkoutId ?? '')));
      showRefusal(run, message, appStrings.CartStrings.failedDonation);
    }
    return phase;
  }

  function stand(phase: Phase) {
    if (phase === 'paid' || phase === 'gone') {
      void forgetPaid(run, state.get().ids);
      void run.dispatch(forgetSpoken(state.get().ids));
    }
    state.set({ phase, isLooking: false });
  }

  /** Looks again whether there is something to pay. */
  async function check() {
    const { phase, isLooking } = state.get();
    const isStillOut = phase === 'signedOut' && !isSignedIn(run.getState());
    if (isLooking || isStillOut || phase === 'open' || phase === 'paying') return;
    state.set({ isLooking: true });
    stand(await settle());
    // The service didn't tell of the saved card while the donor was signed out.
    if (phase === 'signedOut' && state.get().isCardMissing) methods.suggestAgain();
  }

  async function pay() {
    if (state.get().phase !== 'open') return;
    const isHere = run.navigation.visit();
    state.set({ phase: 'paying' });
    let phase: Phase = 'unsure';
    // A payment of an earlier visit may still run: this press then only waits for its end.
    await run.turns.alone('payment', async () => {
      phase = await payOnce().catch(() => 'unsure' as const);
    });
    if (phase !== 'unsure') return stand(phase);
    const standing = await settle();
    stand(standing);
    if (standing === 'open' || isHere()) return;
    const { checkout } = appStrings;
    run.showToast({ type: 'info', title: checkout[standing], message: checkout[`${standing}Text`] });
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    pay,
    check,

    start() {
      run.analytics.logEvent('begin_checkout', { value: state.get().amount, currency: 'QAR' });
      void methods.suggest();
      void askPayer(run);
      void sentFor(run, state.get().ids).then(sent => {
        if (sent.length === 0 || state.get().phase !== 'open') return;
        state.set({ phase: 'unsure' });
        void check();
      });
    },
    /** Only the donor knows what has happened on a page outside the app. */
    async notPaid() {
      const sent = await sentFor(run, state.get().ids);
      await callOff(
        run,
        sent.filter(({ by }) => by === 'page'),
      );
      await check();
    },
    signIn: () => run.dispatch(signInAgain()),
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
    suggestAgain: methods.suggestAgain,

    payAnyway: () => state.get().decide?.(true),
    /** Closing the question about recurring donations is a no. */
    closeSheet() {
      state.get().decide?.(false);
      state.set({ sheet: undefined });
    },
  };
}

export type CheckoutVisit = ReturnType<typeof createCheckout>;

export const openCheckout = act((run, params: CheckoutParams, outside: Outside = { wallet, openOutside }) =>
  createCheckout(run, params, outside),
);
