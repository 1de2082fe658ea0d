import type { OpenRoute, RouteName } from '../../store/ports';
import { act } from '../../store/run';
import type { AppDispatch, RootState } from '../../store/store';
import { CHECKOUT } from '../../store/visit';

/** What a page that asks for a sign-in tells the login hub, beside the parameters of the route that comes after it. */
export interface AskingPage {
  navigateToCurrentScreenAfterAuthSuccess?: boolean;
  navigateToScreenAfterAuthSuccess?: RouteName;
  /** The flow that asks. */
  skipNavigationFrom?: string;
}

/** Where the flows go on that name no route. */
const targets: Partial<Record<string, RouteName>> = {
  cartPage: CHECKOUT,
  adahyDonations: CHECKOUT,
  privateandSponsorships: CHECKOUT,
  installmentsProjects: CHECKOUT,
  mirelCampaignBasket: CHECKOUT,
  createCampaign: 'CreateMirel',
  createGift: 'SendGiftLandingPage',
};

/** The pages for whoever has forgotten a user name or password. */
export const recoveryRoutes: readonly RouteName[] = [
  'RecoverAccount',
  'RecoveryOptionsUsername',
  'RecoveryOptionsPassword',
  'RecoverBoth',
];

/** The pages on which somebody signs in or joins: nobody who has done so comes back to one. */
const signInRoutes: readonly RouteName[] = [
  ...recoveryRoutes,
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

/** What the code page is opened for by whoever signs in or joins. Other flows prove a number there, too. */
const signInCodes: unknown[] = ['fromLogin', 'fromRegister', 'fromPhoneSocialRegister'];

const isSignIn = ({ name, params }: OpenRoute): boolean =>
  signInRoutes.includes(name) && (name !== 'OtpAuth' || signInCodes.includes(Object(params).fromNav));

/** Whoever has left the sign-in before it was done is on some other page by now. */
export const isSigningIn = (front: RouteName | undefined): boolean => signInRoutes.some(name => name === front);

/**
 * Once somebody has signed in, by whichever way: back to the page that asked, as it was, and on to the one that needed
 * it. The last hub in the stack knows what it was opened for. Whoever has left the sign-in stays where they are.
 */
const returnAfterLogin = act(({ navigation }, stack: readonly OpenRoute[]) => {
  const hub = stack.findLast(({ name }) => name === 'LoginMainPage' || name === 'Login');
  const asking: AskingPage = hub?.params ?? {};
  navigation.remove(isSignIn);
  // The older hub leads on by itself.
  const front = stack.at(-1);
  if (hub?.name === 'Login' || !front || !isSignIn(front)) return;
  if (asking.navigateToCurrentScreenAfterAuthSuccess) return;
  const target = asking.navigateToScreenAfterAuthSuccess ?? targets[asking.skipNavigationFrom ?? ''];
  if (target) navigation.navigate(target, { ...asking });
});

interface SessionStore {
  getState(): RootState;
  subscribe(hear: () => void): () => void;
  dispatch: unknown;
}

/** Takes each donor back in the moment that the app learns of them. */
export function leadBack(store: SessionStore, openRoutes: () => readonly OpenRoute[]): () => void {
  let { token } = store.getState().auth;
  return store.subscribe(() => {
    const last = token;
    token = store.getState().auth.token;
    if (token && token !== last) (store.dispatch as AppDispatch)(returnAfterLogin(openRoutes()));
  });
}
