/*
 * Holds compile-time shapes for gifts: an account record, the record that makes a gift out of
 * basket lines, and two records that describe a gift already made. None of them checks a value at
 * run time.
 */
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
  /**
   * May be null as well as absent, unlike the donor's name and phone fields, which must always be
   * filled.
   */
  DonorId?: Id | null;
  DonorName: string;
  DonorMobileNumber: string;
  DonorCountryCode: string;
  Message: string;
  /** Ids of the basket lines, joined by ",". */
  DonationId: Id;
  /**
   * A number here but a boolean in the two records below, so `true` has to become 1 before it
   * fits.
   */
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
