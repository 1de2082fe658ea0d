import { expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import { createTestStore } from '../../store/testStore';
import { resetLoginCredentials, saveNewPhoneNumber, submitCompleteUserData } from './registration';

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
