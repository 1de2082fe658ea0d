import { hear, noting, report } from './preview';

/** A number, a truth, a moment and a list stay what they are; absent values are left out. */
export type MarketingValues = Record<string, string | number | boolean | Date | readonly string[] | null | undefined>;

/** A donation as marketing knows it; its price is in QAR. */
export interface MarketingProduct {
  id?: string | null;
  name?: string;
  taxonomy?: readonly string[];
  image?: string;
  price?: number;
  attributes?: MarketingValues;
}

/** Insider. */
export interface Marketing {
  /** Lets the service send notifications, and hears the data of each that the donor opens. */
  start(onOpened: (data: Record<string, unknown>) => void): void;
  logEvent(name: string, parameters?: MarketingValues): void;

  visitHome(): void;
  visitList(taxonomy: readonly string[]): void;
  visitProduct(product: MarketingProduct): void;
  visitBasket(products: readonly MarketingProduct[]): void;
  addedToBasket(product: MarketingProduct): void;
  removedFromBasket(productId: string | null | undefined): void;
  basketCleared(): void;
  purchased(saleId: string, product: MarketingProduct): void;

  signedUp(): void;
  logIn(donorId: string): void;
  logOut(): void;
  setLanguage(language: 'ar' | 'en'): void;
  setSmsOptIn(isOn: boolean): void;
  setEmailOptIn(isOn: boolean): void;

  setPushToken(token: string): void;
  /** Hands over the data of a push message that the service sent itself. */
  handleNotification(data: object): void;
}

const tell = (name: string) => noting('marketing', name);

export const marketing: Marketing = {
  start(onOpened) {
    report('marketing', 'start');
    hear('marketing-opened', onOpened);
  },
  logEvent: (name, parameters) => report('marketing', name, parameters),
  visitHome: tell('visitHome'),
  visitList: tell('visitList'),
  visitProduct: tell('visitProduct'),
  visitBasket: tell('visitBasket'),
  addedToBasket: tell('addedToBasket'),
  removedFromBasket: tell('removedFromBasket'),
  basketCleared: tell('basketCleared'),
  purchased: tell('purchased'),
  signedUp: tell('signedUp'),
  logIn: tell('logIn'),
  logOut: tell('logOut'),
  setLanguage: tell('setLanguage'),
  setSmsOptIn: tell('setSmsOptIn'),
  setEmailOptIn: tell('setEmailOptIn'),
  setPushToken: tell('setPushToken'),
  handleNotification: tell('handleNotification'),
};
