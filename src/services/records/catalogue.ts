import type { projectTypesPaidThroughID } from '../paidThrough';
import type { Id } from './replies';

export type PaidThroughId = projectTypesPaidThroughID;

/** One item of a list: catalogue, search, causes of a campaign. */
export interface DonationItem {
  $id?: string;
  ItemId?: number;
  /** Takes the place of an empty `ItemId`. */
  PaidForId?: number;
  PaidThroughId?: PaidThroughId;
  IsPrivateProject?: boolean;
  IsProject?: Id | boolean;
  IsNew?: Id | boolean;
  TitleAr?: string;
  TitleEn?: string;
  ItemTitleEn?: string;
  DescriptionAr?: string;
  DescriptionEn?: string;
  CategoryId?: number;
  CategoryNameAr?: string;
  CategoryNameEn?: string;
  InternalCategory?: Id;
  ContryId?: number;
  ContryNameAr?: string;
  ContryNameEn?: string;
  CountryId?: number;
  Image?: string;
  ImagePath?: string;
  Amount?: number;
  AmountPaid?: number;
  AmountRemaining?: number;
  RemainingAmount?: number;
  TotalCost?: number;
  DefaultAmount?: number;
  DefaultPrice?: number;
  Price?: number;
  /** Empty or 1 counts in money, anything else in units. */
  UnitID?: number;
  UnitNameAR?: string;
  UnitNameEn?: string;
  UnitIconPath?: string;
  DonorsCount?: number;
  TagAccountNameLevel1?: string;
  TagCategoryTypeName?: string;
  EnableZakaa?: boolean;
  EnableSadaka?: boolean;
  IsMirel?: boolean;
  InNameOf?: string;
  SponsoredName?: string;
  Age?: number;
  Gender?: string;
  GenderShortForm?: string;
  IsFullCoverage?: boolean;
  AssistanceCaseNumber?: string;
  MotivatorID?: number;
  CampaignId?: number;
  CAID?: Id;
  AccountTypeId?: number;
  AddOnId?: number;
  ShareLink?: string;
  InsiderTexonomy?: string;
}

/** A part of the country in which people wait for help. Positions are numbers or texts by turns. */
export interface AssistanceArea {
  SubAreaId?: Id;
  Latitude?: Id;
  Longitude?: Id;
  AssistanceCasesCounts?: number;
}

/** A case on the map: its texts come in the language that was asked for, whatever their names say. */
export interface AssistanceCase extends DonationItem {
  ZokhrId?: Id;
  CountryName?: string;
  TypeId?: number;
  AccountName?: string;
  Description?: string;
  LinkArName?: string;
  LinkENName?: string;
}

/** Invites donors to further projects or, with type 3, sponsorships. */
export interface PromotionRecord {
  Slogan?: string;
  Details?: string;
  TypeId?: number;
}

export interface ProjectPhase {
  PhaseName?: string;
  PhaseStatusId?: number;
  StartDonationDate?: string;
  EndDonationDate?: string;
  FieldOfficeDate?: string;
}

/** One item with everything its page shows; which fields are filled depends on its kind. */
export interface ProjectItem {
  ItemId?: number;
  PaidForId?: number;
  PaidThroughId?: PaidThroughId;
  DefaultAmount?: number;
  CategoryTypeID?: number;
  AccountName?: string;
  AccountTypeId?: number;
  ProductLicenseNumber?: string;
  AssistanceCaseNumber?: string;
  TagCategoryTypeName?: string;
  CampaignId?: number;
  CountryId?: number;
  CountryName?: string;
  CountryNameEn?: string;
  ContryId?: number;
  ContryNameEn?: string;
  EnableZakat?: boolean;
  ImageGallery?: string[];
  Image?: string;
  Description?: string;

  Amount?: number;
  RemainingAmount?: number;
  AmountRemaining?: number;
  AmountPaid?: number;
  TotalCost?: number;
  DonorsCount?: number;
  ApprovedCostPerPiece?: number;
  UnitID?: number;
  UnitNameAR?: string;
  UnitNameEn?: string;
  UnitIconPath?: string;
  RemainingNumber?: number;
  LastDonationDays?: number;

