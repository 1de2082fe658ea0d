import { beforeEach, expect, test, vi } from 'vitest';
import { appStrings } from '../../localization/strings';
import { wait } from '../../platform/wait';
import { connectedApp } from '../../store/serviceStore';
import type { Thunk } from '../../store/store';
import { createTestStore } from '../../store/testStore';
import { fetchCart } from '../giving/basket';
import { endSession } from '../session/ended';
import { forgetDonor, restoreSession, startAsAnother } from '../session/session';
import { updateDeviceToken } from './device';
import { savePersonalData } from './personalData';
import { submitMobileLoginVerification } from './phoneSignIn';
import { changePasswordAction, getDonorProfile, openAnnualReport, openSavedCard } from './profile';
import { beginSession, chooseAccount, submitLogin } from './signIn';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const page = ['MainPage', 'DonationHistory'];

/** Amal has looked for something and allowed no messages. Then her password is changed elsewhere. */
async function signedOut() {
  const app = await startApp({ stack: page, endSession });
  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  await vi.waitFor(() => expect(app.device.has('UserImage')).toBe(true));
  for (const key of ['encryptDonor', 'recentSearches', 'SMS_OPT_IN', 'spokenDonation']) app.device.set(key, 'hers');
  app.device.set('sentOrders', 'a payment in doubt');
  app.device.set('waitingDonations', 'what she has turned back from');
  service.control.endSessions('amal');
  app.reports.length = 0;
  await app.dispatch(fetchCart());
  return app;
}

/** Only what is no donor's. */
const left = ['SHOW_NOTIFICATION_INDICATOR', 'sentOrders'];
/** For Amal also what she would otherwise give twice when she comes back: it names nobody. */
const leftForHer = [...left, 'spokenDonation', 'waitingDonations'];

test('a session that has ended is over for the phone and everybody outside, and the donor hears so once', async () => {
  const { device, dispatch, reports, routes, toasts } = await signedOut();
  await Promise.all([dispatch(getDonorProfile()), dispatch(fetchCart())]);
  await vi.waitFor(() => expect(toasts).toHaveLength(1));
  expect([...device.keys()].filter(key => key !== 'deviceId').sort()).toEqual(leftForHer);
  const ends = ['marketing.logOut', 'webCookies.clear', 'google.logOut', 'facebook.logOut'];
  expect(reports.map(([name]) => name).filter(name => ends.includes(name))).toEqual(ends);
  expect(routes().map(({ name }) => name)).toEqual(page);
  // What the donor tries in vain ends with the way back, whatever is said first.
  const changePassword = changePasswordAction('Amal-2024!', 'Amal-2025!');
  const wishes: Thunk<unknown>[] = [changePassword, savePersonalData('Amal', ''), openAnnualReport(), openSavedCard()];
  for (const wish of wishes) {
    await dispatch(wish);
    expect(toasts.at(-1)?.onPress).toBeUndefined();
    await vi.waitFor(() => expect(toasts.at(-1)?.title).toBe('Your session has ended'));
  }
  toasts.at(-1)?.onPress?.();
  expect(routes().at(-1)?.name).toBe('LoginMainPage');
});

test('a wrong password at the sign-in is told as such', async () => {
  const { dispatch, toasts } = await signedOut();
  await vi.waitFor(() => expect(toasts).toHaveLength(1));
  await dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('UserNameLogin'));
  service.control.fail({ path: 'api/Account/UserNameLoginNew', status: 401, message: 'Wrong password' });
  await dispatch(submitLogin('amal', 'Amal'));
  await wait(700);
  expect(toasts.slice(1)).toMatchObject([{ message: 'Wrong password' }]);
});

test.each([
  ['a code that signs them in', 'fromLogin', []],
  ['one for a new number', 'fromChangePhone', [appStrings.checkout.signedOut]],
])('a donor who types %s hears of the end only where it leads on', async (_code, fromNav, told) => {
  const store = createTestStore({ kept: { token: 'sealed:T', donorId: 'sealed:7' } });
  await store.dispatch(restoreSession());
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('OtpAuth', { fromNav }));
  await store.dispatch(endSession());
  expect(store.toasts.map(({ title }) => title)).toEqual(told);
});

test('the same donor comes back to what is open', async () => {
  const { device, dispatch, getState, reports } = await signedOut();
  const { profileItem } = getState().profile;
  await dispatch(submitLogin('amal', 'Amal-2024!'));
  expect(getState().auth).toMatchObject({ donorId: 610001, hasEnded: false, token: expect.any(String) });
  expect(getState().profile.profileItem).toBe(profileItem);
  expect([device.has('token'), device.has('donorId')]).toEqual([true, true]);
  expect(reports).not.toContainEqual(['restart']);
});

