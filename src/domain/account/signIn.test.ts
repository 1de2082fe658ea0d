import { expect, test, vi } from 'vitest';
import { appStrings } from '../../localization/strings';
import { type AlertRequest, subscribeAlerts } from '../../platform/alert';
import { deviceStorage } from '../../platform/keyValueStore';
import { createCiphers } from '../../services/ciphers';
import type { RouteName } from '../../store/ports';
import { createTestStore, type TestParts } from '../../store/testStore';
import { getNewTempDonorId, restoreSession, userLogout } from '../session/session';
import { submitMobileLoginVerification } from './phoneSignIn';
import { submitMobileVerificationAndUserRegistration, submitSocialRegistrationWithMobile } from './registration';
import { leadBack } from './returnAfterLogin';
import { beginSession, chooseAccount, submitLogin } from './signIn';

const account = { Token: 'T', DonorId: 7, FullName: 'Amal' };
const basket = { amount: 150, ids: '5,6', withDetails: true, OneTimePayement: 50, MonthlyPayement: 100 };
const check = { mobile: '33123456', callingCode: '974', code: '123456' };

/** Notes the order in which the service is asked, and who was signed in at that moment. */
function service(answers: Record<string, unknown>) {
  const calls: [string, ...unknown[]][] = [];
  const api = Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      async (...args: unknown[]) => {
        calls.push([name, ...args]);
        return answer;
      },
    ]),
  );
  return { calls, api };
}

const kept = { encryptDonor: 'guest account', tempDonorId: '900' };
const guestIsKnown = { type: 'LOGIN_PROP_CHANGED', prop: 'tempDonorId', value: '900' } as const;

/** The app with its tabs: a guest on the way from the basket to the checkout has come to these pages of the sign-in. */
function openOnTheWay(api: TestParts['api'], ...pages: RouteName[]) {
  const store = createTestStore({ api, kept });
  leadBack(store, store.routes);
  store.dispatch((_dispatch, _getState, { navigation }) => {
    navigation.navigate('LoginMainPage', { skipNavigationFrom: 'cartPage', ...basket });
    for (const page of pages) navigation.navigate(page, { fromNav: 'fromLogin' });
  });
  return store;
}

test('a guest signs in from the basket by user name and goes on to the checkout', async () => {
  const { calls, api } = service({
    usernameLogin: { IsSuccess: true, Data: account },
    MergeDonorBasket: { status: 200 },
    GetDonorProfileDataFull: { DonorId: 7, DonorPhotoPath: 'photo.jpg' },
  });
  const store = openOnTheWay(api, 'UserNameLogin');
  store.dispatch(guestIsKnown);
  await store.dispatch(submitLogin('amal', 'secret'));

  expect(calls).toContainEqual(['MergeDonorBasket', '900', 7, 'T']);
  expect(store.getState().auth).toMatchObject({ donorId: 7, token: 'T', fullname: 'Amal', loading: false });
  expect(Object.fromEntries(store.device)).toMatchObject({ donorId: 'sealed:7', token: 'sealed:T', loginType: '3' });
  expect([store.device.has('encryptDonor'), store.device.has('mobile')]).toEqual([false, false]);
  await expect.poll(() => store.getState().profile.profileItem).toMatchObject({ DonorId: 7 });
  expect(store.device.get('UserImage')).toBe('sealed:photo.jpg');
  expect(store.routes()).toEqual([
    { name: 'MainPage' },
    { name: 'ChoosePayementMethod', params: expect.objectContaining(basket) },
  ]);
});

