/*
 * Describes the account calls as a table: each entry joins an address template to a reply type and
 * a tuple of arguments. Body builders receive the session's values first and the caller's
 * arguments after them, while numbered placeholders such as {0} follow the tuple's order, so a
 * reordered tuple changes what is sent. Both calls that ask for an activation code under a captcha
 * build on codeRequest and encrypt the number or address. Four entries that take a code as an
 * argument of its own are wrapped in checksCode.
 */
import type { BodyValues } from '../endpoint';
import { asGiven, checksCode, get, getOnce, post } from '../endpoint';
import type {
  CodeLoginReply,
  CreateUserRecord,
  CreateUserReply,
  RecoverAccountRequest,
  UserNameLoginReply,
} from '../records/account';
import type { Id, IsSuccessReply, SucceedReply, SuccessReply } from '../records/replies';

/**
 * Shared by MobileLoginVerification and MobileLoginOTP, whose addresses read the places as {0},
 * {1} and {2}. All three are strings, so the compiler does not notice a swap. ComplateNewData has
 * another order, with the calling code before the one-time code.
 */
type CodeCheck = [mobile: string, code: string, callingCode: string];

/**
 * GetMobileActivationCode encrypts the number and adds isIOS and appId, which the email request
 * does not carry.
 */
export interface MobileCodeRequest {
  /** Calling code and number, run together. */
  mobile: string;
  /**
   * Leaves under the name CaptchaResponse, which codeRequest gives it.
   */
  captchaToken: string;
}

export interface EmailCodeRequest {
  /**
   * Passes through values.encrypt and is sent as Email.
   */
  email: string;
  captchaToken: string;
}

/**
 * Both callers spread this into a body after their encrypted Mobile or Email, so a key of that
 * name added here would replace the encrypted value. The key for the language is LanguageId here,
 * but languageId in usernameLogin and LangId in completeUserData, so this object does not fit
 * those bodies.
 */
export const codeRequest = ({ language }: BodyValues, captchaToken: string) => ({
  CaptchaResponse: captchaToken,
  LanguageId: language,
});

/** Sign-in, registration, one-time codes and recovery. */
export const account = {
  EncryptDonor: get<string>('api/Account/EncryptDonor?id={donorIdOrFallback}'),
  GetNewTempDonorId: get<number>('api/Account/GetNewTempDonorId'),
  usernameLogin: post<UserNameLoginReply, [username: string, password: string]>(
    'api/Account/UserNameLoginNew',
    ({ language }, username, password) => ({ username, password, languageId: language }),
  ),
  MobileLoginVerification: checksCode(
    getOnce<CodeLoginReply, CodeCheck>(
      'api/Account/MobileLoginVerification?mobile={0}&userActivationCode={1}&countryCode={2}&languageId={language}',
    ),
  ),
  CheckExistingSocialAccount: post<
    IsSuccessReply,
    [{ requestData: { ExternalOrganizationId: string; socialMediaType: number } }]
  >(
    'api/Account/CheckExistingSocialAccount',
    (_values, { requestData }) => ({
      ExternalOrganizationId: requestData.ExternalOrganizationId,
      SocialMediaType: requestData.socialMediaType,
    }),
    'errorBody',
  ),

  GetMobileActivationCode: post<SuccessReply, [MobileCodeRequest]>(
    'api/Account/SendMobileActivationCode',
    (values, { mobile, captchaToken }) => ({
      Mobile: values.encrypt(mobile),
      ...codeRequest(values, captchaToken),
      isIOS: values.isIOS,
      appId: 1,
    }),
    'errorBody',
  ),
  GetEmailActivationCode: post<SuccessReply, [EmailCodeRequest]>(
    'api/Account/SendEmailActivationCode',
    (values, { email, captchaToken }) => ({ Email: values.encrypt(email), ...codeRequest(values, captchaToken) }),
    'errorBody',
  ),
  SendMobileVerification: getOnce<SuccessReply, [mobile: string]>(
    'api/Account/SendMobileVerification?mobile={0}&languageId={language}',
  ),
  MobileLoginOTP: checksCode(
    getOnce<SucceedReply, CodeCheck>(
      'api/Account/MobileLoginOTP?mobile={0}&userActivationCode={1}&countryCode={2}&languageId={language}',
    ),
  ),
  CreateUser: post<CreateUserReply, [CreateUserRecord]>('api/Account/CreateUser', asGiven),
  checkForExistingUsername: get<boolean, [username: string]>(
    'api/account/IsExistingHVUser?UserName={0}&languageId={language}&appId=1&isIOS={isIOS}',
  ),
  completeUserData: checksCode(
    post<
      SuccessReply,
      [fullName: string, email: string, phone: string, code: string, countryId: Id, donorId: Id, callingCode: string]
    >(
      'api/Account/DonorCompleteData',
      ({ language }, FullName, Email, Phone, userActivationCode, CountryId, DonorId, PhoneCountryCode) => ({
        FullName,
        Email,
        Phone,
        userActivationCode,
        CountryId,
        LangId: language,
        DonorId,
        PhoneCountryCode,
      }),
    ),
  ),
  ComplateNewData: checksCode(
    post<SuccessReply, [mobile: string, countryId: Id, callingCode: string, code: string, email: string]>(
      'api/Account/CompleteDonorData?donorId={donorId}&languageId={language}',
      (_values, NewMobile, CountryId, CountryCode, UserActivationCode, NewEmail) => ({
        NewEmail,
        NewMobile,
        UserActivationCode,
        CountryCode,
        CountryId,
      }),
    ),
  ),
  checkMobileEmailVerification: get('api/Account/GetUserEmailPhoneDetailsById?DonorId={donorId}'),
  resetCredential: post<SuccessReply, [RecoverAccountRequest]>(
    'api/Account/RecoverAccount?languageId={language}',
    asGiven,
  ),
};
