import type { InvoiceLine } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { getDonorProfile } from '../account/profile';
import { getInsiderProductId } from '../common/productIdentity';
import { fetchCart } from '../giving/basket';
import { totalOfReceipt } from './payment';

export interface InvoiceParams {
  item: {
    ReceiptId?: Id;
    /** These two come with the link by which the debit-card page leads back. */
    PayementType?: string;
    amount?: string;
  };
  /** Opened from the web site's own page of thanks, which has reported the purchase. */
  defferedDeepLink?: boolean;
}

const GENERAL = 3;

const productOf = (line: InvoiceLine) => ({
  id: Number(line.PaidThroughId) === GENERAL ? `${line.PaidForAccountId}_${GENERAL}` : getInsiderProductId(line),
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

function reportPurchase({ marketing, attribution, analytics }: Run, lines: readonly InvoiceLine[], isOwn: boolean) {
  for (const line of lines) marketing.purchased(String(line.ReceiptNo), productOf(line));
  if (!isOwn) return;
  const value = totalOfReceipt(lines);
  attribution.trackEvent('purchase', { revenue: value });
  if (!lines.length) return;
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

/** The lines of a receipt; none when the service does not answer, or knows no such receipt. */
export const loadReceipt = act(async (run, ReceiptId: Id, isDeferred: boolean): Promise<InvoiceLine[]> => {
  // What has been paid for is out of the basket, and among what the donor has given.
  void run.dispatch(fetchCart());
  if (isSignedIn(run.getState())) void run.dispatch(getDonorProfile());
  const reply = await run.api.getDonationInvoice(ReceiptId, isDeferred).catch(() => undefined);
  if (!reply) return [];
  const lines = reply.Data ?? [];
  reportPurchase(run, lines, !isDeferred);
  return lines;
});
