import type { RouteName } from '../../store/ports';
import { act } from '../../store/run';
import { isSignedIn } from '../../store/selectors';

interface OpenRoute {
  name: RouteName;
  params?: object;
}

/** What a screen that asks for a sign-in tells the login hub, beside the parameters of the route that comes after it. */
export interface ReturnParams {
  navigateToCurrentScreenAfterAuthSuccess?: boolean;
  navigateToScreenAfterAuthSuccess?: RouteName;
}

/** Who asked for the sign-in that is under way. Only its use and the login hub's close button forget it. */
const pending: { screen?: RouteName; target?: RouteName; params?: object } = {};

let isAway = false;

/** Whoever has left the sign-in before it was done stays where they are. */
export function withoutReturn(signIn: () => void): void {
  isAway = true;
  signIn();
  isAway = false;
}

export function clearNavigationParams(): void {
  pending.screen = undefined;
  pending.target = undefined;
  pending.params = undefined;
}

/** To be told of every change of the root stack: while nobody is signed in, remembers where a sign-in leads back to. */
export const noteReturn = act(({ getState }, stack: readonly OpenRoute[]) => {
  const [below, top] = stack.slice(-2);
  if (!top || isSignedIn(getState())) return;
  const asking = top.params as ReturnParams | undefined;
  if (asking?.navigateToCurrentScreenAfterAuthSuccess) {
    pending.screen = below?.name;
    pending.params = below?.params;
  }
  if (top.name === 'LoginMainPage' && asking?.navigateToScreenAfterAuthSuccess) {
    pending.target = asking.navigateToScreenAfterAuthSuccess;
    pending.params = top.params;
  }
});

/** Once somebody has signed in: back to the screen that asked, or on to the one that needed it, or home. */
export const returnAfterLogin = act(({ navigation }, stack: readonly OpenRoute[]) => {
  if (isAway) return clearNavigationParams();
  // The older sign-in leads on by itself, whichever page it has sent the donor to.
  if (stack.findLast(({ name }) => name === 'LoginMainPage' || name === 'Login')?.name === 'Login') {
    clearNavigationParams();
    return navigation.navigate('Login');
  }
  const { screen, target, params } = pending;
  if (screen) {
    pending.screen = undefined;
    pending.params = undefined;
    return navigation.navigate(screen, { ...params });
  }
  if (!target) return navigation.navigate('MainPage');
  pending.target = undefined;
  pending.params = undefined;
  const hub = stack.findIndex(({ name }) => name === 'LoginMainPage');
  if (hub !== -1) navigation.pop(stack.length - hub);
  navigation.navigate(target, { ...params });
});
