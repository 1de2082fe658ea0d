import { expect, test } from 'vitest';
import { openIcon, openLink } from '../../router/links/openLink';
import type { RouteName } from '../../store/ports';
import type { Run } from '../../store/run';
import type { Thunk } from '../../store/store';
import { createTestStore } from '../../store/testStore';
import { AddSadakaToBasketAction } from '../giving/inserts';
import { signInAgain } from '../session/ended';
import { openOrLogin } from '../session/opening';
import { forgetDonor } from '../session/session';
import { deleteAccount } from './deletion';
import { submitMobileLoginVerification } from './phoneSignIn';
import { quickLogin } from './quickLogin';
import {
  submitCompleteUserData,
  submitMobileVerificationAndUserRegistration,
  submitSocialRegistrationWithMobile,
} from './registration';
import { leadBack } from './returnAfterLogin';
import { beginSession, chooseAccount, submitLogin } from './signIn';
import { signInWithProvider } from './socialSignIn';

type Opened = [name: RouteName, params?: object];

const account = { Token: 'T', DonorId: 7, FullName: 'Amal' };
const yes = async () => ({ Succeed: true, Success: true, ...account });

/** The app with its tabs, on the phone of a donor who has signed in by finger before. */
function openApp(...opened: Opened[]) {
  const store = createTestStore({
    kept: { idToken: 'sealed:T', idDonorId: 'sealed:7' },
    api: {
      usernameLogin: async () => ({ IsSuccess: true, Data: account }),
      MobileLoginVerification: async () => ({ Succeed: true, MobileAccounts: [account] }),
      MobileLoginOTP: yes,
      CreateUser: yes,
      completeUserData: yes,
      CheckExistingSocialAccount: async () => ({ IsSuccess: true }),
      GetNewTempDonorId: async () => 900,
      InsertSeasonalDonation: async () => ({ Success: true, BasketIds: '9' }),
    },
  });
  leadBack(store, store.routes);
  const open = ([name, params]: Opened) =>
    store.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate(name, params));
  opened.forEach(open);
  const left = () =>
    store
      .routes()
      .slice(1)
      .map(({ name, params }) => [name, params]);
  return { ...store, open, left };
}

const check = { mobile: '33123456', callingCode: '974', code: '123456' };
const social = { firstName: 'Amal', providerId: 'x1', accountType: 2 } as const;
/** Whoever joins by an account of another provider is asked for what it didn't tell. */
const complete = submitCompleteUserData({ ...check, donorId: 7, fullname: 'Amal', email: 'a@b.qa', countryId: 1 });

/** Every way to sign in or to join: the pages that it opens over the hub, and what is done on the last. */
const ways: [way: string, pages: RouteName[], ...steps: Thunk<unknown>[]][] = [
  ['by user name', ['UserNameLogin'], submitLogin('amal', 'secret')],
  ['by a code', ['MobileLogin', 'OtpAuth'], submitMobileLoginVerification('33123456', '974', '123456')],
  ['with one account of several', ['MobileLogin', 'OtpAuth', 'ChooseAccount'], chooseAccount(account)],
  ['by finger or face', [], quickLogin()],
  ['with the account of another provider', [], signInWithProvider(social, false)],
  [
    'who joins by user name',
    ['RegisterMainPage', 'CompleteDataStep1', 'CompleteDataStep2', 'CompleteDataStep3', 'OtpAuth'],
    submitMobileVerificationAndUserRegistration({ ...check, username: 'amal' }),
  ],
  [
    'who joins by phone',
    ['RegisterMainPage', 'MobileRegister', 'OtpAuth'],
    submitMobileVerificationAndUserRegistration(check),
  ],
  ['who joins with a known account', ['RegisterMainPage'], signInWithProvider(social, true), complete],
  [
    'who joins with a new account',
    ['CompleteDataAfterSignupMobile', 'OtpAuth'],
    submitSocialRegistrationWithMobile(social, check),
    complete,
  ],
];

const open =
  (...[name, params]: Opened): Thunk =>
  (_dispatch, _getState, { navigation }: Pick<Run, 'navigation'>) =>
    navigation.navigate(name, params);
const monthly = { CategoryId: 503, PaidThroughId: 3, PopupType: 5 };
const basket = { amount: 150, ids: '5,6', MonthlyPayement: 100, withDetails: true };
const checkout = (params: object): Opened => ['ChoosePayementMethod', expect.objectContaining(params)];
const typed: Opened = ['AddToBasket', { item: { ItemId: 1 } }];

