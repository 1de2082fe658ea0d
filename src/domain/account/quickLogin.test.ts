import { expect, test, vi } from 'vitest';
import { appStrings } from '../../localization/strings';
import type { BiometryKind } from '../../platform/biometrics';
import { createTestStore } from '../../store/testStore';
import { findQuickLogin, findQuickLoginOffer, keepQuickLogin, quickLogin } from './quickLogin';
import { leadBack } from './returnAfterLogin';

const copy = { idToken: 'sealed:T', idDonorId: 'sealed:7', idFullname: 'sealed:Amal' };
const byFace = { ENABLE_LOGIN_BY_FACEID: 'true' };
const byFinger = { ENABLE_LOGIN_BY_FINGERPRINT: 'true' };

test.each<[os: 'ios' | 'android', kind: BiometryKind | Error, kept: Record<string, string>, offered?: string]>([
  ['ios', 'FaceID', { ...copy, ...byFace }, 'face'],
  ['ios', 'FaceID', { ...copy, ...byFinger }, undefined],
  ['ios', 'TouchID', { ...copy, ...byFinger }, undefined],
  ['android', 'Biometrics', { ...copy, ...byFinger }, 'fingerprint'],
  ['android', 'Biometrics', byFinger, undefined],
  ['android', new Error('none'), { ...copy, ...byFinger }, undefined],
])('%s with %s offers a quick login only where the donor has switched it on: %#', async (os, kind, kept, offered) => {
  const device = { os, getUniqueId: async () => 'device-1' };
  const getKind = async () => {
    if (kind instanceof Error) throw kind;
    return kind;
  };
  expect(await createTestStore({ kept, device }).dispatch(findQuickLogin(getKind))).toBe(offered);
});

test('the kept copy signs the donor in, and a broken one nobody', async () => {
  const stack = ['MainPage', 'LoginMainPage'];
  const store = createTestStore({ kept: copy, stack });
  leadBack(store, store.routes);
  await store.dispatch(quickLogin());
  expect(store.getState().auth).toMatchObject({ token: 'T', donorId: '7', fullname: 'Amal' });
  expect(store.routes().map(({ name }) => name)).toEqual(['MainPage']);

  const broken = createTestStore({ kept: { idToken: 'sealed:T' }, stack });
  await broken.dispatch(quickLogin());
  expect([broken.getState().auth.donorId, broken.routes().length, broken.toasts.length]).toEqual([null, 2, 1]);
});

test('a session that is over signs nobody in: the guest keeps the basket, and the copy goes', async () => {
  const guest = { tempDonorId: '900', language: 'ar' };
  const MergeDonorBasket = vi.fn(async () => ({ status: 401, data: {} }));
  const api = { MergeDonorBasket };
  const store = createTestStore({ api, kept: { ...copy, ...guest }, stack: ['MainPage', 'LoginMainPage'] });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'tempDonorId', value: '900' });
  await store.dispatch(quickLogin());
  expect(MergeDonorBasket).toHaveBeenCalledTimes(5);
  expect(store.getState().auth).toMatchObject({ token: null, donorId: null, fullname: null, tempDonorId: '900' });
  expect(Object.fromEntries(store.device)).toEqual(guest);
  expect(store.toasts).toMatchObject([{ message: appStrings.kit.quickLoginOver }]);
  expect(store.routes()).toHaveLength(2);
});

test('some seconds of refusals cost nobody the copy: the service may have refused everybody', async () => {
  const statuses = [401, 401, 401, 401, 200];
  const api = { MergeDonorBasket: async () => ({ status: statuses.shift(), data: {} }) };
  const wait = vi.fn(async () => {});
  const store = createTestStore({ api, kept: copy, wait });
  await store.dispatch(quickLogin());
  expect([store.getState().auth.token, store.device.get('idToken')]).toEqual(['T', 'sealed:T']);
  expect(wait.mock.calls).toEqual(Array(4).fill([1000]));
});

test('the loaded profile corrects a former name, in the copy as well', async () => {
  const api = { GetDonorProfileDataFull: async () => ({ DonorId: 7, FullName: 'Amal Hassan' }) };
  const store = createTestStore({ api, kept: copy });
  await store.dispatch(quickLogin());
  await expect.poll(() => store.device.get('idFullname')).toBe('sealed:Amal Hassan');
  expect(store.getState().auth.fullname).toBe('Amal Hassan');
});

const session = { token: 'sealed:T', donorId: 'sealed:7', fullname: 'sealed:Amal' };

test.each<[who: string, kept: Record<string, string>, offered?: string]>([
  ['a guest', { ...byFinger }, undefined],
  ['a guest on the phone of a donor', { ...copy, ...byFinger }, undefined],
  ['a donor', { ...session, ...byFinger }, 'fingerprint'],
  ['a donor who wants none', session, undefined],
  ['a donor who has it', { ...session, ...copy, ...byFinger }, undefined],
  ['another donor', { ...session, ...copy, ...byFinger, donorId: 'sealed:8' }, 'fingerprint'],
])('%s is offered a quick login: %#', async (_who, kept, offered) => {
  const store = createTestStore({ kept });
  expect(await store.dispatch(findQuickLoginOffer(async () => 'Biometrics'))).toBe(offered);
});

test('the copy of a session replaces that of another donor, and the app starts anew', async () => {
  const store = createTestStore({ kept: { ...session, idToken: 'sealed:U', idDonorId: 'sealed:8' } });
  await store.dispatch(keepQuickLogin());
  expect(Object.fromEntries(store.device)).toEqual({ ...session, ...copy });
  expect(store.reports).toEqual([['restart']]);
});
