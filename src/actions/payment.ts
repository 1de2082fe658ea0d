import { appStrings } from '../localization/strings';
import type { CardPaymentReply } from '../services/records/payment';
import type { Id } from '../services/records/replies';
import { request } from '../store/request';
import { act } from '../store/run';
import { roundMoney } from '../theme/format';
import { CHECKOUT } from './giving';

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
const OUTCOME_TIME = 2000;

/** Pays with the saved card. Without an answer nobody knows whether it was charged: the next page says so. */
export const PaymentByCreditCard = act(
  async (
    { api, dispatch, navigation, sessionRecording, wait },
    { token, amount, ids, supportAmount = 0, onStep, send = api.PayByCreditCard }: CardPayment,
  ) => {
    dispatch({ type: 'PAYMENT_CREDIT_CARD_STARTED' });
    const reply = await send(token);
    const isPaid = String(reply?.success) === 'true';
    const payment = { method: 'Credit Card', amount, DonationIds: String(ids) };

    if (isPaid) {
      dispatch({ type: 'PAYMENT_CREDIT_CARD_SUCCESS', data: reply });
      sessionRecording.logEvent('purchase completed', { ...payment, ImproveOurAppAmount: `${supportAmount}QR` });
    } else sessionRecording.logEvent('purchase failed', payment);
    onStep(isPaid ? 1 : 2);
    await wait(OUTCOME_TIME);

    if (isPaid) {
      const item = { ReceiptId: reply?.transId };
      const open = navigation.current() === CHECKOUT ? 'replace' : 'navigate';
      navigation[open]('DonationInvoice', { item, fromCredit: true, amount: reply?.donationAmount });
    } else {
      const errorMsg = reply?.message || appStrings.CartStrings.errorOccured;
      navigation.navigate('DonationsFailed', { item: { checkoutId: '' }, errorMsg, isUnknown: !reply });
    }
    dispatch({ type: isPaid ? 'PAYMENT_CREDIT_CARD_DONE' : 'PAYMENT_CREDIT_CARD_FAILED' });
    onStep(3);
  },
);

/** The lines of a receipt, which also tell attribution what the donation was worth. */
export const GetDonationInvoice = request(
  'GET_DONATION_INVOICE',
  ({ api }) => api.getDonationInvoice,
  ({ Data }) => ({ donationInvoice: Data }),
  {
    accepts: reply => reply.Success,
    after({ attribution }, { Data }) {
      const revenue = roundMoney(Data.reduce((sum, line) => sum + line.TotalAmount, 0));
      attribution.trackEvent('purchase', { revenue });
    },
  },
);
