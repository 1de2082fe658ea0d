import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { type GuestWish, goOn, guestCharge, type Wish } from './wishes';

const cartItems = [
  { Amount: 100.1, BasketIds: '5' },
  { Amount: 50.2, BasketId: 6 },
];
const below = ['SearchResult', undefined];

test.each<[string, Wish, unknown[]]>([
  ['back to a campaign that is being made', { ref: 'createCampaign', isGift: true }, [below]],
  ['on to who gets the gift', { isGift: true, cartItems }, [below, ['Gift', undefined]]],
  [
    'on to pay for all lines',
    { cartItems, donationId: 7 },
    [below, ['ChoosePayementMethod', { amount: 150.3, ids: '5,6' }]],
  ],
  ['back to what was looked at', { category: 'wells' }, [below]],
  ['home when nothing was wanted', {}, []],
])('whoever has signed in on an older page comes %s', async (_where, wish, left) => {
  const store = createTestStore({ stack: ['MainPage', 'SearchResult', 'Login'] });
  await store.dispatch(goOn(wish));
  expect(
    store
      .routes()
      .slice(1)
      .map(({ name, params }) => [name, params]),
  ).toEqual(left);
});

test('the page below hears what the sign-in was for', async () => {
  const heard: unknown[] = [];
  const store = createTestStore({ stack: ['MainPage', 'SearchResult', 'Login'] });
  await store.dispatch(goOn({ category: 'wells', openGiftModal: category => heard.push(category) }));
  expect(heard).toEqual(['wells']);
});

test.each([
  ['the payment page charges the donor who has signed in', 'a+b=', 'WebView'],
  ['without an answer the donor finds the lines in the basket', undefined, 'CartPage1'],
])('%s', async (_what, payer, name) => {
  const store = createTestStore({ stack: ['MainPage', 'Login'], api: { EncryptDonor: async () => payer } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
  await store.dispatch(goOn({ donationId: '7,8' }));
  const [, page] = store.routes();
  expect(page?.name).toBe(name);
  if (payer) expect(page?.params).toEqual({ url: expect.stringMatching(/donationIds=7,8&donorid=4711&auth=a%2Bb%3D/) });
});

test.each<[string, GuestWish, boolean]>([
  ['as much as guests may give', { cartItems, PaidThroughId: 3 }, true],
  ['a sponsorship', { cartItems, PaidThroughId: 1 }, false],
  ['a project', { cartItems, PaidThroughId: '4' }, false],
  ['what needs an account', { cartItems, isMustLogin: true }, false],
  ['more than guests may give', { cartItems: [...cartItems, { Amount: 1 }] }, false],
  ['nothing', {}, false],
])('who pays without an account: a guest who has given %s', (_what, wish, may) => {
  expect(guestCharge(wish, 150.3)?.amount).toBe(may ? 150.3 : undefined);
});
