import { expect, test } from 'vitest';
import { createToastQueue } from '../components/toast/toastQueue';
import { appStrings } from '../localization/strings';
import type { RouteName } from './ports';
import { submission } from './request';
import { act, type Run } from './run';
import { createTestStore } from './testStore';
import { actHere } from './visit';

/** Closes the form once the service has answered, and opens a page through another action. */
const order = submission('CHANGE_PASSWORD', ({ api }) => api.ValidateDonor, undefined, {
  after({ dispatch, navigation }) {
    navigation.goBack();
    dispatch(act(run => run.navigation.navigate('aboutUs'))());
  },
});

const wander = (go: (run: Run) => void) => act(go)();

test('a tap on a toast opens its page, wherever the donor has gone meanwhile', async () => {
  const confirm = actHere(async ({ navigation, showToast }) => {
    await Promise.resolve();
    showToast({ title: 'Added', onPress: () => navigation.navigate('CartPage1') });
  });
  const store = createTestStore({ stack: ['MainPage', 'ChangePhone'] });
  const confirmed = store.dispatch(confirm());
  store.dispatch(wander(({ navigation }) => navigation.navigate('Recommandation')));
  await confirmed;
  store.toasts[0]?.onPress?.();
  expect([store.routes().at(-1)?.name, store.toasts.length]).toEqual(['CartPage1', 1]);
});

test('a tap on a toast of an action that goes on takes that to no other page', async () => {
  const store = createTestStore({ stack: ['MainPage', 'ChangePhone'] });
  const warn = actHere(async ({ navigation, showToast }) => {
    showToast({ title: 'Look it over', onPress: () => navigation.navigate('CartPage1') });
    await Promise.resolve();
    navigation.navigate('aboutUs');
  });
  const warned = store.dispatch(warn());
  store.toasts[0]?.onPress?.();
  await warned;
  expect([store.routes().at(-1)?.name, store.toasts.length]).toEqual(['CartPage1', 2]);
  store.toasts[1]?.onPress?.();
  expect(store.routes().at(-1)?.name).toBe('aboutUs');
});

test.each<[string, Parameters<typeof wander>[0], string[], number]>([
  ['has stayed', () => {}, ['MainPage', 'aboutUs'], 0],
  [
    'is on another page',
    ({ navigation }) => navigation.navigate('Recommandation'),
    ['MainPage', 'ChangePhone', 'Recommandation'],
    1,
  ],
  [
    'fills in the same form about something else',
    ({ navigation }) => navigation.replace('ChangePhone'),
    ['MainPage', 'ChangePhone'],
    1,
  ],
  ['has gone home', ({ navigation }) => navigation.goBack(), ['MainPage'], 1],
])('an answer moves only the page that asked: the donor %s', async (_where, go, routes, offers) => {
  let answer = (_reply: object) => {};
  const store = createTestStore({
    stack: ['MainPage', 'ChangePhone'],
    api: { ValidateDonor: () => new Promise(resolve => (answer = resolve)) },
  });
  const ordered = store.dispatch(order());
  store.dispatch(wander(go));
  answer({});
  await ordered;
  expect(store.routes().map(({ name }) => name)).toEqual(routes);
  expect(store.toasts).toHaveLength(offers);
  store.toasts[0]?.onPress?.();
  expect(store.routes().at(-1)?.name).toBe('aboutUs');
});

test.each([
  ['what has changed', 'PasswordChangeSuccess', {}, appStrings.ProfileStrings.passwordChangeSuccess],
  ['what has come', 'WebView', { url: 'https://example.org', title: 'Annual report' }, 'Annual report'],
  ['what a sign-in still needs', 'ChooseAccount', {}, appStrings.authStrings.chooseAccount],
  ['that a payment was refused', 'DonationsFailed', {}, appStrings.CartStrings.failedDonation],
] as const)('a donor who has gone on hears %s', async (_what, page, params, title) => {
  const store = createTestStore({ stack: ['MainPage', 'ChangePhone'] });
  const open = actHere(async ({ navigation }) => {
    await Promise.resolve();
    navigation.navigate<RouteName>(page, params);
  });
  const opened = store.dispatch(open());
  store.dispatch(wander(({ navigation }) => navigation.navigate('Recommandation')));
  await opened;
  expect(store.toasts).toMatchObject([{ title }]);
});

test.each(['error', 'warning'] as const)('an older %s goes when the next try leads on, a new one stays', async type => {
  const toasts = createToastQueue();
  const store = createTestStore({ ...toasts });
  const attempt = actHere(async ({ navigation, showToast }, wrong?: string) => {
    if (wrong) showToast({ type, title: wrong });
    if (wrong !== 'code') navigation.navigate('aboutUs');
  });
  await store.dispatch(attempt('code'));
  await store.dispatch(attempt('payment'));
  expect(toasts.getToasts()).toMatchObject([{ title: 'payment' }]);
  await store.dispatch(attempt());
  expect(toasts.getToasts()).toEqual([]);
});
