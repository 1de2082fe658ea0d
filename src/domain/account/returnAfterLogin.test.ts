import { beforeEach, expect, test } from 'vitest';
import type { RouteName } from '../../store/ports';
import { createTestStore } from '../../store/testStore';
import { clearNavigationParams, noteReturn, type ReturnParams, returnAfterLogin } from './returnAfterLogin';

beforeEach(clearNavigationParams);

/** Opens routes one after the other, as a guest, and signs in on the last. */
function signInOn(...opened: [name: RouteName, params?: object][]) {
  const store = createTestStore();
  for (const [name, params] of opened) {
    store.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate(name, params));
    store.dispatch(noteReturn(store.routes()));
  }
  return {
    ...store,
    signIn() {
      store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
      store.dispatch(returnAfterLogin(store.routes()));
      return store.routes().map(({ name }) => name);
    },
  };
}

const hub = (params: ReturnParams & { amount?: number }): [RouteName, object] => ['LoginMainPage', params];

test('the screen that needed the sign-in opens in place of the login screens, with what the hub was given', () => {
  const asking = hub({ navigateToScreenAfterAuthSuccess: 'OrderHomeCollector', amount: 1000 });
  const { signIn, routes } = signInOn(['Campaigns'], asking, ['MobileLogin'], ['OtpAuth']);
  expect(signIn()).toEqual(['MainPage', 'Campaigns', 'OrderHomeCollector']);
  expect(routes().at(-1)?.params).toMatchObject({ amount: 1000 });
});

test('a screen that asked for itself comes back as it was', () => {
  const { signIn, routes } = signInOn(
    ['CreateMirel', { item: 7 }],
    hub({ navigateToCurrentScreenAfterAuthSuccess: true }),
    ['UserNameLogin'],
  );
  expect(signIn()).toEqual(['MainPage', 'CreateMirel']);
  expect(routes().at(-1)?.params).toEqual({ item: 7 });
});

test('a sign-in that nobody asked for, or whose hub was closed, ends at home', () => {
  expect(signInOn(['Settings'], hub({})).signIn()).toEqual(['MainPage']);
  const { signIn } = signInOn(hub({ navigateToScreenAfterAuthSuccess: 'Notifications' }));
  clearNavigationParams();
  expect(signIn()).toEqual(['MainPage']);
});

test('the older sign-in page stays, to lead on by itself', () => {
  const { signIn } = signInOn(hub({ navigateToScreenAfterAuthSuccess: 'Notifications' }), ['Login'], ['MobileLogin']);
  expect(signIn()).toEqual(['MainPage', 'LoginMainPage', 'Login']);
});
