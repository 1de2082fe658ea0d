import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { forgetLink } from '../../platform/incomingLinks';
import type { WalletPayment } from '../../platform/wallet';
import type { WalletPaymentRequest } from '../../services/records/payment';
import { settings } from '../../settings';
import type { Run } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import type { Refusal, SentOrder } from '../../store/slices/cart';
import { showRefusal } from '../common/toasts';
import { callOff, refuse, sendOff } from '../giving/sentOrders';
import { type MethodId, methodIds } from './methods';
import { inTime } from './patience';
import { askPayer } from './payer';
import {
  isPaidBy,
  OUTCOME_TIME,
  openReceipt,
  type Payment,
  PaymentByCreditCard,
  reportOutcome,
  showPaymentFailure,
} from './payment';
import { type CardPageResult, cardPageAddress, cardPageResult, debitPageAddress, pageLanguage } from './paymentPages';
import { signOrder } from './savedCardOrder';
import { isInReview, type Order, type Phase, pickTotals, type Till } from './till';

/** Tells how the checkout stands after an attempt to pay. */
type Flow = (till: Till, order: Order) => Promise<Phase>;

const PAGE_CLOSES_AFTER = 1000;

interface Answer extends Refusal {
  isPaid: boolean;
}

/** An answer without a yes, a no or a word is none: nobody knows what became of the order. */
const isEmpty = (flag: unknown, message: string | undefined) => flag === undefined && !message;

/** Whether it is certain that nothing was charged. */
const isRefused = (phase: Phase) => phase === 'open' || phase === 'changed';

/**
 * What an answer means; none at all means nothing. A refusal counts only while the basket holds what it refuses: some
 * networks repeat a request whose answer was lost, and the second answer refuses what the first has paid.
 */
async function judge({ run, findOut }: Till, sent: SentOrder | undefined, answer?: Answer): Promise<Phase> {
  if (!answer) return 'unsure';
  if (answer.isPaid) return 'paid';
  if (sent) await refuse(run, sent, answer);
  const phase = await findOut();
  return isRefused(phase) ? phase : 'unsure';
}

/** An answer that comes after the donor has stopped waiting still ends the doubt. */
async function hearLate({ run, check }: Till, sent: SentOrder, payment: Payment, answer: Answer): Promise<void> {
  if (answer.isPaid) {
    reportOutcome(run, true, payment);
    openReceipt(run, answer.checkoutId);
  } else {
    await refuse(run, sent, answer);
  }
  await check();
}

/** Sends an order to the bank. */
async function charge<Reply extends Answer>(till: Till, payment: Payment, ask: () => Promise<Reply | undefined>) {
  const sent = await sendOff(till.run, payment.ids, 'bank');
  const answer = await inTime(till.run, ask(), late => hearLate(till, sent, payment, late));
  return { answer, phase: await judge(till, sent, answer) };
}

const unsent: { answer?: Answer; phase: Phase } = { phase: 'open' };

/** Nothing was sent, for want of an answer. When the donor has been signed out, that is told instead. */
export async function stop({ run, findOut }: Till): Promise<Phase> {
  const phase = await findOut();
  if (phase === 'open') showRefusal(run, appStrings.CartStrings.errorOccured);
  return phase;
}

/** A way to pay on a page that must know who pays. Nothing opens for a donor who has left meanwhile. */
const inNameOfPayer =
  (open: (till: Till, order: Order, payer: string) => Promise<Phase>): Flow =>
  async (till, order) => {
    const payer = await askPayer(till.run);
    if (!till.run.isHere()) return 'open';
    return payer ? open(till, order, payer) : stop(till);
  };

interface CardPageEnding {
  /** Absent when the donor has left the form as it was. */
  sent?: SentOrder;
  result?: CardPageResult;
}

function showCardPage({ run, state }: Till, { ids }: Order, address: string): Promise<CardPageEnding> {
  const id = Math.random();
  let sent: Promise<SentOrder> | undefined;
  let isOpen = true;
  /** Whatever the bank still asks, the card can be charged as long again after the answer. */
  function submit() {
    if (isOpen) sent = sendOff(run, ids, 'bank', id);
  }
  // The page may tell its result more than once: a promise takes the first.
  return new Promise(resolve => {
    async function end(result?: CardPageResult) {
      isOpen = false;
      resolve({ sent: await sent, result });
    }
    state.set({
      cardPage: {
        address,
        submit,
        follow(place) {
          const result = cardPageResult(place);
          if (result) void end(result);
        },
        close() {
          if (sent) submit();
          state.set({ cardPage: undefined });
          void end();
        },
      },
    });
  });
}

