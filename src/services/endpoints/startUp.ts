import { adapt, asGiven, askByPost, evenRefused, get, listing, post } from '../endpoint';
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
  GetHVAppHomePageInfo: get<HomePageInfo>(
    'api/donation/GetHVAppHomePageInfo?currentVersion={version}&AppVersion=2&languageId={language}',
  ),
  CheckNewAds: get<AdsPopUp>('/api/Donation/AdsPopUp?languageId={language}'),
  UpdateDeviceToken: post<DataReply<Id>, [DeviceTokenRequest]>('api/moneybox/RevisedUpdateDeviceToken', asGiven),
  GatOtherApps: listing(get<DataReply<OtherApp[]>>('api/MobileDevice/GatOtherApps?languageId={language}&currentApp=1')),
  GetActiveCountries: get<ActiveCountry[]>('api/search/getactivecountries'),
  getCountriesData: listing(
    evenRefused(get<SuccessReply<CountryItem[]>>('api/HelpApp/GetCountries?languageId={language}')),
  ),

  GetDonorNotifications: get<DonorNotificationsReply>(
    'api/PushNotification/GetDonorNotifications?donorId={donorId}&languageId={language}&appId=1&isIOS={isIOS}',
  ),
  GetLatestNotifications: listing(
    get<LatestNotificationsReply, [pageIndex: number, pageSize: number]>(
      'api/PushNotification/GetALLNotifications?donorId={donorId}&languageId={language}&appId=1&PageIndex={0}&PageSize={1}',
    ),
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
};
