import { expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import { createTestStore } from '../../store/testStore';
import { endSession } from './session';

/** A device on which these keys can be neither written nor removed. */
function stubborn(...keys: string[]) {
  const kept = new Map([
    ['token', 'T'],
    ['donorId', '7'],
    ['mobile', '33123456'],
    ['idToken', 'T'],
  ]);
  const change = (key: string, apply: () => unknown) =>
    keys.includes(key) ? Promise.reject(new Error('locked')) : Promise.resolve(void apply());
  const storage = deviceStorage({
    get: async key => kept.get(key) ?? null,
    set: (key, value) => change(key, () => kept.set(key, value)),
    remove: key => change(key, () => kept.delete(key)),
  });
  return { kept, storage };
}

test.each([
  ['forgets all that it can', ['SHOW_NOTIFICATION_INDICATOR', 'mobile'], ['mobile', 'idToken'], 'restart', 0],
  [
    'says so when the session stays',
    ['token'],
    ['token', 'idToken', 'SHOW_NOTIFICATION_INDICATOR'],
    'facebook.logOut',
    1,
  ],
])('a sign-out %s', async (_what, locked, left, last, toasts) => {
  const { kept, storage } = stubborn(...locked);
  const store = createTestStore({ storage });
  await store.dispatch(endSession());
  expect([...kept.keys()]).toEqual(left);
  expect(store.types()).toContain('RESET_PERSIST_DATA');
  expect(store.reports.at(-1)).toEqual([last]);
  expect(store.toasts).toHaveLength(toasts);
});
