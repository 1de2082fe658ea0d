import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import { deviceStorage } from '../../platform/keyValueStore';
import { createTestStore } from '../../store/testStore';
import {
  resetLoginCredentials,
  saveNewPhoneNumber,
  submitCompleteUserData,
  submitMobileVerificationAndUserRegistration as submitRegistration,
  submitSocialRegistrationWithMobile,
} from './registration';

const full = async () => Promise.reject(new Error('Full'));
const fullDevice = deviceStorage({ get: async () => null, set: full, remove: full });

test('a new number counts once the service has taken it, even on a device that keeps nothing', async () => {
  const store = createTestStore({
    api: { SaveNewMobile: async () => ({ Succeed: true }) },
    storage: fullDevice,
  });
  await store.dispatch(saveNewPhoneNumber({ mobile: '33123457', callingCode: '974', code: '123456' }));
  expect(store.toasts).toEqual([]);
  expect(store.getState().auth).toMatchObject({ mobile: '33123457', otpVerificationFailed: false });
  expect(store.routes().at(-1)?.name).toBe('PhoneNumberChangedSuccess');
});

test('a recovery that the service has carried out is never told as a failure', async () => {
  const store = createTestStore({
    api: { resetCredential: async () => ({ Success: true, Message: 'Sent' }) },
    storage: fullDevice,
    stack: ['MainPage', 'RecoverBoth'],
  });
  await store.dispatch(resetLoginCredentials({} as never));
  expect(store.toasts).toMatchObject([{ type: 'success', message: 'Sent' }]);
  expect(store.routes().map(({ name }) => name)).toEqual(['MainPage']);
});

test.each([
  ['is refused', { Success: false, Message: 'Unknown' }, 'error', 'Unknown'],
  ['is lost: a new password may be on its way', undefined, 'warning', appStrings.kit.mayBeSent],
])('a recovery whose answer %s', async (_what, answer, type, message) => {
  const store = createTestStore({ api: { resetCredential: async () => answer }, stack: ['MainPage', 'RecoverBoth'] });
  await store.dispatch(resetLoginCredentials({} as never));
  expect(store.toasts).toMatchObject([{ type, message }]);
  expect(store.routes().at(-1)?.name).toBe('RecoverBoth');
});

test.each([
  ['before they sign in', null, false, ['MainPage', 'AddToBasket', 'LoginMainPage', 'UserNameLogin']],
  ['of a session that is over', 7, true, ['MainPage', 'AddToBasket', 'LoginMainPage', 'UserNameLogin']],
  ['as they want to change it', 7, false, ['MainPage', 'ChangePassword']],
])(
  'who has forgotten the password %s is led back there, and what is open waits',
  async (_when, donorId, hasEnded, open) => {
    const store = createTestStore({
      api: { resetCredential: async () => ({ Success: true, Message: 'Sent' }) },
      stack: [...open, 'RecoverAccount', 'RecoveryOptionsPassword'],
    });
    for (const [prop, value] of Object.entries({ donorId, hasEnded }))
      store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop, value });
    store.dispatch({ type: 'INCREMENT_BASKET_COUNT' });
    await store.dispatch(resetLoginCredentials({} as never));
    expect(store.routes().map(({ name }) => name)).toEqual(open);
    expect(store.getState().cart.cartNumber).toBe(1);
  },
);

test('missing data that is refused says why, and marks no code where none was asked for', async () => {
  const store = createTestStore({ api: { completeUserData: async () => ({ Success: false, Message: 'Unknown' }) } });
  const data = { donorId: 7, fullname: 'Amal', email: 'a@b.qa', countryId: 1, mobile: '', callingCode: '' };
  for (const code of ['', '123456']) {
    await store.dispatch(submitCompleteUserData({ ...data, code }));
    expect(store.getState().auth.otpVerificationFailed).toBe(code !== '');
  }
  expect(store.toasts.map(({ message }) => message)).toEqual(['Unknown', 'Unknown']);
});

