import { createContext } from 'react';
import type { IconOptions, LinkOptions } from '../domain/session/opening';
import type { DonationIcon } from '../services/records/catalogue';
import type { Navigation, ParamsOf, RouteName } from '../store/ports';

/** How a screen opens others. `replace`, `goBack` and `setParams` are about the screen that asks, wherever it stands. */
export interface AppNavigation extends Navigation {
  /** Opens a route for a donor; a guest signs in first. */
  openOrLogin<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): void;
  /** Opens the screen that a link stands for; a link that nobody knows opens as a web page. */
  openLink(link: string | null | undefined, options?: LinkOptions): void;
  /** Opens the screen that a category's tile stands for. */
  openIcon(icon: DonationIcon, options?: IconOptions): void;
}

const nowhere = () => {};

/** Outside the app's stack, as when a screen is drawn alone, navigation does nothing. */
export const AppNavigationContext = createContext<AppNavigation>({
  current: () => undefined,
  visit: () => () => true,
  navigate: nowhere,
  replace: nowhere,
  goBack: nowhere,
  pop: nowhere,
  reset: nowhere,
  setParams: nowhere,
  remove: nowhere,
  openOrLogin: nowhere,
  openLink: nowhere,
  openIcon: nowhere,
});
