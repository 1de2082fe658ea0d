import { expect, test } from 'vitest';
import type { BasketLine } from '../../services/records/basket';
import { createTestStore } from '../../store/testStore';
import { fetchCart } from '../giving/basket';
import { dropSupport, removeLine, removeLines } from './removal';

const line: BasketLine = { BasketId: 1, Amount: 10, PaidThroughId: 3, ItemId: 77 };
const other: BasketLine = { ...line, BasketId: 2, ItemId: 78 };

test.each<[string, reply: object | undefined, basket: BasketLine[] | undefined, says: unknown[], reports?: string[]]>([
  [
    'is refused, in the words of the service',
    { Result: false, Message: 'Closed for today' },
    [line],
    ['Closed for today'],
  ],
  ['gets no answer, and the line is still there', undefined, [line], [expect.stringContaining('still in your basket')]],
  ['gets no answer, but the line has gone', undefined, [], [], ['basketCleared', 'removedFromBasket 77_3']],
  ['gets no answer, as the basket, which nobody knows then', undefined, undefined, []],
  ['is done, and others stay', { Result: true, BasketIds: '1' }, [line, other], [], ['removedFromBasket 77_3']],
  [
    'is done, without a word of the line',
    { Result: true, BasketIds: null },
    [line, other],
    [],
    ['removedFromBasket 77_3'],
  ],
  ['takes the last line', { Result: true, BasketIds: '1' }, [line], [], ['basketCleared', 'removedFromBasket 77_3']],
])('a removal that %s, is told and reported as what it is', async (_case, reply, basket, says, reports = []) => {
  const api = { DeleteFromBasketWithDonor: async () => reply, GetUnregisteredDonorBasket: async () => basket };
  const store = createTestStore({ api: { ...api, GetNewTempDonorId: async () => 9 } });
  await store.dispatch(fetchCart());
  await store.dispatch(removeLine(line));
  expect(store.toasts.map(({ message }) => message)).toEqual(says);
  const told = store.reports.filter(([name]) => /removedFromBasket|basketCleared/.test(name));
  expect(told.map(([name, ...ids]) => [name.replace('marketing.', ''), ...ids].join(' '))).toEqual(reports);
});

test('of several lines, those that have gone are reported', async () => {
  const baskets = [[line, other], [other]];
  const store = createTestStore({
    kept: { tempDonorId: '9' },
    api: { GetNewTempDonorId: async () => 9, GetUnregisteredDonorBasket: async () => baskets.shift() },
  });
  await store.dispatch(fetchCart());
  await store.dispatch(removeLines([line, other]));
  expect(store.reports).toContainEqual(['analytics.logEvent', 'remove_from_cart', { items: [{ item_id: ',1' }] }]);
  expect(store.reports).not.toContainEqual(['marketing.removedFromBasket', '78_3']);
});

test('a line that is being paid for stays, or the bank would refuse the payment', async () => {
  const removed: unknown[] = [];
  const { dispatch, toasts } = createTestStore({
    api: { DeleteFromBasketWithDonor: async (ids: string) => void removed.push(ids) },
    kept: { sentOrders: JSON.stringify([{ ids: ',1', by: 'bank', sentAt: Date.now() }]) },
  });
  expect(await dispatch(dropSupport(line))).toBe(false);
  await dispatch(removeLine(line));
  expect(removed).toEqual([]);
  expect(toasts).toHaveLength(1);
});

test('of a page outside the app only the donor knows: a tap leads to the question whether they have paid', async () => {
  const support = { BasketId: 2, Amount: 5, AccountTypeId: 1737, IsAvailable: true };
  const { dispatch, routes, toasts } = createTestStore({
    kept: { sentOrders: JSON.stringify([{ ids: ',1,2', by: 'page', sentAt: Date.now() }]) },
  });
  dispatch({ type: 'CART_FETCH_SUCESS', dataSourceOneTime: [{ ...line, IsAvailable: true }, support] });
  await dispatch(removeLine(line));
  expect(toasts).toMatchObject([{ title: 'Have you paid?' }]);
  toasts[0]?.onPress?.();
  expect(routes().at(-1)).toMatchObject({ name: 'ChoosePayementMethod', params: { ids: ',1', amount: 10 } });
});
