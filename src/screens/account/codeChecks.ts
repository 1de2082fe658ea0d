/*
 * Decides what a phone code is good for. Several flows prove a number through one code page, and
 * each names itself in fromNav. checkCode looks that name up in checks, joins number and code into
 * a PhoneCheck, and returns the thunk of that flow, which the caller has to dispatch.
 */
import type { PhoneCheck } from '../../domain/account/phoneCode';
import { submitMobileLoginVerification } from '../../domain/account/phoneSignIn';
import {
  type Registration,
  type SocialAccount,
  saveNewPhoneNumber,
  submitCompleteUserData,
  submitMobileVerificationAndUserRegistration,
  submitSocialRegistrationWithMobile,
} from '../../domain/account/registration';
import { type CollectionForm, requestCollection } from '../../domain/checkout/collectors';
import { MobileOtpVertification } from '../../domain/giving/gifts';
import type { Id } from '../../services/records/replies';
import type { Thunk } from '../../store/store';

/**
 * One type carries the params of all flows, so nearly everything is optional; each check picks out
 * what its own flow has filled in.
 */
export interface OtpAuthParams extends Pick<Registration, 'username' | 'password' | 'fullname' | 'email'> {
  mobile?: string;
  /** Calling code. */
  countryCode?: string;
  /** The flow that proves the number: it decides what a right code does. */
  fromNav?: string;
  headerTitle?: string | false;
  countryId?: number;
  ExternalOrganizationId?: string;
  AccountType?: SocialAccount['accountType'];
  donorId?: Id;
  dontaionData?: CollectionForm;
}

type Check = (params: OtpAuthParams, phone: PhoneCheck) => Thunk<Promise<unknown>>;

/**
 * Ignores the params: a sender only needs the number verified, with the caller's name passed along
 * if there is one.
 */
const checkSender =
  (caller?: string): Check =>
  (_params, { mobile, callingCode, code }) =>
    MobileOtpVertification(mobile, callingCode, code, caller);

/**
 * Partial makes a lookup possibly undefined in the type, so checkCode must provide for names that
 * aren't listed.
 */
const checks: Partial<Record<string, Check>> = {
  fromLogin: (_params, { mobile, callingCode, code }) => submitMobileLoginVerification(mobile, callingCode, code),
  // A registration by phone alone arrives here too, with user name, password and the rest
  // undefined.
  fromRegister: ({ fullname, email, username, password, countryId }, phone) =>
    submitMobileVerificationAndUserRegistration({ fullname, email, username, password, countryId, ...phone }),
  fromPhoneSocialRegister: ({ fullname = '', ExternalOrganizationId = '', AccountType = 2 }, phone) =>
    submitSocialRegistrationWithMobile(
      { firstName: fullname, providerId: ExternalOrganizationId, accountType: AccountType },
      phone,
    ),
  fromSocialRegister: ({ donorId = '', fullname = '', email = '', countryId = 0 }, phone) =>
    submitCompleteUserData({ donorId, fullname, email, countryId, ...phone }),
  fromChangePhone: (_params, phone) => saveNewPhoneNumber(phone),
  fromGift: checkSender('fromGift'),
  fromCart: checkSender('fromGift'),
  // Needs dontaionData, which the type leaves optional for the sake of the other flows.
  fromKeshNewRequest: ({ dontaionData }, phone) => requestCollection(dontaionData as CollectionForm, phone),
};

/** Checks a code for the flow that asked, and does what that flow wants with a proven number. */
export function checkCode(params: OtpAuthParams, code: string): Thunk<Promise<unknown>> {
  // With fromNav 'fromLogin', country code '974', mobile '33123456' and code '1234', this gives
  // submitMobileLoginVerification('33123456', '974', '1234'). An unlisted or missing fromNav gets
  // the plain sender check.
  const { fromNav = '', mobile = '', countryCode: callingCode = '' } = params;
  const check = checks[fromNav] ?? checkSender();
  return check(params, { mobile, callingCode, code });
}
