import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchMobileNumber } from './profile';

test.each([
  ['97455', true],
  ['+9741', true],
  ['0097412345678', true],
  ['33123456', true],
  ['23123456', false],
  ['3312345', false],
  ['1331234567', false],
  ['', false],
])('the number %s is of the country: %s', async (Phone, isQatari) => {
  const store = createTestStore({ api: { FetchMobileNum: async () => ({ Data: { Phone } }) } });
  await store.dispatch(fetchMobileNumber());
  expect(store.getState().main).toMatchObject({ mobile_number: Phone, qatar_num: isQatari, mobile_loading: false });
});
