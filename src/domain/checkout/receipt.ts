import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { InvoiceLine } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { roundMoney } from '../../theme/format';
import { getDonorProfile } from '../account/profile';
import { getInsiderProductId } from '../common/productIdentity';
import { fetchCart } from '../giving/basket';
import { goneToPay, isOfToday } from '../giving/sentOrders';

const { generalProject } = projectTypesPaidThroughID;

export interface InvoiceParams {
  item: {
    ReceiptId?: Id;
    /** Comes, as `amount` does, with the link by which the debit-card page leads back. */
    PayementType?: string;
    amount?: string;
  };
  /** Opened from the web site's own page of thanks, which has reported the purchase. */
  defferedDeepLink?: boolean;
  /** The app itself has heard that it is paid. Any other receipt comes by a link, which anybody may open. */
  isPaidHere?: boolean;
}

export const totalOfReceipt = (lines: readonly InvoiceLine[]): number =>
  roundMoney(lines.reduce((sum, { TotalAmount = 0 }) => sum + TotalAmount, 0));

const productOf = (line: InvoiceLine) => ({
  id:
    Number(line.PaidThroughId) === generalProject
      ? `${line.PaidForAccountId}_${generalProject}`
      : getInsiderProductId(line),
  name: line.ProductName ?? 'productName',
  image: line.Image ?? 'imageUrl',
  price: line.TotalAmount ?? 0,
  taxonomy: line.InsiderTexonomy ? [line.InsiderTexonomy] : [],
  attributes: {
    donation_method: line.PaymentTypeName,
    campaign_name: line.CampaignName,
    recurrent: line.IsRecurrent === true ? true : undefined,
  },
});

function reportPurchase(run: Run, { item, defferedDeepLink }: InvoiceParams, lines: readonly InvoiceLine[]) {
  const { marketing, attribution, analytics, sessionRecording } = run;
  const value = totalOfReceipt(lines);
  if (item.PayementType && item.amount)
    sessionRecording.logEvent('purchase completed', { method: 'Debit card', amount: value, DonationIds: '' });
  for (const line of lines) marketing.purchased(String(line.ReceiptNo), productOf(line));
  if (defferedDeepLink) return;
  attribution.trackEvent('purchase', { revenue: value });
  analytics.logEvent('purchase', {
    value,
    currency: 'QAR',
    items: lines.map(({ ReceiptNo, Description = '', PaymentType = '' }) => ({
      item_id: String(ReceiptNo ?? ''),
      item_name: Description,
      item_category: PaymentType,
    })),
  });
}

/** The phone that has sent the order remembers that it has reported the purchase, however often somebody looks at the receipt. */
const KEY = 'reportedReceipts';
const REMEMBERED = 100;

async function reportOnce(run: Run, params: InvoiceParams, lines: readonly InvoiceLine[]): Promise<void> {
  const { storage, turns } = run;
  const receipt = String(lines[0]?.ReceiptNo ?? params.item.ReceiptId);
  await turns.alone(`report of ${receipt}`, async () => {
    const reported = (await storage.get(KEY).catch(() => null))?.split(',') ?? [];
    if (reported.includes(receipt)) return;
    await storage.set(KEY, [...reported, receipt].slice(-REMEMBERED).join()).catch(() => undefined);
    reportPurchase(run, params, lines);
  });
}

/** The lines of a receipt; none when the service does not answer, or knows no such receipt. */
export const loadReceipt = act(async (run, params: InvoiceParams): Promise<InvoiceLine[]> => {
  const { item, defferedDeepLink = false, isPaidHere } = params;
  // Asked first: on the way back from a long payment the checkout forgets the order meanwhile.
  const orders = await goneToPay(run);
  // What has been paid for is out of the basket, and among what the donor has given.
  void run.dispatch(fetchCart());
  if (isSignedIn(run.getState())) void run.dispatch(getDonorProfile());
  const reply = await run.api.getDonationInvoice(item.ReceiptId ?? '', defferedDeepLink).catch(() => undefined);
  const lines = reply?.Data ?? [];
  // After a start, the answer tells the time as well.
  const isOwn = isPaidHere || orders.some(order => isOfToday(run, order));
  if (isOwn && lines.length > 0) await reportOnce(run, params, lines);
  return lines;
});
