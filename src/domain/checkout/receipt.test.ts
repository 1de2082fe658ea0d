import { expect, test } from 'vitest';
import type { InvoiceLine } from '../../services/records/payment';
import { createTestStore } from '../../store/testStore';
import { loadReceipt } from './receipt';
import { removeLines } from './removal';

const line = (ReceiptNo: number, TotalAmount: number, more: Partial<InvoiceLine> = {}): InvoiceLine => ({
  ReceiptNo,
  TotalAmount,
  PaidThroughId: 3,
  PaidForAccountId: 1201,
  ...more,
});

async function openReceipt(reply: object | undefined, isDeferred = false) {
  const { dispatch, reports } = createTestStore({ api: { getDonationInvoice: async () => reply } });
  const lines = await dispatch(loadReceipt('77', isDeferred));
  const told = (name: string) => reports.filter(([event, first]) => event === name || first === name);
  return { lines, told };
}

test('a receipt reports its purchase once, with the sum of its lines', async () => {
  const { told } = await openReceipt({ Data: [line(5, 0.1), line(5, 0.2, { IsRecurrent: true })] });
  expect(told('attribution.trackEvent')).toEqual([['attribution.trackEvent', 'purchase', { revenue: 0.3 }]]);
  expect(told('analytics.logEvent')).toMatchObject([
    ['analytics.logEvent', 'purchase', { value: 0.3, currency: 'QAR' }],
  ]);
  expect(told('marketing.purchased').map(([, id, product]) => [id, product])).toMatchObject([
    ['5', { id: '1201_3', price: 0.1 }],
    ['5', { price: 0.2, attributes: { recurrent: true } }],
  ]);
});

test('the web site has reported its own purchases; without an answer there is nothing to report', async () => {
  const deferred = await openReceipt({ Data: [line(5, 100)] }, true);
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
