import type Insider from 'react-native-insider';
import type { Product } from 'react-native-insider';
import { settings } from '../settings';
import { createChannel } from './channel';
import type { Marketing, MarketingProduct, MarketingValues } from './marketing';
import { outsideService } from './outsideService';

const NOTIFICATION_OPENED = 0;

const withPackage = outsideService(
  'Marketing',
  settings.insiderPartner,
  (): typeof Insider => require('react-native-insider').default,
);

/** Notifications that were opened, perhaps before anybody asks for them. */
const opened = createChannel<Record<string, unknown>>();

let isStarted = false;

/** Starts the service before it is told the first thing: it forgets what comes earlier. */
const withInsider = <Result>(use: (insider: typeof Insider) => Result) =>
  withPackage(insider => {
    if (!isStarted) {
      isStarted = true;
      insider.init(settings.insiderPartner ?? '', settings.insiderAppGroup ?? '', (type, event) => {
        if (type === NOTIFICATION_OPENED) opened.send({ ...event?.data });
      });
      insider.enableIDFACollection(false);
    }
    return use(insider);
  });

type Value = NonNullable<MarketingValues[string]>;

function kindOf(value: Value) {
  if (value instanceof Date) return 'Date';
  if (typeof value === 'string') return 'String';
  if (typeof value === 'boolean') return 'Boolean';
  if (typeof value === 'number') return Number.isInteger(value) ? 'Int' : 'Double';
  return 'Array';
}

function eachValue(values: MarketingValues = {}, use: (key: string, value: Value) => void): void {
  for (const [key, value] of Object.entries(values)) {
    if (value !== null && value !== undefined) use(key, value);
  }
}

function createProduct(insider: typeof Insider, product: MarketingProduct): Product {
  const { id, name = '', taxonomy = [], image = '', price = 0, attributes } = product;
  const created = insider.createNewProduct(id ?? '', name, taxonomy, image, price, 'QAR');
  eachValue(attributes, (key, value) => created[`setCustomAttributeWith${kindOf(value)}`](key, value));
  return created;
}

const withProduct = (product: MarketingProduct, use: (insider: typeof Insider, created: Product) => void) =>
  withInsider(insider => use(insider, createProduct(insider, product)));

function logEvent(name: string, parameters?: MarketingValues): void {
  withInsider(insider => {
    const event = insider.tagEvent(name);
    eachValue(parameters, (key, value) => event[`addParameterWith${kindOf(value)}`](key, value));
    event.build();
  });
}

export const marketing: Marketing = {
  start: onOpened =>
    withInsider(insider => {
      opened.subscribe(onOpened);
      insider.registerWithQuietPermission(false);
    }),
  logEvent,

  visitHome: () => withInsider(insider => insider.visitHomePage()),
  visitList: taxonomy => withInsider(insider => insider.visitListingPage(taxonomy)),
  visitProduct: product => withProduct(product, (insider, created) => insider.visitProductDetailPage(created)),
  visitBasket: products =>
    withInsider(insider => insider.visitCartPage(products.map(product => createProduct(insider, product)))),
  addedToBasket: product => withProduct(product, (insider, created) => insider.itemAddedToCart(created)),
  removedFromBasket: productId => withInsider(insider => productId && insider.itemRemovedFromCart(productId)),
  basketCleared: () => withInsider(insider => insider.cartCleared()),
  purchased: (saleId, product) => withProduct(product, (insider, created) => insider.itemPurchased(saleId, created)),

  signedUp: () => logEvent('sign_up_confirmation'),
  logIn: donorId =>
    withInsider(insider => {
      const Identifier = require('react-native-insider/src/InsiderIdentifier').default;
      insider.getCurrentUser().login(new Identifier().addUserID(donorId));
    }),
  logOut: () => withInsider(insider => insider.getCurrentUser().logout()),
  setLanguage: language => withInsider(insider => insider.getCurrentUser().setLanguage(language)),
  setSmsOptIn: isOn => withInsider(insider => insider.getCurrentUser().setSMSOptin(isOn)),
  setEmailOptIn: isOn => withInsider(insider => insider.getCurrentUser().setEmailOptin(isOn)),

  setPushToken: token => withInsider(insider => insider.setHybridPushToken(token)),
  // Doesn't start the service: begun in a closed app, without a page, it would never hear what the donor opens.
  handleNotification: data => withPackage(insider => insider.handleNotification(data)),
};
