import type { Load } from '../hooks/useCode';
import type { Preset } from './presets';

/**
 * Where a route's screen is, and how it comes: as the stack does by itself when nothing is said. The route's parameters
 * are the screen's properties.
 */
export type Route = readonly [load: Load, preset?: Preset];

/** Where somebody signs in or joins: `domain/session/signInPages.ts` says what each page is to them. */
const signInRoutes = {
  LoginMainPage: [() => import('../screens/account/Login'), 'riseAndFall'],
  RegisterMainPage: [() => import('../screens/account/Register')],
  UserNameLogin: [() => import('../screens/account/UsernameLogin')],
  MobileLogin: [() => import('../screens/account/PhoneLogin')],
  OtpAuth: [() => import('../screens/account/PhoneCode')],
  ChooseAccount: [() => import('../screens/account/ChooseAccount'), 'stay'],
  CompleteDataStep1: [() => import('../screens/account/AccountStep')],
  CompleteDataStep2: [() => import('../screens/account/PersonStep')],
  CompleteDataStep3: [() => import('../screens/account/PhoneStep'), 'stay'],
  MobileRegister: [() => import('../screens/account/PhoneRegistration')],
  CompleteDataAfterSignupMobile: [() => import('../screens/account/SocialPhone')],
  CompleteSocialDateAfteSignUp: [() => import('../screens/account/SocialPerson')],
  RecoverAccount: [() => import('../screens/account/Recover')],
  RecoveryOptionsUsername: [() => import('../screens/account/RecoverUsername')],
  RecoveryOptionsPassword: [() => import('../screens/account/RecoverPassword')],
  RecoverBoth: [() => import('../screens/account/RecoverBoth')],
} as const;

/** No page, tile or link leads to these, only some of them to others: see docs/what-is-kept.md. */
const unreachedRoutes = {
  Login: [() => import('../screens/older/SignIn'), 'riseAndFall'],
  EmailOtpAuth: [() => import('../screens/account/EmailCode')],
  CampaignCauses: [() => import('../screens/older/CampaignDonations')],
  siriOnboardStep2: [() => import('../screens/home/voice/singleSteps').then(({ Second }) => ({ default: Second }))],
  siriOnboardStep3: [() => import('../screens/home/voice/singleSteps').then(({ Third }) => ({ default: Third }))],
  siriOnboardStep4: [() => import('../screens/home/voice/singleSteps').then(({ Fourth }) => ({ default: Fourth }))],
  MyFavoriteDonations: [() => import('../screens/home/Favourites')],
  TabsList: [() => import('../screens/home/ProductTabs')],
  Projects: [() => import('../screens/older/CategoryProjects'), 'stay'],
  Project: [() => import('../screens/details/DonationDetails')],
  SearchResult: [() => import('../screens/older/FoundCauses')],
  SelectDonationScreen: [() => import('../screens/catalogue/SelectDonation')],
  AmountComponent: [() => import('../components/giving/AmountCard')],
  OrderCollector: [() => import('../screens/basket/CollectionReview')],
  MyProjectDetails: [() => import('../screens/projects/OlderProject')],
  MyPrivateProjects: [() => import('../screens/projects/MyPrivateProjects')],
  SearchFilter: [() => import('../screens/search/SearchElsewhere'), 'slide'],
} as const;