test('every way to sign in drops the cached payer, merges the basket before any page hears of the donor, and gets them the charity’s messages', async () => {
  const ways = [
    'userName',
    'phone',
    'accountChoice',
    'biometrics',
    'socialAccount',
    'registration',
    'phoneRegistration',
    'socialRegistration',
  ] as const;
  for (const way of ways) {
    const merges: unknown[] = [];
    const merge = async (...ids: unknown[]) => {
      merges.push([...ids, store.getState().auth.donorId]);
      // An answer that a guest's checkout has waited for.
      store.device.set('encryptDonor', 'guest account');
    };
    const UpdateDeviceToken = vi.fn();
    const store = createTestStore({ api: { MergeDonorBasket: merge, UpdateDeviceToken }, kept });
    store.dispatch(guestIsKnown);
    await store.dispatch(beginSession({ token: 'T', donorId: 7, fullname: 'Amal' }, way));
    await expect.poll(() => UpdateDeviceToken.mock.calls).toMatchObject([[{ DonorID: 7, PlayerID: 'player-1' }]]);
    expect(store.device.has('encryptDonor')).toBe(false);
    expect(store.device.get('donorId')).toBe('sealed:7');
    expect(store.getState().auth.donorId).toBe(7);
    expect(merges).toEqual([['900', 7, 'T', null]]);
  }
});

test('a number with several accounts signs nobody in until one is chosen', async () => {
  const other = { Token: 'U', DonorId: 8, FullName: 'Omar' };
  const { api } = service({ MobileLoginVerification: { Succeed: true, MobileAccounts: [account, other] } });
  const store = openOnTheWay(api, 'MobileLogin', 'OtpAuth');
  await store.dispatch(submitMobileLoginVerification(check.mobile, check.callingCode, check.code));

  expect(store.getState().auth).toMatchObject({ donorId: null, mobile: '33123456', loading: false });
  expect(store.device.has('token')).toBe(false);
  expect(store.routes().at(-1)?.name).toBe('ChooseAccount');

  await store.dispatch(chooseAccount(other));
  expect(store.getState().auth).toMatchObject({ donorId: 8, mobile: '33123456', tempDonorId: null });
  expect(store.routes().map(({ name }) => name)).toEqual(['MainPage', 'ChoosePayementMethod']);
});

test.each([
  ['joins', appStrings.authStrings.registerNow, 7, ['MainPage', 'ChoosePayementMethod']],
  ['thinks again', appStrings.authStrings.cancelPersonalData, null, ['MainPage', 'LoginMainPage', 'MobileLogin']],
])(
  'a right code for a number without an account is no wrong one: the donor %s',
  async (_what, answer, donorId, left) => {
    const { calls, api } = service({
      MobileLoginVerification: { Succeed: true, MobileAccounts: [] },
      CreateUser: { Succeed: true, ...account },
    });
    const press = ({ buttons }: AlertRequest) => buttons.find(({ text }) => text === answer)?.onPress?.();
    const stop = subscribeAlerts(press);
    const store = openOnTheWay(api, 'MobileLogin', 'OtpAuth');
    await store.dispatch(submitMobileLoginVerification(check.mobile, check.callingCode, check.code));
    stop();

    expect(store.getState().auth).toMatchObject({ donorId, otpVerificationFailed: false, loading: false });
    expect(store.routes().map(({ name }) => name)).toEqual(left);
    const joined = ['CreateUser', expect.objectContaining({ Mobile: '0097433123456', Username: null })];
    expect(calls.find(([name]) => name === 'CreateUser')).toEqual(donorId ? joined : undefined);
  },
);

test('who joins by signing in, and hears no answer, needs one more code and no third', async () => {
  const codes = new Set(['111111', '222222']);
  const made = [undefined, { Succeed: true, ...account }];
  const MobileLoginVerification = async (_mobile: string, code: string) => ({ Succeed: codes.delete(code) });
  const store = createTestStore({ api: { MobileLoginVerification, CreateUser: async () => made.shift() } });
  const stop = subscribeAlerts(({ buttons }) => buttons.at(-1)?.onPress?.());
  const told = [];
  for (const code of ['111111', '111111', '222222']) {
    await store.dispatch(submitMobileLoginVerification(check.mobile, check.callingCode, code));
    told.push([store.getState().auth.donorId, store.getState().auth.otpFailure]);
  }
  stop();
  const { codeUsed, mayHaveJoined } = appStrings.kit;
  expect(told).toEqual([
    [null, undefined],
    [null, codeUsed],
    [7, codeUsed],
  ]);
  expect(store.toasts.map(({ message }) => message)).toEqual([mayHaveJoined]);
});

