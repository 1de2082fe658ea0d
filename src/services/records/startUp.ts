import type { CampaignInfo, DonationClassification, DonationItem, PaidThroughId } from './catalogue';
import type { Id } from './replies';

export interface AppSecurityInfo {
  /** Encrypted: the values that sign every later request. */
  Data?: string;
}

/** The app-wide settings of the service. */
export interface GeneralData {
  /** Country of a donation whose item names none. */
  GeneralCountryId?: number;
  /** Larger amounts need a sign-in. */
  MaxGuestDonationAmount?: number;
  pageInsideHv?: boolean;
  /** The older sign-in page offers face and finger. */
  HV_Biometric_Login?: boolean;
  /** The older sign-in page offers accounts of other providers. */
  ThirdpLogin_HV?: boolean;
  AppleReviewHV?: boolean;
  AppleReviewVersionHV?: string;
  showSiriOnboard?: boolean;
  HV_About_Ar?: string;
  HV_About_En?: string;
  HV_Governance_Ar?: string;
  HV_Governance_En?: string;
  HV_Terms_Ar?: string;
  HV_Terms_En?: string;
  HV_IOS_Mobile_Must_Update?: string;
  HV_Android_Mobile_Must_Update?: string;
  HV_Mobile_Must_Update_Title_Ar?: string;
  HV_Mobile_Must_Update_Title_En?: string;
  HV_Mobile_Must_Update_Message_Ar?: string;
  HV_Mobile_Must_Update_Message_En?: string;
}

/** Addresses of decorations; an empty one draws nothing. */
export interface MobileHomeImage {
  RightImagePath?: string;
  CenterImagePath?: string;
  LeftImagePath?: string;
  BottomImagePath?: string;
  IconImagePath?: string;
}

export interface HomeCountry {
  CountryID: number;
  CountryName: string;
  CountryNameEn: string;
}

export interface SuggestedLink {
  Url: string;
  Title: string;
  ImageFullUrl: string;
  IsNew?: boolean;
  StoryId?: number;
}

export interface AdsPopUp {
  /** 0 when there is no advert. */
  StoryId?: number;
  MobileImageFullUrl?: string;
  Url?: string;
  /** True: a full screen after the start; false: a pop-up on the home tab. */
  IsSplashScreen?: boolean;
  /** In seconds. */
  Duration?: number;
}

export type UrgentHelpProject = DonationItem;

export interface HomePageInfo {
  AppInitialInfo?: {
    Data: {
      GeneralData: GeneralData;
      KafalaData?: object;
      PopupData?: object;
      MobileHomeImage?: MobileHomeImage;
      countries?: HomeCountry[];
    };
  };
  SuggestedLinks?: SuggestedLink[];
  UrgentHelpProjects?: UrgentHelpProject[];
  CampaignsAndNewsWithDefulats?: CampaignInfo[];
  DonationClassifications?: DonationClassification[];
  AutoCompleteSuggestions?: { Title: string }[];
  TrendSuggestions?: { Title: string; Url?: string }[];
  AdsPopUp?: AdsPopUp;
}

export interface OtherApp {
  AppName: string;
  AppShortName: string;
  Description: string;
  ImageURL: string;
  DeeplinkIOS?: string;
  DeeplinkAndroid?: string;
  IOSID?: string;
  AndroidID?: string;
  AppStoreURL?: string;
}

export interface CountryItem {
  CountryId: number;
  Name: string;
}

export interface ActiveCountry {
  CountryId: number;
  CallingCode: string;
}

export interface DeviceTokenRequest {
  AppID: 1;
  /** What the service returned at an earlier registration, 0 at the first. */
  DeviceID: Id;
  CurrentAppVersion: string;
  AppVersion: string;
  DonorID?: Id | null;
  LanguageID: string;
  UniqID: string;
  PlayerID: string;
  IsIOS: string;
  IsActive: string;
}

export interface DonorNotificationSummary {
  Id: number;
  Title: string;
  Count?: number;
  Url?: string;
}

export interface DonorNotificationsReply {
  DonorNotifications?: DonorNotificationSummary[];
  Total?: number;
  TotalUnreadCount?: number;
}

export interface PushNotificationItem {
  NotificationLogID: number;
  NotificationID: number;
  Title: string;
  Message: string;
  SendingDate: string;
  Url?: string;
  IsOpened: boolean;
  /** On the first row of a page only. */
  TotalUnreadCount?: number;
}

export interface LatestNotificationsReply {
  Data?: PushNotificationItem[];
  StatusId?: number;
}

export interface MarkNotificationsRequest {
  DonorID?: Id | null;
  LanguageID: string;
}

export interface OpenNotificationRequest extends MarkNotificationsRequest {
  NotificationLogID: Id;
  NotificationID: Id;
  PlayerID: Id;
}

export interface ShareInfoRequest {
  DonorId: Id;
  PaidThroughId: PaidThroughId | 0;
  LanguageId: string;
  ShareLink?: string;
  LinkImageAR: string;
  LinkImageEN: string;
  TitleAr: string;
  TitleEn: string;
  DescriptionAr: string;
  DescriptionEn: string;
  AccountTypeId: number;
  ServiceName: string;
  DeepLink?: string;
}

export interface ShareInfoReply {
  /** Absent when the link could not be registered. */
  SocialShareLinkInstanceID?: number;
  ShareLink?: string;
  ShareLinkEn?: string;
  ShareMessage?: string;
}

export interface GoodnessFeedStory {
  StoryId: number;
  ArName: string;
  EnName: string;
  ImageBannerUrlAr?: string;
  ImageBannerUrlEn?: string;
  VideoUrl?: string;
  /** HTML. */
  DescriptionAr?: string;
  DescriptionEn?: string;
  LinkUrl?: string;
  ButtonText?: string;
}

/** The donor's standing in the share-and-earn programme. */
export interface TavrinDetails {
  DonorPoints: number;
  SeasonNumber: number;
  SeasonRemainingDays: number;
  DonorRank: number;
}
