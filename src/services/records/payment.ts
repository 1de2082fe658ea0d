/*
 * Types the data around a payment: the wallet request and card reply, the invoice lines, and the
 * accounts and items that can accompany the thanks. It also types a request that carries a
 * requestor's address, with the donation types to choose from. The shapes exist only at compile
 * time, and their mixed spelling and casing are part of the keys.
 */
import type { DonationItem, PaidThroughId } from './catalogue';
import type { Id } from './replies';

/**
 * Compare `success` with both true and "true": a bare truth test would also accept the text
 * "false". The text for the user can sit under either spelling of `message`, so a reader has to
 * look at both.
 */
export interface CardPaymentReply {
  /** True, or the text "true", when the payment went through. */
  success?: boolean | string;
  transId?: number;
  donationAmount?: number;
  message?: string;
  Message?: string;
}

interface WalletPayment {
  DonorId: Id;
  DonationIds: string;
  DonationAmount: number;
  GooglePayToken: string;
}

/**
 * `PaymentTypeId` tells the two forms apart, so testing it narrows the type. Form 10 carries its
 * token in `ApplePaytoken`; form 11 uses a key that differs by its capital T, and swapping the two
 * does not compile. Both need `GooglePayToken`.
 */
export type WalletPaymentRequest =
  | (WalletPayment & { ApplePaytoken: string; PaymentTypeId: 10 })
  | (WalletPayment & { ApplePayToken: ''; PaymentTypeId: 11 });

export interface InvoiceLine {
  ReceiptNo: number;
  Description?: string;
  PaymentType?: string;
  PaymentTypeName?: string;
  TotalAmount?: number;
  PaidThroughId?: PaidThroughId;
  PaidForAccountId?: number;
  IsRecurrent?: boolean;
  ProductName?: string;
  CampaignName?: string;
  Image?: string;
  InsiderTexonomy?: string;
  ThanksMessage1?: string;
  ThanksMessage2?: string;
}

export interface SuggestedAccount {
  AppearAs: string;
  Image?: string;
  AccountTypeId: number;
  DefaultCountryId?: number;
  AccountName?: string;
  CategoryName?: string;
  CategoryNameEn?: string;
  /**
   * The country id may come under this spelling or the next, and both are optional.
   */
  CountryId?: number;
  ContryId?: number;
  CountryName?: string;
  CountryNameEn?: string;
  ContryNameEn?: string;
}

/** An account that the donor has given to, as a card that thanks or motivates. */
export interface ContributedAccount {
  AppearAs: string;
  /** True motivates with the average donation, false thanks with the people helped. */
  General?: boolean;
  MobIconColor?: string;
  WebIcon?: string;
  PerPerson?: number;
  AdvertisingTitleAr?: string;
  AdvertisingTitleEn?: string;
  AccountAdsDescriptionAr?: string;
  AccountAdsDescriptionEn?: string;
  DivisionResult?: number;
  MobileDeepLink?: string;
  AdsColor?: string;
  AdsDescriptionAr?: string;
  AdsDescriptionEn?: string;
  ViewAllDeepLink?: string;
}

export interface ThankYouSupportInfo {
  SuggestedProjectsAccounts?: SuggestedAccount[];
  showCalendar?: boolean;
  contributedProjectsAccounts?: ContributedAccount[];
  RandomRrojects?: DonationItem[];
  ContributedProjectsList?: DonationItem[];
}

export interface KeshRequest {
  /**
   * The only optional field, so a request can be made without a donor id.
   */
  DonorId?: Id;
  UnitNumber: string;
  BuildingNumber: string;
  Street: string;
  BlueBoardZone: string;
  Phone: string;
  RequestorName: string;
  /** Joined by ",". */
  KESHDonationTypeIds: string;
  AreaName: string;
}

export interface KeshDonationType {
  $id?: string;
  DonationTypeId: number;
  DonationName: string;
}