/** The root stack: a screen's code is loaded when the route is first opened. */
export const routes = {
  SplashScreen: [() => import('../screens/start/Launch'), 'still'],
  MainPage: [() => import('./Tabs'), 'fade'],
  ChooseLanguage: [() => import('../screens/start/ChooseLanguage')],
  CustomizedATTPermissionScreen: [() => import('../screens/start/TrackingPrompt')],
  WebView: [() => import('../screens/web/WebPage')],

  Campaigns: [() => import('../screens/campaigns/Campaign'), 'quickFade'],
  SubCategory: [() => import('../screens/home/SubCategory')],
  Notifications: [() => import('../screens/home/notifications/Notifications')],
  AdsPage: [() => import('../screens/home/Advert'), 'rise'],
  AdsSplash: [() => import('../screens/home/StartAdvert'), 'rise'],
  Recommandation: [() => import('../screens/home/ThankYou')],
  siriOnboardStep1: [() => import('../screens/home/voice/VoiceGuide')],

  ProjectCardsPage: [() => import('../screens/catalogue/Catalogue'), 'stay'],
  ProjectCardsPage2: [() => import('../screens/catalogue/Catalogue')],
  PrivateProjectCards: [() => import('../screens/catalogue/PrivateProjects')],
  DonationDetails: [() => import('../screens/details/DonationDetails')],
  ProjectTypeDescriptionModal: [() => import('../screens/details/ProjectType'), 'modal'],
  UrgentProject: [() => import('../screens/details/UrgentProjects'), 'overlay'],
  AssistanceCasesMapViewScreen: [() => import('../screens/catalogue/CasesMap')],
  CampaignCausesList: [() => import('../screens/campaigns/CampaignCauses')],
  ProjectFAQ: [() => import('../screens/details/ProjectQuestions')],

  CustomFastDonation: [() => import('../screens/donate/CampaignDonation'), 'rise'],
  AddToBasket: [() => import('../screens/donate/AddToBasket')],
  SadakaAddToBasket: [() => import('../screens/donate/Sadaqa')],
  PeriodicSadakaAddToBasket: [() => import('../screens/donate/PeriodicSadaqa')],
  DonationPackageDetails: [() => import('../screens/donate/PackageDetails')],
  Installement: [() => import('../screens/donate/Instalments')],
  InstallementAddToBasket: [() => import('../screens/donate/InstalmentConfirmation')],
  FastDonationModal: [() => import('../screens/donate/QuickDonation')],
  ChooseProjectTypeScreen: [() => import('../screens/catalogue/ChooseProjectType')],
  CustomInstallement: [() => import('../screens/donate/OwnInstalments'), 'rise'],
  QuickFastDonationAssistanceCase: [() => import('../screens/donate/AnyCase')],

  CartPage1: [() => import('../screens/basket/Basket'), 'rise'],
  ChoosePayementMethod: [() => import('../screens/basket/Checkout'), 'rise'],
  DonationInvoice: [() => import('../screens/basket/Receipt'), 'stay'],
  OrderHomeCollector: [() => import('../screens/basket/HomeCollector')],
  OrderHomeCollectorSuccess: [() => import('../screens/basket/HomeCollectorOrdered')],
  AddCollectAddress: [() => import('../screens/basket/CollectionRequest')],
  EKeshLandingPage: [() => import('../screens/basket/Collection')],
  CollectorRequestSuccess: [() => import('../screens/basket/CollectionReceived'), 'stay'],
  CollectorRequestError: [() => import('../screens/basket/CollectionPending')],
  DonationsFailed: [() => import('../screens/basket/PaymentFailed')],
  GoogleApplePayDonationsFailed: [() => import('../screens/basket/WalletPaymentFailed')],

  ...signInRoutes,

  Settings: [() => import('../screens/profile/Settings')],
  aboutUs: [() => import('../screens/profile/About')],
  OtherAppsPage: [() => import('../screens/profile/OtherApps')],
  SingleApp: [() => import('../screens/profile/OneApp')],
  ChangePassword: [() => import('../screens/profile/ChangePassword')],
  PasswordChangeSuccess: [() => import('../screens/profile/PasswordChanged')],
  MyReports: [() => import('../screens/profile/Reports'), 'quickFade'],
  DonationHistory: [() => import('../screens/profile/Receipts')],
  DonorPaymentDetailsPage: [() => import('../screens/profile/Payment')],
  TavrinProfile: [() => import('../screens/profile/Tavrin')],
  ChangeEmail: [() => import('../screens/profile/ChangeEmail')],
  EmailSentSuccess: [() => import('../screens/profile/EmailSent'), 'stay'],
  ChangePhone: [() => import('../screens/profile/ChangePhone')],
  PhoneNumberChangedSuccess: [() => import('../screens/profile/PhoneChanged'), 'stay'],
  ChangeLanguage: [() => import('../screens/profile/ChangeLanguage')],
  Communications: [() => import('../screens/profile/Communications')],
  ChangePersonalInfo: [() => import('../screens/profile/PersonalData')],
  DeleteAccount: [() => import('../screens/profile/DeleteAccount')],
  CustomerServices: [() => import('../screens/profile/CustomerServices')],

  mySponsership: [() => import('../screens/sponsorships/MySponsorships'), 'quickFade'],
  sponsershipPayInAdvance: [() => import('../screens/sponsorships/Advance')],
  sponsershipNeeds: [() => import('../screens/sponsorships/Needs')],
  latePayementSponsorship: [() => import('../screens/sponsorships/Arrears')],
  GiftPayementSposnsorship: [() => import('../screens/sponsorships/Gift')],
  sponsershipDetails: [() => import('../screens/sponsorships/SponsoredPerson')],
  MyDeductionsPage: [() => import('../screens/deductions/MyDeductions')],
  MyDeductionsDetails: [() => import('../screens/deductions/DeductionDetails')],
  MyProjects: [() => import('../screens/projects/MyProjects')],
  ProjectDetailsTabs: [() => import('../screens/projects/FollowUpPage')],

  SendGiftLandingPage: [() => import('../screens/gifts/Landing')],
  SendGiftCategories: [() => import('./GiftStack')],
  GiftSummaryPage: [() => import('../screens/gifts/MyGifts')],
  GiftDetails: [() => import('../screens/gifts/EarlierGift')],
  Gift: [() => import('../screens/gifts/GiftForm')],
  SendPhoneCode: [() => import('../screens/account/SenderPhone')],
  CreateMirel: [() => import('../screens/mirel/CreateCampaign')],
  MyFeMirelCampaigns: [() => import('../screens/mirel/MyCampaigns')],
  FeMirelEditCampaign: [() => import('../screens/mirel/EditCampaign')],
  MyFeMirelProjectDetails: [() => import('../screens/mirel/CampaignDetails')],
  AddToBasketMirel: [() => import('../screens/mirel/MirelDonation'), 'rise'],

  ZakatPage: [() => import('../screens/seasonal/Zakat')],
  EftarPage: [() => import('../screens/seasonal/PieceDonation')],
  SeasonalCampaigns: [() => import('../screens/seasonal/PieceDonation')],
  TenXten: [() => import('../screens/seasonal/BoxCampaign').then(({ AdhaBoxes }) => ({ default: AdhaBoxes }))],
  TenXTenRamadan: [
    () => import('../screens/seasonal/BoxCampaign').then(({ RamadanBoxes }) => ({ default: RamadanBoxes })),
  ],
  Taraweeh: [() => import('../screens/seasonal/Taraweeh')],
  BannerCampaignTheme: [() => import('../screens/seasonal/PieceDonation')],
  Convoys: [() => import('../screens/seasonal/Convoys')],
  ConvoysList: [() => import('../screens/seasonal/ConvoyCauses')],
  ConvoysAddToBasket: [() => import('../screens/seasonal/ConvoyDonation')],
  ConvoysInformation: [() => import('../screens/seasonal/ConvoyInformation')],
  GeneralSpecificDonation: [() => import('../screens/seasonal/GeneralDonation')],
  CalendarSubscribe: [() => import('../screens/seasonal/CalendarOffer')],
  CalendarIntegrateSuccess: [() => import('../screens/seasonal/CalendarFilled')],
  SeasonCompaign: [() => import('../screens/seasonal/Season')],
  SeasonCompaignSearchResults: [() => import('../screens/seasonal/SeasonSearch')],

  LandingSearchPage: [() => import('../screens/search/LandingSearch'), 'quickFade'],
  SearchResults: [() => import('../screens/search/SearchResults'), 'quickFade'],
  SearchResultsByCategory: [() => import('../screens/search/CategoryResults'), 'quickFade'],
  RecentSearches: [() => import('../screens/search/RecentSearches'), 'slide'],
  CountrySearchResults: [() => import('../screens/search/CountryResults')],
  CountryWithTextSearchResults: [() => import('../screens/search/CountryTextResults')],
  SearchTextCountry: [() => import('../screens/search/SearchInCountry'), 'slide'],
  GeneralSearch: [() => import('../screens/search/SearchInSeason')],

  ...unreachedRoutes,
} as const;

