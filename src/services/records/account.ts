import type { Id, IsSuccessReply, SucceedReply } from './replies';

export interface AccountSession {
  Token: string;
  DonorId: number;
  FullName?: string;
}

export type UserNameLoginReply = IsSuccessReply<AccountSession>;

export interface MobileAccount extends AccountSession {
  UserName?: string;
  DonorPhoto?: string;
}

export interface CodeLoginReply extends SucceedReply {
  /** Every account registered to the phone number. */
  MobileAccounts?: MobileAccount[];
}

export type CreateUserReply = SucceedReply & Partial<AccountSession>;

export interface CreateUserRecord {
  Fname: string | null;
  Lname: string;
  Email: string | null;
  Username: string | null;
  Password: string | null;
  ExternalOrganizationId: string;
  CountryId: number;
  Mobile: string;
  Sex: number;
  /** 1 the charity's own, 2 Facebook, 3 Google. */
  AccountType: number;
  LanguageId?: number;
  AppId: number;
  IsIOS: string;
  CountryCode?: string | null;
}

export interface RecoverAccountRequest {
  /** What was forgotten: 1 the user name, 2 the password, 3 both. */
  Type: 1 | 2 | 3;
  Mobile: string;
  CountryCode: string;
  Email: string;
  UserName: string;
  Password: string;
  AppId: number;
  IsIOS: string;
}

/** What a new donor still has to fill in; what is missing is not sent. */
export interface CompleteDonorRecord {
  email?: string;
  phone?: string;
  countryCode?: string;
  countryId?: Id;
  fullname?: string;
  dateofBirth?: string;
  gender?: Id;
  nationalityId?: Id;
  donorId?: Id;
  activationCode?: string;
}
