import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { deleteFromCart, fetchCart } from './basket';

const lines = [{ BasketId: 1, ItemId: 77, PaidThroughId: 3, Amount: 50, InsiderTexonomy: 'a,b' }, { BasketId: 2 }];

test.each([null, '0'])(
  'a guest, here with the donor id %s, gets an id before the basket is asked for',
  async donorId => {
    const asked: unknown[] = [];
    const store = createTestStore({
      api: {
        GetNewTempDonorId: async () => 900,
        GetUnregisteredDonorBasket: async () => {
          asked.push(store.getState().auth.tempDonorId);
          return lines;
        },
      },
    });
    store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: donorId });
    await Promise.all([store.dispatch(fetchCart()), store.dispatch(fetchCart())]);
    expect(asked).toEqual(['900', '900']);
    expect(store.getState().cart).toMatchObject({ cartNumber: 2, dataSelected: lines, showCartFocusIndicator: true });
  },
);

test('a guest’s lines that a sign-in left behind join the donor’s basket when it opens', async () => {
  const calls: unknown[][] = [];
  const store = createTestStore({
    kept: { tempDonorId: '900' },
    api: {
      MergeDonorBasket: async (...ids: unknown[]) => void calls.push(['merge', ...ids]),
      GetDonorBasket: async () => {
        calls.push(['load']);
        return lines;
      },
    },
  });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  await store.dispatch(fetchCart());
  expect(calls).toEqual([['merge', '900', 4711], ['load']]);
});

test('an empty basket has neither a count nor a dot, a lost one keeps both and says so', async () => {
  const answers = [lines, undefined, []];
  const store = createTestStore({ api: { GetDonorBasket: async () => answers.shift() } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  const load = async () => {
    await store.dispatch(fetchCart());
    const { cartNumber, showCartFocusIndicator, isUnreachable } = store.getState().cart;
    return [cartNumber, showCartFocusIndicator, isUnreachable];
  };
  expect([await load(), await load(), await load()]).toEqual([
    [2, true, false],
    [2, true, true],
    [0, false, false],
  ]);
});

test.each([
  ['filled', lines, 'visitBasket'],
  ['empty', [], 'logEvent'],
])(
  'marketing hears of a visit to the basket, here %s, but not of a look into it behind a payment',
  async (_what, held, told) => {
    const store = createTestStore({ api: { GetDonorBasket: async () => held } });
    store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
    await store.dispatch(fetchCart());
    expect(store.reports).toEqual([]);
    await store.dispatch(fetchCart('visit'));
    expect(store.reports.map(([name]) => name)).toEqual([`marketing.${told}`]);
  },
);

test('only what the service has deleted leaves the basket', async () => {
  const answers = [{ Result: false }, { Result: true, BasketIds: '1' }];
  const store = createTestStore({
    api: { GetDonorBasket: async () => lines, DeleteFromBasket: async () => answers.shift() },
  });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  await store.dispatch(fetchCart());
  await store.dispatch(deleteFromCart(',1'));
  expect(store.getState().cart).toMatchObject({ cartNumber: 2, cartPageLoadingError: true });
  await store.dispatch(deleteFromCart(',1'));
  expect(store.getState().cart).toMatchObject({ cartNumber: 1, dataSelected: [{ BasketId: 2 }] });
});
