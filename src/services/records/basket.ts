import type { PaidThroughId } from './catalogue';
import type { Id } from './replies';

/** One basket line as the app sends it. Some fields change their type from one kind of donation to the next. */
export interface BasketInsertRequest {
  IsIOS: string;
  /** Several sponsorships go as one text, joined by ",". */
  ItemId: Id;
  /** 0 where the service hasn't told it. */
  PaidThroughId: PaidThroughId | 0;
  IsNew: string | number | boolean;
  CampaignId: number;
  DonorId: Id;
  Count: number;
  Version?: string;
  TempDonorId?: Id;
  CountryId?: number;
  /** 12 for a yearly donation; of a sponsorship 0 pays all overdue months, -1 the last one, and text so many ahead. */
  Months?: number | string;
  /** Of one unit; the line is worth this times `Count`, and times 12 when `Months` is 12. */
  Amount?: number | string;
  AccountTypeId?: Id;
  ItemTitle?: string;
  ItemDiscription?: string;
  AmountRemaining?: number;
  MobileDBId?: string;
  Remarks?: string;
  IncludeFurnishingCost?: boolean;
  InNameOfType?: number;
  InNameOf?: string;
  FurnishingCost?: number;
  ProjectName?: string;
  seasonal?: boolean;
  MotivatorID?: number;
  motivatorid?: number;
  AppID?: number;
  IsGift?: boolean;
  /** 1 overdue months, 2 months ahead, 3 a gift to the sponsored person. */
  SponsorshipConditionType?: number;
  NeedId?: string;
  LateMonth?: string;
  SponsorshipPaymentTypeId?: number;
  IsRegular?: number;
  IsRecurrent?: number;
  CountryName?: string;
  IsMonthly?: boolean;
  IsForDeduction?: boolean;
  DeductionEndDate?: string;
  DeductionPeriodTypeId?: number;
  IncludeAdhaSadaka?: boolean;
  TypeName?: string;
}

export interface BasketInsertReply {
  Succeed?: boolean;
  Result?: boolean;
  Success?: boolean;
  /** Joined by ",". */
  BasketIds?: string;
  BasketId?: number;
  /** The guest that the line was filed under. */
  TempDonorId?: number;
  Amount?: number;
  ItemId?: number;
  Message?: string;
  /** The line is in the basket already. */
  IsDublicated?: boolean;
  Data?: { Amount: number; BasketIds: string };
}

export interface DeleteFromBasketReply {
  Result: boolean;
  BasketIds: string;
  Message?: string;
}

/** One line of the basket as the service returns it. */
export interface BasketLine {
  BasketId: number;
  ItemId?: number;
  PaidForId?: number;
  PaidThroughId: PaidThroughId;
  AccountTypeId?: number;
  CategoryId?: number;
  Sex?: string;
  ItemTitle?: string;
  ItemTitleEn?: string;
  ItemDiscription?: string;
  ItemDiscriptionEn?: string;
  Image?: string;
  CountryId?: number;
  CountryNameAr?: string;
  CountryNameEn?: string;
  /** The total of the line. */
  Amount: number;
  Count?: number;
  /** False: it can no longer be paid. */
  IsAvailable?: boolean;
  IsRecurrent?: boolean;
  /** 0 once, 3 daily, 4 weekly, 5 monthly, 6 every Friday, 8 Monday and Thursday. */
  DonationPeriodTypeId?: number;
  DonationPeriodTypeAr?: string;
  DonationPeriodTypeEn?: string;
  IsMonths12?: boolean;
  IsGift?: boolean;
  IsMirel?: boolean;
  ShowMirelIcon?: boolean;
  IsNew?: string;
  IsCreditSavingRequired?: boolean;
  DonorId?: Id;
  CampaignId?: number;
  InsiderTexonomy?: string;
  categoryName?: string;
}

export interface SeasonalDonationRecord {
  DonorID?: Id | null;
  TempDonorID?: Id | null;
  CategoryID: Id;
  LanguageID: string;
  Amount: number;
  Count: number;
  CountryID?: Id;
  PaidThroughId: PaidThroughId | 0;
  AppID: number;
  IsIOS: string;
  Remarks: string;
  AppVersion: string;
  MotivatorID?: number;
}

/** What the records of the newer insert requests have in common. */
interface InsertBasis {
  DonorId?: Id | null;
  TempDonorId?: Id | null;
  AppID: number;
  IsIOS: string;
  AppVersion: string;
  Remarks: string;
  LanguageId: Id;
}

export interface AdahyBasketRecord extends InsertBasis {
  ItemCost: number;
  AccountTypeId: Id;
  Count: number;
  CountryId: Id;
}

export interface ProjectInstalmentRecord extends InsertBasis {
  ItemId: Id;
  Deposit: number;
  SelectedInstalmentMonth: Id;
  SuggestedBudget: number | null;
  InNameOf?: string;
  ProjectName?: string;
}

export interface MirelCampaignBasketRecord extends InsertBasis {
  ProjectId: Id;
  TemplateId?: Id;
  AccountTypeId?: Id;
  CountryId?: Id;
  InNameOf?: string;
  Amount: number;
  MirelId: Id;
}