test('what was refused or lost signs nobody in, and says so once', async () => {
  const login = () => submitLogin('amal', 'wrong');
  const code = () => submitMobileLoginVerification(check.mobile, check.callingCode, '000000');
  const register = () => submitMobileVerificationAndUserRegistration(check);
  const cases: [start: () => ReturnType<typeof login>, answers: Record<string, unknown>, toasts: unknown[]][] = [
    [() => submitLogin('', ''), {}, []],
    [login, { usernameLogin: undefined }, [expect.stringContaining('try again')]],
    [login, { usernameLogin: { IsSuccess: false, Data: null, Message: 'Wrong' } }, ['Wrong']],
    [login, { usernameLogin: { IsSuccess: true, Data: null, Message: 'Wrong' } }, ['Wrong']],
    [code, { MobileLoginVerification: { Succeed: false, Message: 'Wrong code' } }, ['Wrong code']],
    [register, { MobileLoginOTP: { Succeed: false, Message: 'Wrong code' }, CreateUser: {} }, ['Wrong code']],
    [register, { MobileLoginOTP: { Succeed: true }, CreateUser: { Succeed: false, Message: 'Taken' } }, ['Taken']],
    [register, { MobileLoginOTP: { Succeed: true }, CreateUser: undefined }, [expect.stringContaining('may be there')]],
  ];
  for (const [start, answers, toasts] of cases) {
    const { calls, api } = service(answers);
    const store = createTestStore({ api });
    await store.dispatch(start());
    expect(store.getState().auth).toMatchObject({ donorId: null, loading: false });
    expect(store.toasts.map(({ message }) => message)).toEqual(toasts);
    if (toasts[0] === 'Wrong code') expect(calls).toHaveLength(1);
  }
});

test.each<[string, stack: RouteName[], left: string[], toasts: number]>([
  ['fills in a form by now', ['MainPage', 'ChangePhone'], ['MainPage', 'ChangePhone'], 1],
  ['looks for another way to sign in', ['MainPage', 'CartPage1', 'LoginMainPage'], ['MainPage', 'CartPage1'], 0],
])('a late sign-in leaves the donor, who %s, where that makes sense', async (_where, stack, left, toasts) => {
  let answer = (_reply: object) => {};
  const usernameLogin = () => new Promise(resolve => (answer = resolve));
  const store = openOnTheWay({ usernameLogin }, 'UserNameLogin');
  const signedIn = store.dispatch(submitLogin('amal', 'secret'));
  store.dispatch((_dispatch, _getState, { navigation }) => {
    navigation.reset('MainPage');
    for (const route of stack.slice(1)) navigation.navigate(route);
  });
  answer({ IsSuccess: true, Data: account });
  await signedIn;
  expect(store.getState().auth.donorId).toBe(7);
  expect(store.routes().map(({ name }) => name)).toEqual(left);
  expect(store.toasts).toHaveLength(toasts);
});

test.each(['usernameLogin', 'MergeDonorBasket'])('a sign-in that %s holds up takes nobody’s place', async late => {
  let answer = (_reply: object) => {};
  const reply = { IsSuccess: true, Data: account };
  const slow = vi.fn(async () => ({})).mockImplementationOnce(() => new Promise(resolve => (answer = resolve)));
  const api = { usernameLogin: async () => reply, [late]: slow };
  const store = createTestStore({ api, stack: ['MainPage', 'UserNameLogin'] });
  const signedIn = store.dispatch(submitLogin('amal', 'secret'));
  await vi.waitFor(() => expect(slow).toHaveBeenCalled());
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await store.dispatch(beginSession({ token: 'U', donorId: 8, fullname: 'Omar' }, 'phone'));
  answer(reply);
  await signedIn;
  expect(store.getState().auth).toMatchObject({ donorId: 8, loading: false });
  expect(store.device.get('donorId')).toBe('sealed:8');
});

