import { expect, test } from 'vitest';
import type { BasketLine } from '../../services/records/basket';
import { createTestStore } from '../../store/testStore';
import { dropSupport, removeLine } from './removal';

const line: BasketLine = { BasketId: 1, Amount: 10, PaidThroughId: 3 };

test.each<[string, reply: object | undefined, basket: BasketLine[], says: unknown[]]>([
  [
    'is refused, in the words of the service',
    { Result: false, Message: 'Closed for today' },
    [line],
    ['Closed for today'],
  ],
  ['gets no answer, and the line is still there', undefined, [line], [expect.stringContaining('still in your basket')]],
  ['gets no answer, but the line has gone', undefined, [], []],
])('a removal that %s', async (_case, reply, basket, says) => {
  const api = { DeleteFromBasketWithDonor: async () => reply, GetUnregisteredDonorBasket: async () => basket };
  const { dispatch, toasts } = createTestStore({ api: { ...api, GetNewTempDonorId: async () => 9 } });
  await dispatch(removeLine(line));
  expect(toasts.map(({ message }) => message)).toEqual(says);
});

test('a line that is being paid for stays, or the bank would refuse the payment', async () => {
  const removed: unknown[] = [];
  const { dispatch, toasts } = createTestStore({
    api: { DeleteFromBasketWithDonor: async (ids: string) => void removed.push(ids) },
    kept: { sentOrders: JSON.stringify([{ ids: ',1', by: 'bank', until: Date.now() + 60_000 }]) },
  });
  expect(await dispatch(dropSupport(line))).toBe(false);
  await dispatch(removeLine(line));
  expect(removed).toEqual([]);
  expect(toasts).toHaveLength(1);
});
