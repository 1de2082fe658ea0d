import { expect, test } from 'vitest';
import type { RouteName } from '../../store/ports';
import { createTestStore } from '../../store/testStore';
import { deleteAccount } from './deletion';
import { returnAfterLogin } from './returnAfterLogin';

type Opened = [name: RouteName, params?: object];

/** Opens routes one after the other, and learns on the last that the donor is signed in. */
function signInOn(...opened: Opened[]) {
  const store = createTestStore();
  for (const [name, params] of opened)
    store.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate(name, params));
  store.dispatch(returnAfterLogin(store.routes()));
  return store.routes().slice(1);
}

const cause: Opened = ['AddToBasket', { item: { ItemId: 1 } }];
const another: Opened = ['DonationDetails', { item: { ItemId: 2 } }];
const forGift: Opened = ['LoginMainPage', { navigateToCurrentScreenAfterAuthSuccess: true }];
const toPay: Opened = [
  'LoginMainPage',
  { navigateToScreenAfterAuthSuccess: 'ChoosePayementMethod', amount: 75, ids: '5' },
];
const fromProfile: Opened = ['LoginMainPage', { skipNavigationFrom: 'profile' }];
const byCode: Opened[] = [['MobileLogin'], ['OtpAuth', { mobile: '33123456' }]];
const checkout = ['ChoosePayementMethod', expect.objectContaining({ amount: 75, ids: '5' })];

test.each<[string, Opened[], unknown[]]>([
  ['back to the page that asked, as it was', [cause, forGift, ...byCode], [cause]],
  ['on to the page that needed it', [cause, toPay, ['RegisterMainPage'], ['MobileRegister']], [cause, checkout]],
  ['home when nothing is asked for', [['Settings'], fromProfile, ...byCode], []],
  [
    'to what was asked for last, when a link has covered the first',
    [cause, forGift, another, toPay],
    [cause, another, checkout],
  ],
  [
    'back to what a link has opened over the way to pay',
    [cause, toPay, ['UserNameLogin'], another, forGift],
    [cause, another],
  ],
  [
    'back to the older hub, which leads on by itself',
    [cause, toPay, ['Login'], ...byCode],
    [cause, ['Login', undefined]],
  ],
  ['home, not to what an earlier sign-in was for', [cause, toPay, another, fromProfile], []],
  [
    'nobody who has left it: they find none of its pages on the way back',
    [cause, toPay, ['UserNameLogin'], another],
    [cause, another],
  ],
])('a sign-in leads %s', (_where, opened, left) => {
  expect(signInOn(...opened).map(({ name, params }) => [name, params])).toEqual(left);
});

test('who wants to delete an account signs in for that alone, whatever a sign-in below was for', async () => {
  const store = createTestStore({ stack: ['MainPage', 'LoginMainPage', 'DeleteAccount'] });
  await store.dispatch(deleteAccount(() => {}));
  expect(store.routes().map(({ name }) => name)).toEqual([
    'MainPage',
    'LoginMainPage',
    'DeleteAccount',
    'LoginMainPage',
  ]);
});
