import { expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import { createTestStore } from '../../store/testStore';
import { AddNewKeshRequest, orderCollector, requestCollection } from './collectors';

test('a refused collector is on the way to nobody', async () => {
  const store = createTestStore({ api: { DonorRequestAgent: async () => ({ IsSuccess: false, Message: 'Too far' }) } });
  await store.dispatch(orderCollector('M', 51.5, 25.3));
  expect(store.toasts).toMatchObject([{ type: 'error', message: 'Too far' }]);
  expect(store.routes()).toHaveLength(1);
});

test('a lost answer to an order is neither yes nor no, until the next order', async () => {
  let answer: () => Promise<unknown> = () => Promise.reject(new Error('offline'));
  const store = createTestStore({ api: { DonorRequestAgent: () => answer() } });
  await store.dispatch(orderCollector('M', 51.5, 25.3));
  expect(store.getState().collectors).toMatchObject({ loading: false, isUnsure: true });
  expect(store.toasts).toEqual([]);

  answer = async () => ({});
  await store.dispatch(orderCollector('M', 51.5, 25.3));
  expect(store.getState().collectors.isUnsure).toBe(false);
  expect(store.routes().at(-1)?.name).toBe('OrderHomeCollectorSuccess');

  answer = async () => store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await store.dispatch(orderCollector('M', 51.5, 25.3));
  expect(store.toasts).toMatchObject([{ type: 'warning', message: appStrings.places.unsureOrder }]);
});

test.each([
  ['has arrived', 5, { data: 77 }, undefined, 'CollectorRequestSuccess'],
  ['has not arrived', 5, { data: 0 }, appStrings.CartStrings.errorOccured, undefined],
  ['is unknown', 5, undefined, appStrings.places.unsureRequest, undefined],
  ['of a guest is unknown', null, { data: 0 }, appStrings.places.unsureRequest, undefined],
])('when the answer is lost, a request that %s is told as such', async (_what, donorId, pending, message, route) => {
  const store = createTestStore({ api: { GetDonorPendingKeshRequest: async () => pending } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: donorId });
  await store.dispatch(AddNewKeshRequest({} as never));
  expect(store.toasts.map(toast => toast.message)).toEqual(message ? [message] : []);
  if (route) expect(store.routes().at(-1)).toEqual({ name: route, params: { orderId: 77 } });
});

test('a collector is asked for only once the number is proven, and again by the same code', async () => {
  const form = {
    requestorName: 'Amal',
    donationsData: '1,3',
    zone: '60',
    street: '810',
    buildingNo: '12',
    unitNo: '4',
    phoneNumber: '33123456',
  };
  const phone = { mobile: '33123456', callingCode: '974' };
  const requests: unknown[] = [];
  const codes = new Set(['123456']);
  const answers = [
    { IsSuccess: false, Message: 'Not now' },
    { IsSuccess: true, Data: 77 },
  ];
  const api = {
    MobileLoginVerification: async (_mobile: string, code: string) => ({ Succeed: codes.delete(code) }),
    AddNewKeshRequest: async (request: unknown) => {
      requests.push(request);
      return answers.shift();
    },
  };
  const store = createTestStore({ api });
  await store.dispatch(requestCollection(form, { ...phone, code: '111111' }));
  expect(store.getState().auth.otpVerificationFailed).toBe(true);
  expect(requests).toEqual([]);

  for (const _press of answers.slice()) await store.dispatch(requestCollection(form, { ...phone, code: '123456' }));
  const request = expect.objectContaining({ KESHDonationTypeIds: '1,3', BlueBoardZone: '60', AreaName: '' });
  expect(requests).toEqual([request, request]);
  expect(store.routes().at(-1)).toEqual({ name: 'CollectorRequestSuccess', params: { orderId: 77 } });
});
