import type { ParamsOf, RouteName } from '../../store/ports';
import { isSignedIn } from '../../store/selectors';
import type { Thunk } from '../../store/store';

/** Filters and titles that a link gives to the page of a category. */
export interface IconOptions {
  countryId?: string;
  titleAr?: string;
  titleEn?: string;
  /** Causes that are nearly funded, "true" or "false". */
  almostDone?: string;
  /** Causes that lack a small sum, "true" or "false". */
  fewDirham?: string;
  isSubMirel?: boolean;
  isCreateMirelCampaign?: boolean;
}

export interface LinkOptions {
  /** The page to show when the link leads to no screen. */
  page?: { Url?: string; Title?: string };
  siriLang?: string;
}

/** Opens a route for donors alone; a guest gets there by the login hub, with the same parameters, and in no other way. */
export const openOrLogin =
  <Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): Thunk =>
  (_dispatch, getState, { navigation }) => {
    if (isSignedIn(getState())) navigation.navigate(route, ...params);
    else navigation.navigate('LoginMainPage', { ...params[0], isSkip: false, navigateToScreenAfterAuthSuccess: route });
  };
