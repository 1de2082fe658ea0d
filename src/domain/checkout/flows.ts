import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { CardPaymentReply, WalletPaymentRequest } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import { settings } from '../../settings';
import type { Run } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import { pickTotals } from '../account/signIn';
import { showRefusal } from '../common/toasts';
import { type MethodId, methodIds } from './methods';
import { inTime } from './patience';
import { isPaidBy, OUTCOME_TIME, openReceipt, PaymentByCreditCard, reportOutcome, showPaymentFailure } from './payment';
import { type CardPageResult, cardPageAddress, cardPageResult, debitPageAddress, pageLanguage } from './paymentPages';
import { signOrder } from './savedCardOrder';
import { isInReview, type Order, type Phase, type Till } from './till';
import { BANK_TIME, callOff, PAGE_TIME, sendOff } from './underWay';

/** How the checkout stands after an attempt to pay: 'open' when nothing was charged, and the donor may try again. */
export type Ending = Extract<Phase, 'open' | 'changed' | 'unsure' | 'paid'>;
type Flow = (till: Till, order: Order) => Promise<Ending>;

const PAGE_CLOSES_AFTER = 1000;

/**
 * What an answer means; none at all means nothing. A refusal counts only while the basket holds what it refuses: some
 * networks repeat a request whose answer was lost, and the second answer refuses what the first has paid.
 */
async function judge({ run, look }: Till, { ids }: Order, isPaid: boolean | undefined): Promise<Ending> {
  if (isPaid) return 'paid';
  const left = isPaid === false ? await look() : undefined;
  if (!left || left === 'none') return 'unsure';
  await callOff(run, ids);
  return left === 'all' ? 'open' : 'changed';
}

/** An answer that comes after the donor has stopped waiting still ends the doubt. */
async function hearLate(till: Till, order: Order, isPaid: boolean, checkoutId?: Id, message?: string): Promise<void> {
  if (isPaid) openReceipt(till.run, checkoutId);
  else if ((await judge(till, order, false)) !== 'unsure')
    showRefusal(till.run, message, appStrings.CartStrings.failedDonation);
}

async function payerOrToast({ run, payer }: Till): Promise<string | undefined> {
  const id = await inTime(run, payer());
  if (!id) showRefusal(run, appStrings.CartStrings.errorOccured);
  return id;
}

interface CardPageEnding {
  /** The donor has left the form as it was. */
  isUntouched: boolean;
  result?: CardPageResult;
}

function showCardPage({ run, state }: Till, { ids }: Order, address: string): Promise<CardPageEnding> {
  const form = { isUntouched: true, isOpen: true };
  // The page may tell its result more than once: a promise takes the first.
  return new Promise(resolve => {
    function end(result?: CardPageResult) {
      form.isOpen = false;
      resolve({ isUntouched: form.isUntouched, result });
    }
    state.set({
      cardPage: {
        address,
        submit() {
          if (!form.isOpen) return;
          form.isUntouched = false;
          void sendOff(run, ids, BANK_TIME);
        },
        follow(place) {
          const result = cardPageResult(place);
          if (result) end(result);
        },
        close() {
          state.set({ cardPage: undefined });
          end();
        },
      },
    });
  });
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
  if (isOutside) return openOutside(till, order, address);

  const { isUntouched, result } = await showCardPage(till, order, address);
  const ending = await judge(till, order, result ? result.isPaid : isUntouched ? false : undefined);
  if (result && ending !== 'unsure') {
    const { isPaid, checkoutId } = result;
    reportOutcome(run, isPaid, { ...order, method: 'Credit Card' });
    if (isPaid) openReceipt(run, checkoutId);
    else run.navigation.navigate('DonationsFailed', { item: { checkoutId } });
    await run.wait(PAGE_CLOSES_AFTER);
  }
  state.set({ cardPage: undefined });
  return ending;
};

async function openOutside({ run, openLink }: Till, { ids }: Order, address: string): Promise<Ending> {
  await sendOff(run, ids, PAGE_TIME);
  try {
    await openLink(address);
    return 'unsure';
  } catch {
    await callOff(run, ids);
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

const payBySavedCard: Flow = async (till, order) => {
  const { run, state } = till;
  if (!state.get().savedCard) {
    showRefusal(run, appStrings.CartStrings.fillCreditCardDetails);
    return 'open';
  }
  state.set({ sheet: 'progress', progress: 'paying' });
  let ending: Ending = 'unsure';

  async function send(token: string) {
    // An order that could not be signed is a refused one: it never went out.
    const said = token ? await inTime(run, run.api.PayByCreditCard(token), late) : { success: false };
    ending = await judge(till, order, said && isPaidBy(said));
    return ending === 'unsure' ? undefined : said;
  }
  await sendOff(run, order.ids, BANK_TIME);
  const payment = run.dispatch(
    PaymentByCreditCard({
      token: signedOrder(run, order),
      amount: order.amount,
      ids: order.ids,
      supportAmount: order.support,
      onStep(step) {
        if (step === 3) state.set({ sheet: undefined });
        else state.set({ progress: step === 1 ? 'paid' : ending === 'unsure' ? 'unknown' : 'refused' });
      },
      send,
    }),
  );

  async function late(answer: CardPaymentReply) {
    await payment;
    await hearLate(till, order, isPaidBy(answer), answer.transId, answer.message);
  }

  await payment;
  return ending;
};

const payByDebitCard: Flow = async (till, order) => {
  const { run } = till;
  const { ids, method } = order;
  const payer = await payerOrToast(till);
  if (!payer) return 'open';
  const donorId = donorIdOf(run.getState()) ?? settings.guestDonorId;
  return openOutside(
    till,
    order,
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
  const fail = (errorMessage: string) =>
    showPaymentFailure(run, errorMessage, () =>
      run.navigation.navigate('GoogleApplePayDonationsFailed', { errorMessage, paymentMethod: kind.name }),
    );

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
  const messageOf = ({ Data, Message }: Reply) => Data?.ErrorMessage || Message;
  const late = (reply: Reply) => hearLate(till, order, reply.IsSuccess, reply.Data?.CheckoutId, messageOf(reply));
  await sendOff(run, order.ids, BANK_TIME);
  const reply = sheet.token
    ? await inTime(run, run.api.initiateWalletPayment(kind.request(fields, sheet.token)), late)
    : refused;
  const ending = await judge(till, order, reply && Boolean(reply.IsSuccess));

  const isPaid = ending === 'paid';
  await sheet.complete(isPaid).catch(() => undefined);
  if (isPaid) await run.wait(kind.outcomeTime);
  reportOutcome(run, isPaid, { ...order, method: kind.reported });
  if (isPaid) {
    openReceipt(run, reply?.Data?.CheckoutId);
  } else if (reply && ending !== 'unsure') {
    const message = messageOf(reply) || CartStrings.failedDonation;
    if (kind.hasToast) showRefusal(run, message, addToBasket.sorry);
    fail(message);
  }
  return ending;
};

export const flows: Record<MethodId, Flow> = {
  [methodIds.newCard]: payByNewCard,
  [methodIds.savedCard]: payBySavedCard,
  [methodIds.debitCard]: payByDebitCard,
  [methodIds.cash]: payByCollector,
  [methodIds.wallet]: payByWallet,
};
