import { expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import { act } from '../../store/run';
import { createTestStore } from '../../store/testStore';
import { keepPhoneNumber, restoreSession, userLogout } from './session';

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
  await store.dispatch(userLogout());
  expect([...kept.keys()]).toEqual(left);
  expect(store.types()).toContain('RESET_PERSIST_DATA');
  expect(store.reports.at(-1)).toEqual([last]);
  expect(store.toasts).toHaveLength(toasts);
});

test('an answer that comes during a sign-out brings nothing of the donor back', async () => {
  const { kept, storage } = stubborn();
  const answer = act(async run => {
    await run.storage.set('encryptDonor', 'who pays');
    await keepPhoneNumber(run, { mobile: '33123456', callingCode: '974' });
  });
  const store = createTestStore({ storage, restart: () => store.dispatch(answer()) });
  await store.dispatch(userLogout());
  expect([...kept.keys()]).toEqual(['idToken', 'SHOW_NOTIFICATION_INDICATOR']);
});

test('a key chain that refuses to be read costs the session, not the start', async () => {
  const { kept, storage } = stubborn();
  const getMany = () => Promise.reject(new Error('locked'));
  const store = createTestStore({ storage: { ...storage, getMany } });
  await store.dispatch(restoreSession());
  expect(store.getState().auth).toMatchObject({ token: null, donorId: null });
  expect([...kept.keys()]).toEqual(['idToken']);
});