  NoOfBeneficiary?: number;
  ExpectedDuration?: number;
  TemplateId?: Id;
  CategoryName?: string;
  CategoryNameEn?: string;
  Sex?: string;
  DateOfBirth?: string;
  CountryLanguageName?: string;
  Age?: number;
  SponsoredName?: string;

  IsFullCoverage?: boolean;
  Orphanage?: { OrphanageName: string; Description: string }[];
  IsMirel?: boolean;
  InNameOf?: string;
  MirelExpiryDateCount?: number;

  /** The names of the phases, in their order. */
  ProjectPhases?: string[];
  MoreInformations?: { Title: string; Detail: string }[];
  WhatHappensNext?: { Title: string; Description: string }[];
  FAQ?: { Question: string; Answer: string }[];

  ShareLinkAr?: string;
  ShareLinkEn?: string;
  ShareLink?: string;
  ImageAR?: string;
  ImageEN?: string;
  ArName?: string;
  EnName?: string;
  DefaultAccountTypeId?: number;

  TitleAr?: string;
  TitleEn?: string;
  ItemTitle?: string;
  ItemTitleEn?: string;
  ProjectName?: string;
  InsiderTexonomy?: string;
}

/** A general fund that a printed code or a tile points to. */
export interface CodedFund extends ProjectItem {
  Title?: string;
  /** Addresses of its pictures. */
  LinkImage?: string[];
  /** The sum that is wanted. */
  Count?: number;
  TotalBeneficiaries?: number;
  MotivatorId?: number;
}

export interface MenuCategory {
  Name: string;
  Color?: string;
  TypeId?: Id;
  SubTypeId?: Id;
  DonationTypeId?: Id;
  InternalCategory?: Id;
  MostWaiting?: boolean;
  /** Its projects can be given in somebody's honour. */
  IsHaveMirel?: boolean;
}

/** One tile of a section; `TabIndex` names the kind of screen that it opens. */
export interface DonationIcon {
  $id?: string;
  CategoryId?: number;
  CategoryNameAr?: string;
  CategoryNameEn?: string;
  CategoryName?: string;
  ImagePath?: string;
  Icon?: string;
  BackgroundImage?: string;
  BackgroundColor?: string;
  Color?: string;
  Title?: string;
  Description?: string;
  DescriptionAr?: string;
  ShapeTypeId?: number;
  TabIndex?: number;
  IsTerminal?: boolean;
  IsCoupon?: boolean;
  IsProduct?: boolean;
  IsMustLogin?: boolean;
  IsPopup?: boolean;
  PopupType?: number;
  NavigateURL?: string;
  NavigateURLEn?: string;
  /** The category to list, then the one of private projects. */
  SubDonationCategoryItem?: DonationIcon[];
  GeneralMenuCategories?: MenuCategory[];
  /** A marker of the tile's kind, or a campaign's id. */
  IsNew?: number;
  /** The package of add-ons that goes with the campaign, or the campaign itself. */
  ItemId?: number;
  Amount?: number;
  TypeId?: Id;
  SubTypeId?: Id;
  DonationTypeId?: Id;
  InternalCategory?: Id;
  PaidThroughId?: PaidThroughId;
  CountryID?: number;
  AddOnId?: number;
  IsHaveMirel?: boolean;
  MinimumAmount?: number;
  SearchCountryId?: number;
  SearchCountryNameAr?: string;
  SearchCountryNameEn?: string;
  AssistanceCaseId?: Id;
  AssistanceItemId?: number;
  AssistanceCaseCountryId?: number;
  MarketingEndDate?: string;
}

export interface DonationClassification {
  DonationClassificationName?: string;
  /** The layout of the section. */
  DonationClassificationThemeId: number;
  DonationCategories?: DonationIcon[];
}

export interface CampaignCountry {
  CountryId: number;
  ArName: string;
  EnName: string;
  ImageUrl?: string;
}