test('nobody signs in beside a cached payer that the device does not let go of', async () => {
  const remove = () => Promise.reject(new Error('The key chain is locked'));
  const storage = deviceStorage({ get: async () => null, set: async () => {}, remove });
  for (const MobileAccounts of [[account], [account, account]]) {
    const { api } = service({ MobileLoginVerification: { Succeed: true, MobileAccounts } });
    const store = createTestStore({ api, storage });
    await store.dispatch(submitMobileLoginVerification(check.mobile, check.callingCode, check.code));
    expect(store.getState().auth).toMatchObject({ donorId: null, loading: false });
    expect(store.routes()).toHaveLength(1);
    expect(store.toasts).toHaveLength(1);
  }
});

test('a registration sends the phone in full and leaves out what was not asked', async () => {
  const answers = { MobileLoginOTP: { Succeed: true }, CreateUser: { Succeed: true, ...account } };
  const byPhone = service(answers);
  await createTestStore(byPhone).dispatch(submitMobileVerificationAndUserRegistration(check));
  expect(byPhone.calls[1]).toEqual([
    'CreateUser',
    expect.objectContaining({
      Fname: null,
      Username: null,
      CountryId: 0,
      Mobile: '0097433123456',
      CountryCode: '00974',
    }),
  ]);

  const social = service(answers);
  const store = createTestStore(social);
  await store.dispatch(
    submitSocialRegistrationWithMobile({ firstName: 'Amal', providerId: 'f1', accountType: 2 }, check),
  );
  expect(store.reports).toContainEqual(['analytics.logEvent', 'sign_up', { method: 'Facebook' }]);
  expect(store.routes().at(-1)).toEqual({
    name: 'CompleteSocialDateAfteSignUp',
    params: { name: 'Amal', email: '', donorId: 7 },
  });
});

test.each([
  ['is damaged', 'xyz!=!enc!=!'],
  [
    'was sealed with another key',
    createCiphers({ aesKey: '22'.repeat(16), aesIv: '', ctrStart: 1 }).encryptWithCTR('T'),
  ],
])('a session of which one value %s is none: the donor starts as a guest', async (_what, token) => {
  const ciphers = createCiphers({ aesKey: '11'.repeat(16), aesIv: '', ctrStart: 1 });
  const donor = { donorId: ciphers.encryptWithCTR(7), encryptDonor: 'who pays', loginType: '1' };
  const store = createTestStore({ ciphers, kept: { ...donor, token, tempDonorId: '900', language: 'ar' } });
  await store.dispatch(restoreSession());
  expect(store.getState().auth).toMatchObject({ token: null, donorId: null, fullname: null, tempDonorId: '900' });
  expect(Object.fromEntries(store.device)).toEqual({ tempDonorId: '900', language: 'ar' });
});

test('a session outlives a restart until the donor signs out; a guest keeps one id', async () => {
  const { calls, api } = service({ GetNewTempDonorId: 901 });
  const device = { token: 'sealed:T', donorId: 'sealed:7', fullname: 'sealed:Amal', callingCode: 'sealed:974' };
  const store = createTestStore({ api, kept: { ...device, ...kept, language: 'ar' } });
  await store.dispatch(restoreSession());
  expect(store.getState().auth).toMatchObject({ token: 'T', donorId: '7', tempDonorId: '900', mobile: null });
  await store.dispatch(getNewTempDonorId());
  expect(calls).toEqual([]);

  await store.dispatch(userLogout());
  expect(Object.fromEntries(store.device)).toEqual({
    language: 'ar',
    SHOW_NOTIFICATION_INDICATOR: 'false',
    callingCode: 'sealed:974',
  });
  expect(store.reports.at(-1)).toEqual(['restart']);

  const guest = createTestStore({ api });
  await guest.dispatch(getNewTempDonorId());
  expect([guest.getState().auth.tempDonorId, guest.device.get('tempDonorId')]).toEqual(['901', '901']);
});
