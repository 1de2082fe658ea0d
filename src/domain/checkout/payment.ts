import { appStrings } from '../../localization/strings';
import type { CardPaymentReply } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import type { Run } from '../../store/run';
import { actHere, type Visit } from '../../store/visit';
import { showRefusal } from '../common/toasts';
import { loadReceipt } from './receipt';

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

export interface Payment {
  method: string;
  amount: number;
  ids: string;
  /** Part of it for the app itself. */
  support: number;
}

export function reportOutcome(
  { sessionRecording }: Pick<Run, 'sessionRecording'>,
  isPaid: boolean,
  { method, amount, ids, support }: Payment,
): void {
  const payment = { method, amount, DonationIds: ids };
  if (isPaid) sessionRecording.logEvent('purchase completed', { ...payment, ImproveOurAppAmount: `${support}QR` });
  else sessionRecording.logEvent('purchase failed', payment);
}

/** The receipt takes the place of the checkout that paid. A donor who has gone on meanwhile hears of it. */
export function openReceipt(
  { dispatch, isHere, navigation, showToast }: Visit,
  ReceiptId: Id = '',
  more: object = {},
): void {
  const params = { item: { ReceiptId }, isPaidHere: true };
  const receipt = ['DonationInvoice', { ...params, ...more }] as const;
  if (isHere()) {
    navigation.replace(...receipt);
    return;
  }
  const { announcement: title } = appStrings.addToBasket;
  const { arrived: message } = appStrings.checkout;
  showToast({ type: 'success', title, message, onPress: () => navigation.navigate(...receipt) });
  // The purchase is reported with the first look at its receipt, which this donor may never take.
  void dispatch(loadReceipt(params));
}

/** A payment that was refused has a page of its own, over the checkout that asked. */
export function showPaymentFailure(run: Visit, message: string, open: () => void): void {
  if (run.isHere()) open();
  else showRefusal(run, message, appStrings.CartStrings.failedDonation);
}

/** Pays with the saved card. Without an answer nobody knows whether it was charged: the checkout says so. */
export const PaymentByCreditCard = actHere(
  async (run, { token, amount, ids, supportAmount = 0, onStep, send = run.api.PayByCreditCard }: CardPayment) => {
    const { dispatch, wait } = run;
    dispatch({ type: 'PAYMENT_CREDIT_CARD_STARTED' });
    const reply = await send(token);
    const isPaid = isPaidBy(reply);

    if (isPaid) dispatch({ type: 'PAYMENT_CREDIT_CARD_SUCCESS', data: reply });
    if (reply) reportOutcome(run, isPaid, { method: 'Credit Card', amount, ids: String(ids), support: supportAmount });
    onStep(isPaid ? 1 : 2);
    await wait(OUTCOME_TIME);

    if (isPaid) {
      openReceipt(run, reply?.transId, { fromCredit: true, amount: reply?.donationAmount });
    } else if (reply) {
      const errorMsg = reply.message || appStrings.CartStrings.errorOccured;
      showPaymentFailure(run, errorMsg, () =>
        run.navigation.navigate('DonationsFailed', { item: { checkoutId: '' }, errorMsg }),
      );
    }
    dispatch({ type: isPaid ? 'PAYMENT_CREDIT_CARD_DONE' : 'PAYMENT_CREDIT_CARD_FAILED' });
    onStep(3);
  },
);
