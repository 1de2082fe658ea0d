import type { Ciphers } from '../services/ciphers';
import type { WebServices } from '../services/webServices';

/** What the actions need of the navigation; every method works on the root stack. */
export interface Navigation {
  navigate(route: string, params?: object): void;
  /** Puts a route in the place of the current one. */
  replace(route: string, params?: object): void;
  goBack(): void;
  pop(count: number): void;
  /** Leaves one route on the stack. */
  reset(route: string, params?: object): void;
  /** Changes parameters of the current route. */
  setParams(params: object): void;
  /** Takes every route of these names out of the stack, wherever it stands. */
  remove(routes: readonly string[]): void;
}

export interface ToastOptions {
  title?: string;
  message?: string;
  type?: 'success' | 'error' | 'info' | 'warning';
  onPress?: () => void;
}

/** The device's key-value store. */
export interface Storage {
  read<Key extends string>(keys: readonly Key[]): Promise<Record<Key, string | null>>;
  write(values: Record<string, string>): Promise<void>;
  remove(keys: readonly string[]): Promise<void>;
}

/** One item as marketing automation knows it. */
export interface MarketingProduct {
  id: string | null;
  name: string | undefined;
  taxonomy: string[] | undefined;
  image: string;
  price: number | undefined;
  currency: 'QAR';
  /** Numbers are sent as whole numbers. */
  attributes: Record<string, string | number | boolean>;
}

export type AttributionEvent = 'addToBasket' | 'donateNow' | 'deleteFromBasket' | 'purchase' | 'registration';

type Properties = Record<string, unknown>;

/** What is told to the outside services. None of it fails or waits. */
export interface Reports {
  analytics(event: 'login' | 'sign_up' | 'add_to_cart', properties: Properties): void;
  /** An event on the recording of the session. */
  recording(event: string, properties: Properties): void;
  attribution(event: AttributionEvent, revenue?: number): void;
  marketing: {
    event(name: string, parameters: Properties): void;
    signedUp(): void;
    productVisited(product: MarketingProduct): void;
    productAdded(product: MarketingProduct): void;
    basketVisited(products: MarketingProduct[]): void;
  };
}

export interface Device {
  uniqueId(): Promise<string>;
  /** The push service's id of this device; none before it is registered. */
  pushUserId(): Promise<string | undefined>;
  /** Starts the app anew, with an empty store. */
  restart(): void;
  /** Ends the session of the social account. */
  socialSignOut(): void;
}

/** Everything outside the store that an action can reach. */
export interface Services {
  api: WebServices;
  ciphers: Pick<Ciphers, 'encryptWithCTR' | 'decryptWithCTR'>;
  storage: Storage;
  navigation: Navigation;
  showToast(options: ToastOptions): void;
  reports: Reports;
  device: Device;
  wait(milliseconds: number): Promise<void>;
}
