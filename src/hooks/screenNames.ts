import { type ScreenNames, sameName } from '../platform/reports';

/** Screens that the services know by names of their own. Any other is reported under the one name it gives. */
export const screenNames: Partial<Record<string, ScreenNames>> = {
  Cart: { recording: 'Cart_{language}', analytics: 'Cart' },
  EmptyCart: { recording: 'EmptyCart_{language}', analytics: 'EmptyCart' },
  CartLoading: { recording: 'CartLoading_{language}', analytics: 'CartLoading' },
  // Marketing hears of it once, when the donor begins.
  'AddToBasket Convoy': { recording: 'AddToBasket Convoy_{language}', analytics: 'AddToBasket Convoy' },
  'Complete data page': { marketing: 'Complete data page' },
  'Project Select && informations': {
    recording: 'Project Select && informations_{language}',
    analytics: 'Project Select && informations',
    marketing: 'Project Select && informations_{language}',
  },
  AboutUs: { ...sameName('AboutUs'), marketing: 'About Halvera' },
  'Other Apps': { ...sameName('Other Apps'), marketing: 'Other application ' },
  Tavrin: { marketing: 'Tavrin' },
  'Donation History': { recording: 'Donation History_{language}', analytics: 'Donation History' },
  'My Reports': { ...sameName('My Reports'), marketing: 'My Reports_{language}' },
  SplashScreen: { recording: 'SplashScreen', analytics: 'SplashScreen', marketing: 'SplashScreen' },
  'Home Collector': { marketing: 'Home Collector' },
  'Home Collector Success': { marketing: 'Home Collector Success' },
  'Kehs Request': { marketing: 'Kehs Request' },
  AssistanceCasesMap: { recording: 'Assistance case maps_{language}', analytics: 'Assistance case maps' },
};