/** Every page that asks a guest in: how it asks, and what opens over it then. */
const askers: [page: Opened | undefined, ask: Thunk<unknown>, needed?: Opened][] = [
  [undefined, open('LoginMainPage', { skipNavigationFrom: 'profile' })],
  [undefined, openOrLogin('Notifications'), ['Notifications', expect.anything()]],
  [['Settings'], open('LoginMainPage')],
  [['DeleteAccount'], deleteAccount(() => {})],
  [['CartPage1'], open('LoginMainPage', { skipNavigationFrom: 'cartPage', ...basket }), checkout(basket)],
  [
    ['PeriodicSadakaAddToBasket'],
    AddSadakaToBasketAction(monthly, 30, { payNow: true }),
    checkout({ amount: 30, ids: '9' }),
  ],
  [['PeriodicSadakaAddToBasket'], AddSadakaToBasketAction({ ...monthly, IsMustLogin: true }, 30, {})],
  [typed, openLink('halvera://gift'), ['SendGiftLandingPage', expect.anything()]],
  [typed, openIcon({ TabIndex: 26 }), ['SendGiftLandingPage', expect.anything()]],
  [typed, open('LoginMainPage', { navigateToCurrentScreenAfterAuthSuccess: true })],
  [['CreateMirel'], open('LoginMainPage', { skipNavigationFrom: 'createMirel' })],
  [['DonationDetails'], open('LoginMainPage', { skipNavigationFrom: 'shareModal' })],
  [['EftarPage'], open('LoginMainPage', { skipNavigationFrom: 'adahyDonations', ...basket }), checkout(basket)],
  [
    ['DonationDetails'],
    open('LoginMainPage', { skipNavigationFrom: 'createCampaign', item: { ItemId: 1 } }),
    ['CreateMirel', expect.objectContaining({ item: { ItemId: 1 } })],
  ],
];

test.each(ways)('a guest who signs in %s comes back to each page that asked', async (...[, pages, ...steps]) => {
  for (const [page, ask, needed] of askers) {
    const app = openApp(...(page ? [page] : []));
    await app.dispatch(ask);
    expect(app.routes().at(-1)?.name).toBe('LoginMainPage');
    for (const name of pages) app.open([name, { fromNav: 'fromLogin' }]);
    for (const step of steps) await app.dispatch(step);
    expect(app.left()).toEqual([page, needed].flatMap(open => (open ? [[open[0], open[1]]] : [])));
  }
});

test.each(ways.slice(0, 5))('a donor whose session has ended signs in again %s, and goes on', async (...way) => {
  const [, pages, signIn] = way;
  const app = openApp(typed);
  await app.dispatch(beginSession({ token: 'old', donorId: 7, fullname: 'Amal' }, 'userName'));
  await app.dispatch(forgetDonor());
  await app.dispatch(signInAgain());
  for (const name of pages) app.open([name, { fromNav: 'fromLogin' }]);
  await app.dispatch(signIn);
  expect([app.left(), app.getState().auth.token]).toEqual([[typed], 'T']);
});

const cause: Opened = ['AddToBasket', { item: { ItemId: 1 } }];
const another: Opened = ['DonationDetails', { item: { ItemId: 2 } }];
const forGift: Opened = ['LoginMainPage', { navigateToCurrentScreenAfterAuthSuccess: true }];
const toPay: Opened = [
  'LoginMainPage',
  { navigateToScreenAfterAuthSuccess: 'ChoosePayementMethod', amount: 75, ids: '5' },
];
const fromProfile: Opened = ['LoginMainPage', { skipNavigationFrom: 'profile' }];
const byCode: Opened[] = [['MobileLogin'], ['OtpAuth', { mobile: '33123456', fromNav: 'fromLogin' }]];
const toCheckout = checkout({ amount: 75, ids: '5' });

test.each<[string, Opened[], unknown[]]>([
  [
    'to what was asked for last, when a link has covered the first',
    [cause, forGift, another, toPay],
    [cause, another, toCheckout],
  ],
  [
    'back to what a link has opened over the way to pay',
    [cause, toPay, ['UserNameLogin'], another, forGift],
    [cause, another],
  ],
  [
    'back to the code that a new phone number waits for',
    [['ChangePhone'], ['OtpAuth', { fromNav: 'fromChangePhone' }], forGift, ...byCode],
    [
      ['ChangePhone', undefined],
      ['OtpAuth', { fromNav: 'fromChangePhone' }],
    ],
  ],
  [
    'back to the older hub, which leads on by itself',
    [cause, toPay, ['Login'], ...byCode],
    [cause, ['Login', undefined]],
  ],
  ['not on to what an earlier sign-in was for', [cause, toPay, another, fromProfile], [cause, another]],
  [
    'nobody who has left it: they find none of its pages on the way back',
    [cause, toPay, ['UserNameLogin'], ['RecoverAccount'], ['RecoverBoth'], another],
    [cause, another],
  ],
])('a sign-in leads %s', async (_where, opened, left) => {
  const app = openApp(...opened);
  await app.dispatch(beginSession({ token: 'T', donorId: 7, fullname: 'Amal' }, 'userName'));
  // What somebody who has joined is asked for leaves no other page behind either.
  await app.dispatch(complete);
  expect(app.left()).toEqual(left);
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
