import { type ScreenNames, sameName } from '../platform/reports';

/** Screens of which marketing hears nothing. */
const unmarketed = [
  'Cart',
  'EmptyCart',
  'CartLoading',
  // That a donation to a convoy begins is reported apart.
  'AddToBasket Convoy',
  'Donation History',
  'My Sponsorships',
  'Sponsorship Late Payement',
  'SponsoredGift',
  'sponsership Needs',
  'sponsorship Pay In Advance',
  'MyProjectsDetails',
  'My deduction details',
];

/** Screens that the services know by names of their own. Any other is reported under the one name it gives. */
export const screenNames: Partial<Record<string, ScreenNames>> = {
  ...Object.fromEntries(unmarketed.map(name => [name, { ...sameName(name), marketing: undefined }])),
  'Complete data page': { marketing: 'Complete data page' },
  DonationPlaning: {
    recording: 'DonationPlaning_{language}',
    analytics: 'Donation Planing',
    marketing: 'DonationPlaning',
  },
  DonationPlaning_Success: {
    recording: 'DonationPlaning_Success_{language}',
    analytics: 'Donation Planing Success',
    marketing: 'DonationPlaning_Success',
  },
  'Project Select && informations': {
    recording: 'Project Select && informations_{language}',
    analytics: 'Project Select && informations',
    marketing: 'Project Select && informations_{language}',
  },
  AboutUs: { ...sameName('AboutUs'), marketing: 'About Halvera' },
  'Other Apps': { ...sameName('Other Apps'), marketing: 'Other application ' },
  'My Mirel Projects': { marketing: 'My Mirel Projects' },
  MyMirelEditCampaignDetails: {
    recording: 'MyMirelEditCampaignDetails_{language}',
    analytics: 'MyMirelEditCampaignDetails',
  },
  MyMirelProjectDetails: { recording: 'MyMirelProjectDetails_{language}', analytics: 'MyMirelProjectDetails' },
  Tavrin: { marketing: 'Tavrin' },
  'My Reports': { ...sameName('My Reports'), marketing: 'My Reports_{language}' },
  'Sponsorship details': { recording: 'sponsorship_Profile_details_{code}' },
  MyProjects: { ...sameName('MyProjects'), marketing: 'MyProjects_{language}' },
  'My Deductions': { ...sameName('My Deductions'), analytics: 'MyDeductions', marketing: 'My Deductions_{language}' },
  'My Gifts': { ...sameName('Gift Summary'), marketing: 'My Gifts' },
  MyGiftDetails: { ...sameName('MyGiftDetails'), marketing: 'Gifts details' },
  SplashScreen: { recording: 'SplashScreen', analytics: 'SplashScreen', marketing: 'SplashScreen' },
  'Home Collector': { marketing: 'Home Collector' },
  'Home Collector Success': { marketing: 'Home Collector Success' },
  'Kehs Request': { marketing: 'Kehs Request' },
  AssistanceCasesMap: { recording: 'Assistance case maps_{language}', analytics: 'Assistance case maps' },
};
