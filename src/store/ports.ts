import type { Analytics } from '../platform/analytics';
import type { Attribution } from '../platform/attribution';
import type { Device } from '../platform/device';
import type { Facebook } from '../platform/facebook';
import type { Google } from '../platform/google';
import type { DeviceStorage } from '../platform/keyValueStore';
import type { Marketing } from '../platform/marketing';
import type { PushService } from '../platform/pushService';
import type { SessionRecording } from '../platform/sessionRecording';
import type { WebCookies } from '../platform/webCookies';
import type { Ciphers } from '../services/ciphers';
import type { WebServices } from '../services/webServices';

/** Each route's parameters. The router fills them in from its table of screens, so that nothing here knows a screen. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to.
export interface Routes {}

/** The routes on which somebody signs in or joins. */
// biome-ignore lint/suspicious/noEmptyInterface: as above
export interface SignInRoutes {}

export type RouteName = keyof Routes;

/** What follows a route's name. A name that only shows while the app runs may come with any parameters. */
export type ParamsOf<Name extends RouteName> = RouteName extends Name
  ? [params?: object]
  : object extends Routes[Name]
    ? [params?: Extract<Routes[Name], object>]
    : [params: Extract<Routes[Name], object>];

/** An open page of the root stack. */
export interface OpenRoute {
  name: RouteName;
  params?: object;
}

/** What the actions need of the navigation; every method works on the root stack. */
export interface Navigation {
  /** The page on top of the stack. */
  current(): OpenRoute | undefined;
  /** Tells at any later time whether the donor is on the page that is in front now, and about the same thing there. */
  visit(): () => boolean;
  /** Opens a route on top of the others. Only the tabs come back, and a second tap opens nothing. */
  navigate<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): void;
  /** Puts a route in the place of the current one. */
  replace<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): void;
  goBack(): void;
  pop(count: number): void;
  /** Leaves one route on the stack. */
  reset<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): void;
  /** Changes parameters of the current route. */
  setParams(params: object): void;
  /** Takes these pages out of the stack, wherever they stand. */
  remove(isGone: (route: OpenRoute) => boolean): void;
}

export interface ToastOptions {
  title?: string;
  message?: string;
  type?: 'success' | 'error' | 'info' | 'warning';
  onPress?: () => void;
}

/** Everything outside the store that an action can reach. Reports neither fail nor wait. */
export interface Services {
  /** The client of the web service. */
  api: WebServices;
  ciphers: Pick<Ciphers, 'encryptWithCTR' | 'decryptWithCTR'>;
  storage: DeviceStorage;
  navigation: Navigation;
  showToast(options: ToastOptions): void;
  /** Remembers the error or doubt that the donor reads now: what comes back takes it away, if it is still there. */
  problemInSight(): () => void;
  showNativeToast(text: string, options?: { long?: boolean; centred?: boolean }): void;
  analytics: Pick<Analytics, 'logEvent'>;
  attribution: Pick<Attribution, 'trackEvent'>;
  marketing: Marketing;
  sessionRecording: Pick<SessionRecording, 'logEvent'>;
  device: Pick<Device, 'os' | 'getUniqueId'>;
  pushService: Pick<PushService, 'getPlayerId'>;
  facebook: Pick<Facebook, 'logOut'>;
  google: Pick<Google, 'logOut'>;
  webCookies: WebCookies;
  /** Starts the app anew, with an empty store. */
  restart(): Promise<void>;
  wait(milliseconds: number): Promise<void>;
}
