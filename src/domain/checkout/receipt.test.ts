/*
 * Checks when a loaded receipt is reported as a purchase, and that it is reported once. The helper
 * opens a receipt in a fresh store and returns its lines with a filter over the recorded reports;
 * the longer test keeps one store through several openings and hands its device storage to a
 * second. The last test covers a basket removal that gets no answer.
 */
import { expect, test } from 'vitest';
import type { InvoiceLine } from '../../services/records/payment';
import { createTestStore } from '../../store/testStore';
import { cartPropChanged } from '../giving/basket';
import { type InvoiceParams, loadReceipt } from './receipt';
import { removeLines } from './removal';

const line = (ReceiptNo: number, TotalAmount: number, more: Partial<InvoiceLine> = {}): InvoiceLine => ({
  ReceiptNo,
  TotalAmount,
  PaidThroughId: 3,
  PaidForAccountId: 1201,
  ...more,
});

/** The donor has left for a page outside the app to pay there. */
const goneAt = (sentAt: number) => ({ sentOrders: JSON.stringify([{ id: 1, ids: '5', by: 'page', sentAt }]) });
/**
 * Sent one hour ago; a later test uses 48 hours, where the same link reports nothing.
 */
const gone = goneAt(Date.now() - 3_600_000);

async function openReceipt(reply: object | undefined, more: Partial<InvoiceParams> = { isPaidHere: true }, kept = {}) {
  // Meanwhile the checkout forgets an order that took long.
  async function getDonationInvoice() {
    // The list is emptied before the reply arrives, so an order has to be recognised without
    // relying on what the list holds afterwards. dispatch is declared further down, which works
    // because this runs only once the receipt is being loaded.
    dispatch(cartPropChanged('sentOrders', []));
    return reply;
  }
  const { dispatch, reports } = createTestStore({ api: { getDonationInvoice }, kept });
  const lines = await dispatch(loadReceipt({ item: { ReceiptId: '77' }, ...more }));
  // Matches either the called service or its first argument, so 'purchase' finds both the
  // analytics and the attribution report, while 'marketing.purchased' finds calls by their name.
  const told = (name: string) => reports.filter(([event, first]) => event === name || first === name);
  return { lines, told };
}

test('a receipt reports its purchase with the sum of its lines', async () => {
  const { told } = await openReceipt({ Data: [line(5, 0.1), line(5, 0.2, { IsRecurrent: true })] });
  // In floating point 0.1 + 0.2 is 0.30000000000000004, so expecting exactly 0.3 also checks that
  // the sum is rounded.
  expect(told('attribution.trackEvent')).toEqual([['attribution.trackEvent', 'purchase', { revenue: 0.3 }]]);
  expect(told('analytics.logEvent')).toMatchObject([
    ['analytics.logEvent', 'purchase', { value: 0.3, currency: 'QAR' }],
  ]);
  // Marketing hears of each line as its own product under the receipt number; the product id joins
  // account 1201 and PaidThroughId 3.
  expect(told('marketing.purchased').map(([, id, product]) => [id, product])).toMatchObject([
    ['5', { id: '1201_3', price: 0.1 }],
    ['5', { price: 0.2, attributes: { recurrent: true } }],
  ]);
});

test('a receipt that comes late, and is looked at again, is one purchase, after the next one and a new start too', async () => {
  const paid = { Data: [line(5, 100)] };
  const answers = [{ Data: [] }, undefined, paid, paid];
  const next = { Data: [line(6, 50)] };
  const api = {
    getDonationInvoice: async (id: string) => (id === '78' ? next : answers.length > 0 ? answers.shift() : paid),
  };
  const open = (store: ReturnType<typeof createTestStore>, ReceiptId = '77') =>
    store.dispatch(loadReceipt({ item: { ReceiptId, PayementType: '9', amount: '100' } }));
  const told = ({ reports }: ReturnType<typeof createTestStore>) =>
    reports.map(([, event]) => event).filter(event => String(event).startsWith('purchase'));

  const store = createTestStore({ api, kept: gone });
  // The slice is a copy of length two, so this opens the receipt twice and uses up the empty and
  // the missing answer, leaving the two paid ones.
  for (const _answer of answers.slice(2)) await open(store);
  expect(told(store)).toEqual([]);
  // Both openings run at once and both get a paid answer, yet only one set of three reports may
  // follow.
  await Promise.all([open(store), open(store)]);
  expect(told(store)).toEqual(['purchase completed', 'purchase', 'purchase']);
  await open(store, '78');
  expect(told(store)).toHaveLength(6);

  // Starts from what the first store left on the device, as after a restart of the app.
  const later = createTestStore({ api, kept: Object.fromEntries(store.device) });
  await open(later);
  expect(told(later)).toEqual([]);
});

test('a purchase by link is reported with the sum of its receipt, whatever the link says, by the phone that has ordered', async () => {
  const byLink = { item: { ReceiptId: '77', PayementType: '9', amount: '99999' } };
  const outcome = { method: 'Debit card', amount: 100, DonationIds: '' };
  const own = await openReceipt({ Data: [line(5, 100)] }, byLink, gone);
  expect(own.told('purchase completed')).toEqual([['sessionRecording.logEvent', 'purchase completed', outcome]]);
  expect(own.told('purchase')).toHaveLength(2);
  const shared = await openReceipt({ Data: [line(5, 100)] }, byLink, goneAt(Date.now() - 48 * 3_600_000));
  // The receipt still shows its line; only the reports stay away.
  expect([shared.lines.length, ...['purchase completed', 'purchase', 'marketing.purchased'].map(shared.told)]).toEqual([
    1,
    ...[[], [], []],
  ]);
});

test('the web site has reported its own purchases; without an answer there is nothing to report', async () => {
  const deferred = await openReceipt({ Data: [line(5, 100)] }, { defferedDeepLink: true }, gone);
  expect(deferred.told('marketing.purchased')).toHaveLength(1);
  expect(deferred.told('purchase')).toEqual([]);

  const lost = await openReceipt(undefined);
  expect(lost.lines).toEqual([]);
  expect(lost.told('purchase')).toEqual([]);
});

test('a removal without an answer loads the basket: the line may have gone', async () => {
  const lines = [{ BasketId: 1, Amount: 10, PaidThroughId: 3 as const }];
  const { dispatch, types } = createTestStore({ api: { DeleteFromBasketWithDonor: async () => undefined } });
  await dispatch(removeLines(lines));
  expect(types()).toEqual(expect.arrayContaining(['DELETEFROMCART_FAILED', 'CART_FETCH_STARTED']));
});
