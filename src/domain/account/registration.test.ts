import { expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import { createTestStore } from '../../store/testStore';
import { saveNewPhoneNumber } from './registration';

test('a new number counts once the service has taken it, even on a device that keeps nothing', async () => {
  const full = async () => Promise.reject(new Error('Full'));
  const store = createTestStore({
    api: { SaveNewMobile: async () => ({ Succeed: true }) },
    storage: deviceStorage({ get: async () => null, set: full, remove: full }),
  });
  await store.dispatch(saveNewPhoneNumber({ mobile: '33123457', callingCode: '974', code: '123456' }));
  expect(store.toasts).toEqual([]);
  expect(store.getState().auth).toMatchObject({ mobile: '33123457', otpVerificationFailed: false });
  expect(store.routes().at(-1)?.name).toBe('PhoneNumberChangedSuccess');
});