export interface CampaignInfo {
  $id?: string;
  /** 0: the card only follows its `LinkUrl`. */
  CampaignId: number;
  Title?: string;
  ArName?: string;
  EnName?: string;
  SloganAr?: string;
  SloganEn?: string;
  DescriptionAr?: string;
  DescriptionEn?: string;
  ImageBannerUrlAr?: string;
  ImageBannerUrlEn?: string;
  /** For both languages. */
  ImageBackgroundUrlAr?: string;
  Campaignlicense?: string;
  LinkUrl?: string;
  isNew?: boolean;
  EnableTheme?: boolean;
  /** 1 units, 2 amount, 3 counter. */
  MarketingProgressBarTypeID?: number;
  MarketingCardUnitsModel?: { UnitNameAr?: string; UnitNameEn?: string; IconPath?: string }[];
  Collected_Count?: number;
  Collected_Amount?: number;
  Donors_Count?: number;
  CampaignTargetTotalCount?: number;
  CampaignTargetTotalAmount?: number;
  CampaignBeneficiariesTotal?: number;
  RemainingDays?: number;
  CampaignCountries?: CampaignCountry[];
  Gallery?: { ImageFullUrl: string }[];
  ShareLinkAr?: string;
  ShareLinkEn?: string;
  ShareLink?: string;
  ImageAR?: string;
  ImageEN?: string;
  DefaultAccountTypeId?: number;
  PaidThroughId?: PaidThroughId;
}

export interface FastDonationPackageItem {
  $id: string;
  PaidForId: number;
  PaidThroughId: PaidThroughId;
  CountryId?: number;
  ContryId?: number;
  CampaignId?: number;
  CampaignName?: string;
  AccountTypeId?: number;
  AccountName?: string;
  ItemDiscription?: string;
  UnitPrice?: number;
  /** The item's share, in percent, of an amount that is split over the package. */
  Percentage?: number;
  /** The amount that the donor chose; the service never sends it. */
  Total?: number;
  CountryName?: string;
  CountryNameEn?: string;
  ContryNameEn?: string;
  CategoryName?: string;
  CategoryNameEn?: string;
  Level1?: string;
  Image?: string;
}

export interface FastDonationPackage {
  Title: string;
  TotalAmount?: number;
  DonationItems?: FastDonationPackageItem[];
}

export interface CampaignFastDonation {
  Title?: string;
  ImgUrl?: string;
  FastDonationPackages?: FastDonationPackage[];
}

export interface DonationAddOn {
  DonationPackageItemId: number;
  Name: string;
  CountryName?: string;
  CountryId?: number;
  AccountTypeId?: number;
  MotivatorId?: number;
  /** The first amount, and the step in which it grows. */
  TotalAmount?: number;
}

interface SubCategoryTab {
  SubCategoryTypeId: number;
  SubCategoryName: string;
}

export interface CategoryTab {
  CategoryName: string;
  CategoryTypeId?: number;
  IconPath?: string;
  BackgroundColor?: string;
  SubCategoriesDonationItems?: SubCategoryTab[];
}

export interface CampaignAccount {
  AccountTypeId: number;
  CountryId: number;
  Amount: number;
  AppearAs: string;
}

export interface DonationCountry {
  CountryID: number;
  CountryName: string;
  CountryNameEn?: string;
  ISO3?: string;
}

/** What a basket line takes from a convoy or from the campaign that it belongs to. */
export interface ConvoyBasis {
  Name?: string;
  ImageLink?: string;
  CampaignId?: number;
  MotivatorId?: number;
  DefaultPaidForId?: number;
  DefaultPaidThroughId?: PaidThroughId;
  DefaultCountryId?: number;
  DonorsCount?: number;
}

export interface ConvoyStatistics extends ConvoyBasis {
  Countries?: { CountryName: string }[];
  TotalCompleted?: number;
  CurrentAmount?: number;
  TotalCampaignUnitAmount?: number;
}

export interface ConvoyCampaign extends ConvoyBasis {
  TargetConvoys?: number;
  WaitingConvoys?: number;
  CompletedConvoys?: number;
  Collected?: number;
  TargetAmount?: number;
  Countries?: { CountryId: number; CountryName: string }[];
  CampaignLicense?: string;
  ConvoyCollectionStatisticsList?: ConvoyStatistics[];
}

export interface ProjectInstalmentOptions {
  Months?: number[];
  MinimumDeposit: number;
}

export interface ProjectInstalmentPlanRequest {
  ItemId: Id;
  LanguageId: string;
  Deposit: number;
  SelectedInstalmentMonth: number;
  SuggestedBudget: number;
}
