import type { Id } from './replies';

/** A text part of a form, as the screens hand it over. */
export interface TextPart {
  name: string;
  data: string;
}

export interface DonorProfile {
  DonorId?: number;
  FullName?: string;
  UserName?: string;
  Address?: string;
  Mobile?: string;
  DonorPhotoPath?: string;
  LastMonthDonorPayments?: number;
  SponsoredCount?: number;
  ProjectsCount?: number;
  DeductionsCount?: number;
  settingsBadgeCount?: number;
  /** Whether the charity may send the donor news of its appeals. */
  SMSOptIn?: boolean;
  EmailOptIn?: boolean;
}

export interface DonorPayment {
  AmountQR?: number;
  DonationDate: string;
  DateCreated?: string;
  AppearAsLevel?: string;
  PaymentTypeName?: string;
  CountryName?: string;
  ReceiptNo?: Id;
  /** 1 sponsorship, 4 project, 7 contribution: a numbering of receipts only. */
  PaidThroughID: number;
}

export interface DonorReport {
  ItemId: Id;
  NameAr: string;
  NameEn: string;
  Year: Id;
  ReportPath: string;
}