const payByNewCard = inNameOfPayer(async (till, order, payer) => {
  const { run, state } = till;
  const isOutside = isInReview(run);
  const address = cardPageAddress(settings.cardPaymentUrl, pageLanguage(run.api), {
    amount: order.amount,
    ids: order.ids,
    payer,
    isRecurrent: isOutside ? undefined : state.get().isCardOnly,
  });
  if (isOutside) return payOutside(till, order, address);

  const { sent, result } = await showCardPage(till, order, address);
  // A form that was left as it was has charged nothing.
  const phase = await judge(till, sent, result ?? (sent ? undefined : { isPaid: false }));
  if (result) forgetLink();
  if (result && (result.isPaid || isRefused(phase))) {
    const { isPaid, checkoutId } = result;
    reportOutcome(run, isPaid, { ...order, method: 'Credit Card' });
    if (isPaid) openReceipt(run, checkoutId);
    else run.navigation.navigate('DonationsFailed', { item: { checkoutId } });
    await run.wait(PAGE_CLOSES_AFTER);
  }
  state.set({ cardPage: undefined });
  return phase;
});

async function payOutside({ run, openOutside }: Till, { ids }: Order, address: string): Promise<Phase> {
  const sent = await sendOff(run, ids, 'page');
  try {
    await openOutside(address);
    return 'unsure';
  } catch {
    await callOff(run, [sent]);
    showRefusal(run, appStrings.CartStrings.errorOccured);
    return 'open';
  }
}

function signedOrder(run: Run, { amount, ids }: Order): string {
  const order = { donorId: donorIdOf(run.getState()) ?? 0, country: device.region, amount, ids };
  try {
    return signOrder(order, run.api.baseURL, settings.savedCardSecret ?? '', run.api.now());
  } catch {
    return '';
  }
}

async function chargeSavedCard({ api }: Run, token: string) {
  // An order that could not be signed is a refused one: it never went out.
  const reply = token ? await api.PayByCreditCard(token) : { success: false };
  if (!reply || isEmpty(reply.success, reply.message)) return undefined;
  return { ...reply, isPaid: isPaidBy(reply), checkoutId: reply.transId };
}

/** The card was replaced or removed from elsewhere: the donor looks before anything is charged. */
function showOtherCard({ run, state }: Till, digits: string | undefined): void {
  const { cardChanged: title, cardChangedText: message } = appStrings.checkout;
  state.set({ savedCard: digits || undefined, method: digits ? methodIds.savedCard : methodIds.newCard });
  run.showToast({ type: 'info', title, message });
}

const payBySavedCard: Flow = async (till, order) => {
  const { run, state } = till;
  const { savedCard } = state.get();
  if (!savedCard) {
    showRefusal(run, appStrings.CartStrings.fillCreditCardDetails);
    return 'open';
  }
  state.set({ sheet: 'progress', progress: 'paying' });
  const card = await inTime(run, run.api.GetDonorFourDigitCredit());
  const isAsShown = card?.fourDigitCredit === savedCard;
  if (!isAsShown || !run.isHere()) {
    state.set({ sheet: undefined });
    if (!card) return stop(till);
    if (!isAsShown) showOtherCard(till, card.fourDigitCredit);
    return 'open';
  }

  let phase: Phase = 'unsure';
  async function send(token: string) {
    const outcome = await charge(till, { ...order, method: 'Credit Card' }, () => chargeSavedCard(run, token));
    phase = outcome.phase;
    return phase === 'paid' || isRefused(phase) ? outcome.answer : undefined;
  }
  await run.dispatch(
    PaymentByCreditCard({
      token: signedOrder(run, order),
      amount: order.amount,
      ids: order.ids,
      supportAmount: order.support,
      onStep(step) {
        if (step === 3) state.set({ sheet: undefined });
        else state.set({ progress: step === 1 ? 'paid' : isRefused(phase) ? 'refused' : 'unknown' });
      },
      send,
    }),
  );
  return phase;
};

