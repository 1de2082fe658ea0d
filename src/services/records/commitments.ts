import type { PaidThroughId, ProjectPhase } from './catalogue';
import type { Id } from './replies';

export interface SponsorshipNeed {
  NeedsDetailsId: number;
  NeedType?: string;
  Name?: string;
  CostQr?: number;
  CountryId?: number;
  AccountTypeId?: number;
}

export interface sponsoredItem {
  /** The sponsored person. */
  ItemId: number;
  SponsorshipId: number;
  PaidThroughId?: PaidThroughId;
  AccountTypeId?: number;
  /** A month of the sponsorship. */
  DefaultPrice?: number;
  ContryId?: number;
  ContryNameAr?: string;
  ContryNameEn?: string;
  TypeNameAr?: string;
  TypeNameEn?: string;
  DescriptionAr?: string;
  DescriptionEn?: string;
  TitleAr?: string;
  Image?: string;
  HasLates?: boolean;
  Lates?: { Sub?: object[] }[];
  HasNeeds?: boolean;
  Needs?: SponsorshipNeed[];
  SoponsorshipEndTimeAr?: string;
  SoponsorshipEndTimeEn?: string;
}

export interface sponsoredItemDetails {
  Sponsored?: {
    Category3Name?: string;
    IsMale?: boolean;
    Sex?: string;
    BirthDate?: string;
    SponsorshipBeginDate?: string;
    CountryLanguageName?: string;
    IsFatherLive?: boolean;
    FatherJob?: string;
    IsMotherLive?: boolean;
    MotherJob?: string;
    OrphanApplicationUrl?: string;
  };
  Reports?: { ReportYear: Id; OrphanReportUrl: string }[];
}

export interface LatePayments {
  SponsorshipId: number;
  CountryId?: number;
  AccountTypeId3?: number;
  Amount: number;
  PaymentTypeId?: number;
  Photo?: string;
  Sub?: { LateDate: string }[];
}

export interface DeductionRecord {
  Id: number;
  /** 0 bank, 6 SMS, 8 credit card. */
  PaymentTypeId: number;
  PaymentTypeName?: string;
  PaidthroughId?: PaidThroughId;
  PaidThroughName?: string;
  PaidFor?: number;
  PaidForId?: number;
  SponsoredId?: number;
  IsActive: boolean;
  ProductNameAr?: string;
  Amount?: number;
  NextPayment?: string;
  DateCreated?: string;
  Periodic?: string;
  DonationsTotalCount?: number;
  DonationsSumAmount?: number;
}

export interface DailySadakaDetails {
  /** The days of the calendar on which something was given. */
  Dots: Record<string, unknown>;
  PaymentTypeName: string;
  Amount: number;
  StartDate: string;
}

/** How far a project in a list has come: 0 waiting to start, 1 in progress, 2 completed. */
type ProjectStatusCode = 0 | 1 | 2;

/** Which projects a list asks for: -1 all, 3 those with something left to pay, else those of one status. */
export type ProjectFilter = -1 | 3 | ProjectStatusCode;

/** The same as `ProjectStatusCode`, as the details of a project write it. */
type ProjectStatusId = ProjectStatusCode | `${ProjectStatusCode}`;

export interface MyProjectRecord {
  ItemId: number;
  PaidThroughId?: PaidThroughId;
  AccountTypeId?: number;
  TypeId?: number;
  InternalCategory?: Id;
  ContryId?: number;
  ContryNameAr?: string;
  ContryNameEn?: string;
  CategoryNameAr?: string;
  CategoryNameEn?: string;
  TypeNameAr?: string;
  TypeNameEn?: string;
  DescriptionAr?: string;
  DescriptionEn?: string;
  ProjectDefaultImageURL?: string;
  Image?: string;
  TotalCost?: number;
  AmountPaid?: number;
  AmountRemaining?: number;
  DefaultPrice?: number;
  FurnishingCost?: number;
  ProjectStatusCode?: ProjectStatusCode;
  IsMirel?: boolean;
  InNameOf?: string;
  Latitude?: Id;
  Longitude?: Id;
}

export interface MyProjectDetailsRecord {
  AccountName?: string;
  Level1?: string;
  Level2?: string;
  Image?: string;
  Description?: string;
  Goals?: string;
  Reasons?: string;
  ExpectedResults?: string;
  ProjectStatusId?: ProjectStatusId;
  ProjectStatus?: string;
  NoOfBeneficiary?: number;
  PaidThroughId?: PaidThroughId;
  AccountTypeId?: number;
}

export interface projectTrack {
  ProjectPhases?: ProjectPhase[];
  ProjectReportUrl?: string;
}

export interface ProjectProgressPhase {
  PhaseGroupName?: string;
  PhaseName?: string;
  /** Entries with a `$ref`, or without a path, hold no file. */
  Details?: { $ref?: string; AttachmentPath?: string; AttachmentFile?: string; AttachmentType?: string }[];
}

export interface ProjectAttachment {
  /** 0 a picture, 1 a video. */
  FileTypeId: Id;
  FileUrl: string;
}

export interface ProjectReceipt {
  PaymentTypeName?: string;
  PaymentDate?: string;
  ReceiptNo?: Id;
  AmountQR?: number;
}
