import type { RouteName } from '../../store/ports';
import { act } from '../../store/run';

interface OpenRoute {
  name: RouteName;
  params?: object;
}

/** What a screen that asks for a sign-in tells the login hub, beside the parameters of the route that comes after it. */
export interface ReturnParams {
  navigateToCurrentScreenAfterAuthSuccess?: boolean;
  navigateToScreenAfterAuthSuccess?: RouteName;
}

/** The pages on which somebody signs in or joins: nobody who has done so comes back to one. */
export const signInRoutes: readonly RouteName[] = [
  'LoginMainPage',
  'UserNameLogin',
  'MobileLogin',
  'OtpAuth',
  'ChooseAccount',
  'RegisterMainPage',
  'CompleteDataStep1',
  'CompleteDataStep2',
  'CompleteDataStep3',
  'MobileRegister',
  'CompleteDataAfterSignupMobile',
];

/** Whoever has left the sign-in before it was done is on some other page by now. */
export const isSigningIn = (front: RouteName | undefined): boolean => signInRoutes.some(name => name === front);

/**
 * Once somebody has signed in: back to the screen that asked, or on to the one that needed it, or home. The last hub in
 * the stack knows what it was opened for. Whoever has left the sign-in stays where they are.
 */
export const returnAfterLogin = act(({ navigation }, stack: readonly OpenRoute[]) => {
  const hub = stack.findLast(({ name }) => name === 'LoginMainPage' || name === 'Login');
  const { navigateToCurrentScreenAfterAuthSuccess: comesBack, navigateToScreenAfterAuthSuccess: target }: ReturnParams =
    hub?.params ?? {};
  navigation.remove(signInRoutes);
  // The older hub leads on by itself.
  if (hub?.name === 'Login' || comesBack || !isSigningIn(stack.at(-1)?.name)) return;
  if (target) navigation.navigate(target, { ...hub?.params });
  else navigation.navigate('MainPage');
});
