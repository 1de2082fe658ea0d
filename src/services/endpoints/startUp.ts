import { adapt, asGiven, askByPost, emptyRecord, get, post, whole } from '../endpoint';
import type { DataReply, Id, IsSuccessReply, SuccessReply } from '../records/replies';
import type {
  ActiveCountry,
  AdsPopUp,
  AppSecurityInfo,
  CountryItem,
  DeviceTokenRequest,
  DonorNotificationsReply,
  GoodnessFeedStory,
  HomePageInfo,
  LatestNotificationsReply,
  MarkNotificationsRequest,
  OpenNotificationRequest,
  OtherApp,
  ShareInfoReply,
  ShareInfoRequest,
  TavrinDetails,
} from '../records/startUp';

/** Start-up, device, notifications, stories and sharing. */
export const startUp = {
  IsAppInTest: get<boolean>('api/MobileDevice/IsAppInTest?appId=1'),
  GetAppSecurityInfo: adapt(
    askByPost<AppSecurityInfo, [digest: string]>('api/mobiledevice/Getappinfo?appId=1', () => undefined),
    { isUnsigned: true, headers: (_signed, digest) => ({ Auth: digest.trim() }) },
  ),
  GetAppInitialInfo: get(
    'api/MobileDevice/GetAppInitialInfo?currentVersion={version}&isIOS={isIOS}&languageId={language}&donorId=0',
  ),
  GetHVAppHomePageInfo: get<HomePageInfo>(
    'api/donation/GetHVAppHomePageInfo?currentVersion={version}&AppVersion=2&languageId={language}',
  ),
  CheckNewAds: get<AdsPopUp>('/api/Donation/AdsPopUp?languageId={language}'),
  GetDeviceLanguageId: get<unknown, [playerId: string]>('api/moneybox/GetDeviceLanguageId?PlayerId={0}', 'error'),
  UpdateDeviceToken: post<DataReply<Id>, [DeviceTokenRequest]>('api/moneybox/RevisedUpdateDeviceToken', asGiven),
  BeaconIsInRange: post<unknown, [deviceId: Id, title: string, message: string, url: string]>(
    'api/PushNotification/SendBeaconNotification',
    ({ language, isIOS }, DeviceID, Title, Message, Url) => ({
      DeviceID,
      AppID: 1,
      Message,
      Title,
      LanguageID: language,
      IsIOS: isIOS,
      Url,
    }),
  ),
  GatOtherApps: get<DataReply<OtherApp[]>>('api/MobileDevice/GatOtherApps?languageId={language}&currentApp=1'),
  GetMergeAcountsPageUrl: get<unknown, [mobile: string, countryId: Id]>(
    'api/MobileDevice/GetMergeAcountsPageUrl?Mobile={0}&CountryId={1}',
  ),
  ShowAppFeature: get('api/Account/ShowAppFeature?FeatureId=1', 'error'),
  GetReviewsForDonor: get('api/Track/GetReviewsForDonor?languageId={language}'),
  GetBranches: get('api/info/GetBranches?languageId={language}'),
  SendOTP: whole(
    post<unknown, [mobile: string, keyName: string]>('api/General/SendOTP?Mobile={0}&KeyName={1}', emptyRecord),
  ),
  GetActiveCountries: get<ActiveCountry[]>('api/search/getactivecountries'),
  getCountriesData: get<SuccessReply<CountryItem[]>>('api/HelpApp/GetCountries?languageId={language}'),

  GetDonorNotifications: get<DonorNotificationsReply>(
    'api/PushNotification/GetDonorNotifications?donorId={donorId}&languageId={language}&appId=1&isIOS={isIOS}',
  ),
  GetLatestNotifications: get<LatestNotificationsReply, [pageIndex: number, pageSize: number]>(
    'api/PushNotification/GetALLNotifications?donorId={donorId}&languageId={language}&appId=1&PageIndex={0}&PageSize={1}',
  ),
  OpenNotification: post<SuccessReply, [OpenNotificationRequest]>('api/PushNotification/OpenNotification', asGiven),
  markAllNotificationsRead: post<unknown, [MarkNotificationsRequest]>(
    'api/PushNotification/MarkAllDonorNotificationAsOpend',
    asGiven,
  ),

  FetchGoodnessFeedNumber: get<IsSuccessReply<number>>(
    '/api/MobileDevice/GetLatestGoodnessFeedNumber?&languageId={language}',
  ),
  GetGoodnessFeed: get<GoodnessFeedStory[], [storyId: Id | null]>(
    'api/MobileDevice/GetGoodnessFeed?storyId={0}&LangaugeId={language}',
  ),

  PostItemShareInfo: post<ShareInfoReply, [ShareInfoRequest]>('api/Account/PostItemShareInfo', asGiven),
  tavrinDetails: get<DataReply<TavrinDetails>>('api/Account/GetDonorTavrinDetails?DonorId={donorId}&LangId={language}'),
  GetSocialShareDonorInfo: get('api/MobileSocialShare/GetSocialShareDonorInfo?DonorId={donorId}&LangaugeId={language}'),
  GeTotalBalance: get('api/MobileSocialShare/GeTotalBalance?donorId={donorId}'),
  GetTodayTotalBalance: get('api/MobileSocialShare/GetTodayTotalBalance?donorId={donorId}'),
  GeTLastMonthTotalBalance: get('api/MobileSocialShare/GeTLastMonthTotalBalance?donorId={donorId}'),
  GetSocialSharePointsByDonorIdChart: get<unknown, [fromDate: string, toDate: string, width: number]>(
    'api/MobileSocialShare/GetSocialSharePointsByDonorIdChart?DonorId={donorId}&LangaugeId={language}&FromDate={0}&ToDate={1}&Size={2}x250',
  ),
  SocialShareMyLinks: get(
    'api/MobileSocialShare/SocialShareMyLinks?DonorId={donorId}&LangaugeId={language}&socialShareLinkID=1',
  ),
  SocialSharePredefinedLinks: get(
    'api/MobileSocialShare/SocialSharePredefinedLinks?DonorId={donorId}&LangaugeId={language}',
  ),
  LinkDetails: get<unknown, [socialShareLinkId: Id]>(
    'api/MobileSocialShare/LinkDetails?from=null&to=null&LangaugeId={language}&socialShareLinkID={0}',
  ),
};