const check = { mobile: '55123456', callingCode: '974', code: '123456' };
const [mine, other] = [
  { Token: 'T', DonorId: 7, FullName: 'Amal', UserName: 'amal' },
  { Token: 'U', DonorId: 8, FullName: 'Omar', UserName: 'omar' },
];

test.each([
  ['was made', {}, [mine], 7, 1],
  ['was not made', {}, [], 9, 2],
  ['may be any of two', {}, [mine, other], null, 1],
  ['was made, on the number of another', { username: 'amal' }, [other, mine], 7, 1],
  ['was not made, on the number of another', { username: 'amal' }, [other], 9, 2],
  ['is still unknown', {}, undefined, null, 1],
])('after a lost answer, a second press joins nobody twice: the account %s', async (...row) => {
  const [_what, form, accounts, donorId, created] = row;
  const answers = [undefined, { Succeed: true, Token: 'N', DonorId: 9, FullName: '' }];
  const api = {
    MobileLoginOTP: async () => ({ Succeed: true }),
    MobileLoginVerification: async () => accounts && { Succeed: true, MobileAccounts: accounts },
    CreateUser: async () => answers.shift(),
  };
  const store = createTestStore({ api });
  await store.dispatch(submitRegistration({ ...check, ...form }));
  await store.dispatch(submitRegistration({ ...check, ...form }));
  expect([store.getState().auth.donorId, 2 - answers.length]).toEqual([donorId, created]);
});

test.each([
  ['a phone alone', undefined, [null, null, 9], appStrings.kit.mayHaveJoined],
  ['a social account, which is known by its own id', 'G-1', [null, 9], appStrings.kit.mayHaveAccount],
])('a code counts once, and the words tell what works: who joins by %s', async (...row) => {
  const [_what, providerId, expected, told] = row;
  const codes = new Set(['111111', '222222']);
  const answers = [undefined, { Succeed: true, Token: 'N', DonorId: 9, FullName: '' }];
  const use = async (_mobile: string, code: string) =>
    codes.delete(code) ? { Succeed: true, MobileAccounts: [] } : { Succeed: false, Message: 'Wrong code' };
  const store = createTestStore({
    api: { MobileLoginOTP: use, MobileLoginVerification: use, CreateUser: async () => answers.shift() },
  });
  const join = (code: string) =>
    providerId
      ? submitSocialRegistrationWithMobile({ firstName: 'Amal', providerId, accountType: 3 }, { ...check, code })
      : submitRegistration({ ...check, code });
  const owners = [];
  for (const code of ['111111', '111111', '222222'].slice(0, expected.length)) {
    await store.dispatch(join(code));
    owners.push(store.getState().auth.donorId);
  }
  expect(owners).toEqual(expected);
  expect(store.toasts.map(({ message }) => message)).toEqual([told]);
  expect(store.getState().auth.otpFailure).toBe(providerId ? undefined : appStrings.kit.codeUsed);
});

test.each([
  ['by phone alone', {}, '1'],
  ['by user name', { username: 'amal', password: 'Amal-2024!' }, '3'],
])('a password is changed by what the donor has: who joined %s', async (_how, form, loginType) => {
  const api = { MobileLoginOTP: async () => ({ Succeed: true }), CreateUser: async () => ({ ...mine, Succeed: true }) };
  const store = createTestStore({ api });
  await store.dispatch(submitRegistration({ ...check, ...form }));
  expect(store.device.get('loginType')).toBe(loginType);
});

test('a taken user name is told as such, not as a wrong code', async () => {
  const api = {
    MobileLoginOTP: async () => ({ Succeed: true }),
    CreateUser: async () => ({ Succeed: false, Message: 'Taken' }),
  };
  const store = createTestStore({ api });
  await store.dispatch(submitRegistration({ ...check, username: 'amal' }));
  expect(store.getState().auth).toMatchObject({ otpVerificationFailed: true, otpFailure: 'Taken' });
});
