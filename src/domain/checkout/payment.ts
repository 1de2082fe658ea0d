import { appStrings } from '../../localization/strings';
import type { CardPaymentReply, InvoiceLine } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import { request } from '../../store/request';
import { act, type Run } from '../../store/run';
import { roundMoney } from '../../theme/format';
import { CHECKOUT } from '../giving/giving';

/** 1 paid, 2 refused or lost, 3 the next page is open. */
type CardPaymentStep = 1 | 2 | 3;

interface CardPayment {
  /** The signed order; the service charges what it says. */
  token: string;
  amount: number;
  ids: Id;
  /** Added at the checkout for the app itself. */
  supportAmount?: number;
  onStep(step: CardPaymentStep): void;
  /** Sends the order in another way than straight to the service. */
  send?(token: string): Promise<CardPaymentReply | undefined>;
}

/** The donor sees the outcome this long before the next page opens. */
export const OUTCOME_TIME = 2000;

export const isPaidBy = (reply: CardPaymentReply | undefined): boolean => String(reply?.success) === 'true';

interface Payment {
  method: string;
  amount: number;
  ids: Id;
  /** Part of it for the app itself. */
  support: number;
}

export function reportOutcome(
  { sessionRecording }: Pick<Run, 'sessionRecording'>,
  isPaid: boolean,
  { method, amount, ids, support }: Payment,
): void {
  const payment = { method, amount, DonationIds: String(ids) };
  if (isPaid) sessionRecording.logEvent('purchase completed', { ...payment, ImproveOurAppAmount: `${support}QR` });
  else sessionRecording.logEvent('purchase failed', payment);
}

interface ReceiptOptions {
  /** A page that spoke of a failure too early. */
  failurePage?: string;
  params?: object;
}

/** Leaves no paid checkout behind, and takes no other page away. */
export function openReceipt(
  { navigation }: Pick<Run, 'navigation'>,
  ReceiptId: Id | undefined,
  { failurePage = CHECKOUT, params }: ReceiptOptions = {},
): void {
  const open = [CHECKOUT, failurePage].includes(navigation.current() ?? '') ? 'replace' : 'navigate';
  navigation[open]('DonationInvoice', { item: { ReceiptId }, ...params });
}

/** Pays with the saved card. Without an answer nobody knows whether it was charged: the next page says so. */
export const PaymentByCreditCard = act(
  async (run, { token, amount, ids, supportAmount = 0, onStep, send = run.api.PayByCreditCard }: CardPayment) => {
    const { dispatch, navigation, wait } = run;
    dispatch({ type: 'PAYMENT_CREDIT_CARD_STARTED' });
    const reply = await send(token);
    const isPaid = isPaidBy(reply);

    if (isPaid) dispatch({ type: 'PAYMENT_CREDIT_CARD_SUCCESS', data: reply });
    reportOutcome(run, isPaid, { method: 'Credit Card', amount, ids, support: supportAmount });
    onStep(isPaid ? 1 : 2);
    await wait(OUTCOME_TIME);

    if (isPaid) {
      openReceipt(run, reply?.transId, { params: { fromCredit: true, amount: reply?.donationAmount } });
    } else {
      const errorMsg = reply?.message || appStrings.CartStrings.errorOccured;
      navigation.navigate('DonationsFailed', { item: { checkoutId: '' }, errorMsg, isUnknown: !reply });
    }
    dispatch({ type: isPaid ? 'PAYMENT_CREDIT_CARD_DONE' : 'PAYMENT_CREDIT_CARD_FAILED' });
    onStep(3);
  },
);

export const totalOfReceipt = (lines: readonly InvoiceLine[]): number =>
  roundMoney(lines.reduce((sum, { TotalAmount }) => sum + Number(TotalAmount || 0), 0));

/** The lines of a receipt, which also tell attribution what the donation was worth. */
export const GetDonationInvoice = request(
  'GET_DONATION_INVOICE',
  ({ api }) => api.getDonationInvoice,
  ({ Data }) => ({ donationInvoice: Data }),
  {
    accepts: reply => reply.Success,
    after: ({ attribution }, { Data }) => attribution.trackEvent('purchase', { revenue: totalOfReceipt(Data) }),
  },
);
