import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { CardPaymentReply, WalletPaymentRequest } from '../../services/records/payment';
import { settings } from '../../settings';
import type { Run } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import { pickTotals } from '../account/signIn';
import { showRefusal } from '../common/toasts';
import { leftOf, loadIds } from './basketNow';
import { type MethodId, methodIds } from './methods';
import { inTime } from './patience';
import { isPaidBy, OUTCOME_TIME, openReceipt, PaymentByCreditCard, reportOutcome } from './payment';
import { type CardPageResult, cardPageAddress, cardPageResult, debitPageAddress, pageLanguage } from './paymentPages';
import { signOrder } from './savedCardOrder';
import { isInReview, type Order, type Phase, type Till } from './till';

/** How the checkout stands after an attempt to pay: 'open' when nothing was sent, 'unsure' after any failure. */
export type Ending = Extract<Phase, 'open' | 'unsure' | 'checking' | 'paid'>;
type Flow = (till: Till, order: Order) => Promise<Ending>;

const PAGE_CLOSES_AFTER = 1000;

/**
 * The answer, unless it refuses what has left the basket. Some networks repeat a request whose answer was lost: the
 * second answer is a refusal, for a donation that the first has paid.
 */
async function unlessPaid<Reply>({ run, state }: Till, reply: Reply, isPaid: boolean): Promise<Reply | undefined> {
  const left = isPaid ? undefined : await loadIds(run);
  return left && leftOf(state.get().ids, left) === 'none' ? undefined : reply;
}

async function payerOrToast({ run, payer }: Till): Promise<string | undefined> {
  const id = await inTime(run, payer());
  if (!id) showRefusal(run, appStrings.CartStrings.errorOccured);
  return id;
}

function showCardPage({ state }: Till, address: string): Promise<CardPageResult | undefined> {
  // The page may tell its result more than once: a promise takes the first.
  return new Promise(end =>
    state.set({
      cardPage: {
        address,
        follow(place) {
          const result = cardPageResult(place);
          if (result) end(result);
        },
        close: () => end(undefined),
      },
    }),
  );
}

const payByNewCard: Flow = async (till, order) => {
  const { run, state } = till;
  const payer = await payerOrToast(till);
  if (!payer) return 'open';
  const isOutside = isInReview(run);
  const address = cardPageAddress(settings.cardPaymentUrl, pageLanguage(run.api), {
    amount: order.amount,
    ids: order.ids,
    payer,
    isRecurrent: isOutside ? undefined : state.get().isCardOnly,
  });
  if (isOutside) return openOutside(till, address);

  const result = await showCardPage(till, address);
  const close = () => state.set({ cardPage: undefined });
  if (!result) {
    close();
    return 'checking';
  }
  const { isPaid, checkoutId } = result;
  reportOutcome(run, isPaid, { ...order, method: 'Credit Card' });
  if (isPaid) openReceipt(run, checkoutId);
  else run.navigation.navigate('DonationsFailed', { item: { checkoutId } });
  await run.wait(PAGE_CLOSES_AFTER);
  close();
  return isPaid ? 'paid' : 'unsure';
};

async function openOutside({ run, openLink }: Till, address: string): Promise<Ending> {
  try {
    await openLink(address);
    return 'unsure';
  } catch {
    showRefusal(run, appStrings.CartStrings.errorOccured);
    return 'open';
  }
}

function signedOrder(run: Run, { amount, ids }: Order): string {
  const order = { donorId: donorIdOf(run.getState()) ?? 0, country: device.region, amount, ids };
  try {
    return signOrder(order, run.api.baseURL, settings.savedCardSecret ?? '');
  } catch {
    return '';
  }
}