/** Tabs of `MainPage`, in the order of the bar. */
export const tabs = {
  Main: [() => import('../screens/home/Home')],
  'All Sections': [() => import('../screens/home/AllSections')],
  CartPage: [() => import('../screens/basket/Basket')],
  GoodnessFeedPage: [() => import('../screens/home/stories/Stories')],
  profile: [() => import('../screens/profile/Profile')],
} as const;

/** The steps of a gift, inside `SendGiftCategories`. */
export const giftRoutes = {
  SendGiftCategoriess: [() => import('../screens/gifts/Categories')],
  SendGiftDonation: [() => import('../screens/gifts/GiftAmount'), 'quickFade'],
  Gift: [() => import('../screens/gifts/GiftForm')],
} as const;

export type TabName = keyof typeof tabs;

/** Names that links and tiles still ask for, and that no screen answers to: they open nothing. */
type Unanswered =
  'CustomSubCategory' | 'GoodnessFeedDetailsPage' | 'MyPersonalCompaigns' | 'Tavrin' | 'dailySadakaLandingPage';

type Table = typeof routes & typeof tabs & typeof giftRoutes;

/** Only what a screen takes: what it returns may depend on the navigation, and that on this. */
// biome-ignore lint/suspicious/noExplicitAny: with any other type the compiler would look at what is returned.
type ParamsIn<Screen> = Screen extends () => Promise<{ default: (params: infer Params) => any }> ? Params : never;

type AllParams = { [Name in keyof Table]: ParamsIn<Table[Name][0]> } & Record<Unanswered, object>;

declare module '../store/ports' {
  interface Routes extends AllParams {}
  interface SignInRoutes extends Pick<AllParams, keyof typeof signInRoutes | 'Login' | 'EmailOtpAuth'> {}
}