test('what they chose as a guest is theirs at last, however often a sign-in could not hand it over', async () => {
  const MergeDonorBasket = vi.fn();
  const store = createTestStore({ api: { MergeDonorBasket }, kept: { tempDonorId: '900' } });
  await store.dispatch(restoreSession());
  for (const token of ['T', 'U']) {
    await store.dispatch(beginSession({ token, donorId: 7, fullname: 'Amal' }, 'userName'));
    await store.dispatch(fetchCart());
    expect(MergeDonorBasket).toHaveBeenLastCalledWith('900', 7);
    await store.dispatch(forgetDonor());
  }
});

const another = { token: 'U', donorId: 8, fullname: 'Omar' };
const account = { Token: 'U', DonorId: 8, FullName: 'Omar' };

test.each([true, false])('another donor starts anew, whether the last one’s session is over (%s)', async isOver => {
  const MergeDonorBasket = vi.fn();
  const two = [account, { ...account, DonorId: 9 }];
  const api = { MergeDonorBasket, MobileLoginVerification: async () => ({ Succeed: true, MobileAccounts: two }) };
  for (const signIn of [
    () => beginSession(another, 'userName'),
    () => beginSession(another, 'biometrics'),
    // A number with several accounts leaves the app whose it is until one is chosen.
    () => submitMobileLoginVerification('33222333', '974', '123456'),
  ]) {
    const kept = {
      tempDonorId: '900',
      UserImage: 'hers',
      recentSearches: 'hers',
      encryptDonor: 'hers',
      waitingDonations: 'hers',
    };
    const store = createTestStore({ api, kept: { ...kept, token: 'sealed:T', donorId: 'sealed:7' } });
    await store.dispatch(restoreSession());
    if (isOver) await store.dispatch(forgetDonor());
    await store.dispatch(signIn());
    if (!store.reports.some(([name]) => name === 'restart')) await store.dispatch(chooseAccount(account));
    expect(store.reports.at(-1)).toEqual(['restart']);
    expect(store.getState().auth).toMatchObject({ donorId: null, token: null });
    expect(Object.fromEntries(store.device)).toEqual({
      SHOW_NOTIFICATION_INDICATOR: 'false',
      token: 'sealed:U',
      donorId: 'sealed:8',
      fullname: 'sealed:Omar',
      loginType: expect.any(String),
    });
    expect(MergeDonorBasket).toHaveBeenLastCalledWith(null, 8, 'U');
  }
});

test('the charity sends nothing more for a donor to a phone where their session is over', async () => {
  const UpdateDeviceToken = vi.fn();
  const { dispatch } = createTestStore({
    api: { UpdateDeviceToken },
    kept: { token: 'sealed:T', donorId: 'sealed:7' },
  });
  await dispatch(restoreSession());
  await dispatch(updateDeviceToken(0, 'player', 'true'));
  void dispatch(endSession());
  await vi.waitFor(() => expect(UpdateDeviceToken.mock.calls.map(([{ DonorID }]) => DonorID)).toEqual(['7', null]));
});

test('an answer that comes late brings nothing of the donor back to the phone', async () => {
  const { device, dispatch } = await signedOut();
  await dispatch((_dispatch, _getState, { storage }) => storage.setMany({ UserImage: 'hers', fullname: 'hers' }));
  expect([device.has('UserImage'), device.has('fullname')]).toEqual([false, false]);
  await dispatch(startAsAnother());
  expect([...device.keys()].filter(key => key !== 'deviceId').sort()).toEqual(left);
});

test.each([
  ['neither is there', {}],
  ['there is no id', { token: 'sealed:T' }],
  ['there is no token', { donorId: 'sealed:7' }],
  ['the token says "null"', { token: 'sealed:null', donorId: 'sealed:7' }],
  ['the token says "undefined"', { token: 'undefined', donorId: 'sealed:7' }],
  ['the id says "undefined"', { token: 'sealed:T', donorId: 'sealed:undefined' }],
])('a kept session is none when %s: nobody is greeted, and the next start is an ordinary one', async (_what, kept) => {
  const others = { tempDonorId: '900', language: 'ar', waitingDonations: 'hers' };
  const store = createTestStore({ kept: { ...kept, ...others } });
  await store.dispatch(restoreSession());
  expect(store.getState().auth).toMatchObject({ token: null, donorId: null, fullname: null, tempDonorId: '900' });
  expect(Object.fromEntries(store.device)).toEqual(others);
});
