/*
 * Types the search screen's tabs and filter lists, and the countries, details and products of
 * seasonal campaigns. Found items build on the catalogue's `DonationItem` and sit inside their
 * tab, while seasonal products have a shape of their own, grouped by category.
 */
import type { CategoryTab, DonationItem, PaidThroughId } from './catalogue';

export interface FoundItem extends DonationItem {
  TypeNameAr?: string;
  TypeNameEn?: string;
}

/**
 * Drops the optional `CategoryTypeId` of `CategoryTab` and requires `MainCategoryId` instead, so
 * code written for catalogue tabs cannot read the kind of a search tab unchanged.
 */
export interface SearchCategory extends Omit<CategoryTab, 'CategoryTypeId'> {
  /** The kind of the tab; it decides sorting and filters. */
  MainCategoryId: number;
  donationsResult?: FoundItem[];
}

export interface SearchTabs {
  Data?: SearchCategory[];
  Countries?: { Id: number; Name: string }[];
}

/**
 * The lists name their ids and labels differently, for example `AccountTypeID` beside
 * `ProjectTypeId`, so each needs its own mapping before one control can show them all.
 */
export interface SearchFilterLists {
  ProjectTypes?: { ProjectTypeName: string; ProjectTypeId: number }[];
  DonationItemsForSearch?: { Name: string; AccountTypeID: number }[];
  DonationCountries?: { CountryName: string; CountryID: number }[];
  AssistanceNeedsTypes?: { ArName: string; NeedsTypeId: number }[];
  PriceList?: { $id: string; Title: string; Min: number; Max: number }[];
  SponsorshipCategory?: { CategoryName: string; CategoryId: number }[];
  ProjectSubTypes?: { SubTypeName: string; SubTypeId: number }[];
}

export interface SeasonalCountry {
  CountryId?: number;
  CountryName: string;
  CountryNameEn?: string;
  ApprovedCostPerPiece?: number;
  /** The account that a piece is paid into. */
  ProjectSeasonalAccountTypeId: number;
}

/**
 * Test `success` before using `data`: false always comes with null. Declaring `message` as
 * undefined on success lets callers read it without testing first.
 */
export type SeasonalResult<Data> =
  { success: true; data: Data; message?: undefined } | { success: false; data: null; message?: string };

export interface SeasonalCampaignDetails {
  CampaignDetails?: {
    CampaignName?: string;
    Description?: string;
    ImageUrl?: string;
    IconPath?: string;
    UnitName?: string;
    UnitTitle?: string;
    TotalCompletedCount?: number;
    TotalApprovedCount?: number;
    ShareLink?: string;
  };
  ProductCategories?: { CategoryId: number; CategoryName: string }[];
  /**
   * `Id` is always there but `CountryId` may be absent, so the two cannot be swapped freely.
   */
  SeasonalCountries?: { Id: number; CountryId?: number; CountryName: string }[];
}

export interface SeasonalProduct {
  id: number;
  ItemId: number;
  Image?: string;
  TitleEn?: string;
  TitleAr?: string;
  /** The country whose flag is drawn; the basket line takes `CountryId`. */
  ContryId?: number;
  ContryNameEn?: string;
  ContryNameAr?: string;
  DefaultPrice?: number;
  Price?: number;
  PaidThroughId?: PaidThroughId;
  CountryId?: number;
  AccountTypeId?: number;
  CampaignId?: number;
  CategoryNameEn?: string;
  CategoryName?: string;
}

export interface SeasonalProductGroup {
  Category?: { CategoryId: number; CategoryName?: string };
  Products?: SeasonalProduct[];
}
