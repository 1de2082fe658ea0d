import type { Id } from './replies';

export interface GeneralGiftAccount {
  $id: string;
  Id: number;
  Name: string;
  CountryId?: number;
  IconColor?: string;
  MobileNewIcon?: string;
  Icon?: string;
}

/** Turns new basket lines into a gift. */
export interface GiftRecord {
  RecieverName: string;
  RecieverMobileNumber: string;
  RecieverCountryCode: string;
  RecieverDonorId?: Id;
  DonorId?: Id | null;
  DonorName: string;
  DonorMobileNumber: string;
  DonorCountryCode: string;
  Message: string;
  /** Ids of the basket lines, joined by ",". */
  DonationId: Id;
  HideAmount: 0 | 1;
}

/** Country codes carry two characters before the calling code. */
export interface GiftDetailsRecord {
  DonorName?: string;
  DonorCountryCode?: string;
  DonorMobileNumber?: string;
  GiftedDate?: string;
  Message?: string;
  Amount?: number;
  HideAmount?: boolean;
  DonationName?: string;
}

export interface GiftSummaryRecord {
  GiftId: number;
  SenderName?: string;
  SenderCountryCode?: string;
  SenderMobileNumber?: string;
  RecieverName?: string;
  RecieverCountryCode?: string;
  RecieverMobileNumber?: string;
  Amount?: number;
  HideAmount?: boolean;
  GiftedDate?: string;
  DonationName?: string;
  AccountName?: string;
  LicenseNumber?: string;
  ImageUrl?: string;
}

export interface MirelCampaignRecord {
  ProjectId: number;
  Name: string;
  InNameOf: string;
  ProjectDefaultImageURLValue?: string;
}

export interface MirelCampaignDetails {
  ProjectId: number;
  TemplateId?: number;
  DefaultAccountImage?: string;
  InNameOfType?: string;
  InNameOf?: string;
  Description?: string;
  Goals?: string;
  MirelProjectsList?: { InNameOf?: string; ProjectDescription?: string }[];
  ProjectDefaultImageURL?: string;
  ProjectName?: string;
  AccountNameLevel1?: string;
  ProjectTypeArName?: string;
  Paid?: number;
  Remaining?: number;
  Cost?: number;
  ProjectStatusId?: number;
  PhasesCount?: number;
  CurrentPhase?: number;
  CurrentPhaseName?: string;
  CurrentPhaseOrdinalAr?: string;
  CurrentPhaseOrdinalEn?: string;
  NoOfBeneficiary?: number;
  CountryId?: number;
  CountryArName?: string;
  Latitude?: string;
  Longitude?: string;
  AccountTypeId1?: number;
  AccountTypeId3?: number;
  ShareLink?: string;
  ShareLinkAr?: string;
  ShareLinkEn?: string;
}
