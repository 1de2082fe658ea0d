import { expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import { createTestStore } from '../../store/testStore';
import {
  resetLoginCredentials,
  saveNewPhoneNumber,
  submitCompleteUserData,
  submitMobileVerificationAndUserRegistration as submitRegistration,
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

test('a taken user name is told as such, not as a wrong code', async () => {
  const api = {
    MobileLoginOTP: async () => ({ Succeed: true }),
    CreateUser: async () => ({ Succeed: false, Message: 'Taken' }),
  };
  const store = createTestStore({ api });
  await store.dispatch(submitRegistration({ ...check, username: 'amal' }));
  expect(store.getState().auth).toMatchObject({ otpVerificationFailed: true, otpFailure: 'Taken' });
});
