import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { sponsorshipDonation } from './sponsorships';

const person = { ItemId: 80001, SponsorshipId: 101, PaidThroughId: 1, DefaultPrice: 200 };

test.each<[string, object | undefined, payNow: boolean, toast: string | undefined, routes: object[]]>([
  [
    'to pay, with the sum of the service',
    { Result: true, BasketId: 5, BasketIds: '5', Amount: 600 },
    true,
    undefined,
    [{}, { name: 'ChoosePayementMethod', params: { amount: 600, ids: '5' } }],
  ],
  [
    'to pay, with the sum on the page',
    { Succeed: true, ItemId: 101 },
    true,
    undefined,
    [{}, { name: 'ChoosePayementMethod', params: { amount: 400, ids: '101' } }],
  ],
  ['back, thanked', { Succeed: true, BasketId: 5 }, false, 'Item added to basket successfully', []],
  ['nowhere, for it is there already', { IsDublicated: true, Message: 'x' }, true, 'in your basket already', [{}]],
  ['nowhere, in the words of the service', { Result: false, Message: 'Closed' }, true, 'Closed', [{}]],
  ['nowhere', {}, false, 'An error occurred', [{}]],
])('a payment for a sponsored person leads %s', async (_where, reply, payNow, toast, routes) => {
  const store = createTestStore({
    api: { InsertWithValidationOrUnregisteredDonor: async () => reply },
    stack: ['MainPage', 'sponsershipPayInAdvance'],
  });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  await store.dispatch(sponsorshipDonation('advance', [person], { months: 0 }).give({ months: 2 }, { payNow }));
  expect(store.routes().slice(1)).toMatchObject(routes);
  expect(store.toasts.map(({ message }) => message)).toEqual(toast ? [expect.stringContaining(toast)] : []);
});
