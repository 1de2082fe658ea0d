import type { OpenRoute, RouteName } from '../../store/ports';
import { act } from '../../store/run';
import type { AppDispatch, RootState } from '../../store/store';
import { CHECKOUT } from '../../store/visit';
import { isSigningIn, partOf } from '../session/signInPages';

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

/** Leads on by itself. */
const OLDER_HUB: RouteName = 'Login';

/**
 * Once somebody has signed in, by whichever way: back to the page that asked, as it was, and on to the one that needed
 * it. The last hub in the stack knows what it was opened for. Whoever has left the sign-in stays where they are.
 */
const returnAfterLogin = act(({ navigation }, stack: readonly OpenRoute[]) => {
  const hub = stack.findLast(page => partOf(page) === 'hub');
  const asking: AskingPage = hub?.params ?? {};
  navigation.remove(page => isSigningIn(page) && page.name !== OLDER_HUB);
  if (hub?.name === OLDER_HUB || !isSigningIn(stack.at(-1))) return;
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