const payBySavedCard: Flow = async (till, order) => {
  const { run, state } = till;
  if (!state.get().savedCard) {
    showRefusal(run, appStrings.CartStrings.fillCreditCardDetails);
    return 'open';
  }
  state.set({ sheet: 'progress', progress: 'paying' });
  let reply: CardPaymentReply | undefined;

  async function send(token: string) {
    // An order that could not be signed is a refused one: it never went out.
    const said = token ? await inTime(run, run.api.PayByCreditCard(token), openLate) : { success: false };
    reply = said && (await unlessPaid(till, said, isPaidBy(said)));
    return reply;
  }
  const payment = run.dispatch(
    PaymentByCreditCard({
      token: signedOrder(run, order),
      amount: order.amount,
      ids: order.ids,
      supportAmount: order.support,
      onStep(step) {
        if (step === 3) state.set({ sheet: undefined });
        else state.set({ progress: step === 1 ? 'paid' : reply ? 'refused' : 'unknown' });
      },
      send,
    }),
  );

  async function openLate(answer: CardPaymentReply) {
    await payment;
    if (isPaidBy(answer)) openReceipt(run, answer.transId, { failurePage: 'DonationsFailed' });
  }

  await payment;
  return isPaidBy(reply) ? 'paid' : 'unsure';
};

const payByDebitCard: Flow = async (till, { ids, method }) => {
  const { run } = till;
  const payer = await payerOrToast(till);
  if (!payer) return 'open';
  const donorId = donorIdOf(run.getState()) ?? settings.guestDonorId;
  return openOutside(
    till,
    debitPageAddress(settings.debitPaymentUrl, pageLanguage(run.api), { ids, donorId, payer, type: method ?? -1 }),
  );
};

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

const payByWallet: Flow = async (till, order) => {
  const { run, wallet } = till;
  const { CartStrings, addToBasket } = appStrings;
  const kind = wallets[run.device.os];
  const fail = (errorMessage: string, isUnknown = false) =>
    run.navigation.navigate('GoogleApplePayDonationsFailed', { errorMessage, paymentMethod: kind.name, isUnknown });

  const canPay = await wallet.canPay().catch(() => undefined);
  if (canPay === false) fail(CartStrings[kind.missing]);
  const sheet = canPay && (await wallet.pay(order.amount).catch(() => undefined));
  if (!sheet) return 'open';

  const fields = {
    DonorId: donorIdOf(run.getState()) ?? 0,
    DonationIds: order.ids,
    DonationAmount: order.amount,
  };
  type Reply = Awaited<ReturnType<typeof run.api.initiateWalletPayment>>;
  const refused: Reply = { IsSuccess: false, Data: null };
  const late = (reply: Reply) => {
    if (reply.IsSuccess) openReceipt(run, reply.Data?.CheckoutId, { failurePage: 'GoogleApplePayDonationsFailed' });
  };
  const said = sheet.token
    ? await inTime(run, run.api.initiateWalletPayment(kind.request(fields, sheet.token)), late)
    : refused;
  const reply = said && (await unlessPaid(till, said, said.IsSuccess));

  const isPaid = Boolean(reply?.IsSuccess);
  await sheet.complete(isPaid).catch(() => undefined);
  if (isPaid) {
    await run.wait(kind.outcomeTime);
    reportOutcome(run, true, { ...order, method: kind.reported });
    openReceipt(run, reply?.Data?.CheckoutId);
    return 'paid';
  }
  reportOutcome(run, false, { ...order, method: kind.reported });
  const message = reply?.Data?.ErrorMessage || CartStrings.failedDonation;
  if (reply && kind.hasToast) showRefusal(run, message, addToBasket.sorry);
  fail(reply ? message : CartStrings.errorOccured, !reply);
  return 'unsure';
};

export const flows: Record<MethodId, Flow> = {
  [methodIds.newCard]: payByNewCard,
  [methodIds.savedCard]: payBySavedCard,
  [methodIds.debitCard]: payByDebitCard,
  [methodIds.cash]: payByCollector,
  [methodIds.wallet]: payByWallet,
};