const payByDebitCard = inNameOfPayer(async (till, order, payer) => {
  const { run } = till;
  const { ids, method } = order;
  const donorId = donorIdOf(run.getState()) ?? settings.guestDonorId;
  return payOutside(
    till,
    order,
    debitPageAddress(settings.debitPaymentUrl, pageLanguage(run.api), { ids, donorId, payer, type: method ?? -1 }),
  );
});

const payByCollector: Flow = async ({ run, totals }, { amount }) => {
  run.navigation.navigate('OrderHomeCollector', { amount, ...pickTotals(totals), withDetails: true });
  return 'open';
};

type WalletFields = Pick<WalletPaymentRequest, 'DonorId' | 'DonationIds' | 'DonationAmount'>;

/** The two wallets: how the service takes their payments, and how the donor hears of the outcome. */
const wallets = {
  ios: {
    name: 'applePay',
    reported: 'Apple pay',
    missing: 'cantMakeApplePayment',
    /** Apple's own sheet shows the outcome. */
    outcomeTime: 0,
    hasToast: true,
    request: (fields: WalletFields, token: string): WalletPaymentRequest => ({
      ...fields,
      ApplePaytoken: token,
      GooglePayToken: '',
      PaymentTypeId: 10,
    }),
  },
  android: {
    name: 'googlePay',
    reported: 'Google pay',
    missing: 'cantMakeGooglePayment',
    outcomeTime: OUTCOME_TIME,
    hasToast: false,
    request: (fields: WalletFields, token: string): WalletPaymentRequest => ({
      ...fields,
      ApplePayToken: '',
      GooglePayToken: token,
      PaymentTypeId: 11,
    }),
  },
} as const;

/** The wallet's own sheet; nothing when the donor closes it, or has left before the phone could open it. */
async function openWallet({ run, wallet }: Till, amount: number, miss: () => void): Promise<WalletPayment | undefined> {
  try {
    const canPay = await wallet.canPay();
    if (!run.isHere()) return undefined;
    if (canPay) return await wallet.pay(amount);
    miss();
  } catch {
    if (run.isHere()) showRefusal(run, appStrings.CartStrings.errorOccured);
  }
}

const payByWallet: Flow = async (till, order) => {
  const { run } = till;
  const { CartStrings, addToBasket } = appStrings;
  const kind = wallets[run.device.os];
  const fail = (errorMessage: string) =>
    showPaymentFailure(run, errorMessage, () =>
      run.navigation.navigate('GoogleApplePayDonationsFailed', { errorMessage, paymentMethod: kind.name }),
    );

  const sheet = await openWallet(till, order.amount, () => fail(CartStrings[kind.missing]));
  if (!sheet) return 'open';

  const fields = {
    DonorId: donorIdOf(run.getState()) ?? 0,
    DonationIds: order.ids,
    DonationAmount: order.amount,
  };
  async function ask(token: string): Promise<Answer | undefined> {
    const { IsSuccess, Data, Message } = await run.api.initiateWalletPayment(kind.request(fields, token));
    const message = Data?.ErrorMessage || Message;
    if (isEmpty(IsSuccess, message)) return undefined;
    return { isPaid: Boolean(IsSuccess), checkoutId: Data?.CheckoutId, message };
  }
  const payment = { ...order, method: kind.reported };
  const { token } = sheet;
  // Without a token nothing goes out.
  const { answer, phase } = token ? await charge(till, payment, () => ask(token)) : unsent;

  const isPaid = phase === 'paid';
  await sheet.complete(isPaid).catch(() => undefined);
  if (isPaid) await run.wait(kind.outcomeTime);
  if (isPaid || isRefused(phase)) reportOutcome(run, isPaid, payment);
  if (isPaid) {
    openReceipt(run, answer?.checkoutId);
  } else if (isRefused(phase)) {
    const message = answer?.message || CartStrings.failedDonation;
    if (kind.hasToast) showRefusal(run, message, addToBasket.sorry);
    fail(message);
  }
  return phase;
};

export const flows: Record<MethodId, Flow> = {
  [methodIds.newCard]: payByNewCard,
  [methodIds.savedCard]: payBySavedCard,
  [methodIds.debitCard]: payByDebitCard,
  [methodIds.cash]: payByCollector,
  [methodIds.wallet]: payByWallet,
};
