import { type ScreenNames, sameName } from '../platform/reports';

/** Marketing hears nothing of them. */
const unmarketed = (name: string): ScreenNames => ({ ...sameName(name), marketing: undefined });

/** Screens that the services know by names of their own. Any other is reported under the one name it gives. */
export const screenNames: Partial<Record<string, ScreenNames>> = {
  Cart: unmarketed('Cart'),
  EmptyCart: unmarketed('EmptyCart'),
  CartLoading: unmarketed('CartLoading'),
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
  'Donation History': unmarketed('Donation History'),
  'My Reports': { ...sameName('My Reports'), marketing: 'My Reports_{language}' },
  'My Sponsorships': unmarketed('My Sponsorships'),
  'Sponsorship details': { recording: 'sponsorship_Profile_details_{code}' },
  'Sponsorship Late Payement': unmarketed('Sponsorship Late Payement'),
  SponsoredGift: unmarketed('SponsoredGift'),
  'sponsership Needs': unmarketed('sponsership Needs'),
  'sponsorship Pay In Advance': unmarketed('sponsorship Pay In Advance'),
  SplashScreen: { recording: 'SplashScreen', analytics: 'SplashScreen', marketing: 'SplashScreen' },
};
