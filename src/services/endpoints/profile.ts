import type { FilePart, FormPart } from '../../platform/http';
import { adapt, checksCode, evenRefused, get, getOnce, listing, parseJson, post, upload } from '../endpoint';
import type { DonorPayment, DonorProfile, DonorReport, TextPart } from '../records/profile';
import type { DataReply, Id, IsSuccessReply, SucceedReply, SuccessReply } from '../records/replies';

type ProfileEdit = [
  fullName: TextPart,
  address: TextPart | undefined,
  photo: FilePart | undefined,
  userName: TextPart,
  emailOptIn?: boolean,
  smsOptIn?: boolean,
];

const optIn = (name: string, value?: boolean | null): FormPart[] =>
  value === undefined || value === null ? [] : [{ name, data: String(value) }];

/** The signed-in donor's profile, payments, reports and account edits. */
export const profile = {
  GetDonorProfileDataFull: get<DonorProfile, [ignored?: boolean]>(
    'api/Account/GetCompactDonorProfileData?DonorId={donorId}',
  ),
  GetGeneralDonorPayments: get<DataReply<DonorPayment[]>, [paidThroughId: Id]>(
    'api/Account/GetGeneralDonorPayments?DonorId={donorId}&PaidThroughId={0}&LanguageId={language}',
  ),
  GetDonationHistory: listing(
    get<DataReply<DonorPayment[]>, [fromDate?: string | null, toDate?: string | null]>(
      'api/Account/GetGeneralDonorPaymentsByDate?DonorId={donorId}&languageId={language}&fromDate={0=null}&toDate={1=null}',
    ),
  ),
  getReports: get<DonorReport[], [isProject: boolean, pageNumber: number]>(
    'api/Account/GetDonorProfileLatestReports?donorId={donorId}&languageId={language}&pageNumber={1}&resultsPerPage=50&isProject={0}',
  ),
  GetAnnualReportURL: evenRefused(
    get<SuccessReply<string>>('api/Account/GetAnnualReportURL?donorID={donorId||0}&languageId={language}'),
  ),
  FetchMobileNum: get<DataReply<{ Phone: string }>, [donorId: Id]>('api/Account/GetDonorPhone?id={0}'),

  ProfileChangeData: adapt(
    upload<SuccessReply, ProfileEdit>(
      'api/Account/EditDonorProfile?donorId={donorId}&languageId={language}&appId=1&isIOS={isIOS}',
      (_values, fullName, address, photo, userName, emailOptIn, smsOptIn) => [
        { name: 'UserName', data: userName.data },
        { name: 'FullName', data: fullName.data },
        { name: 'Address', data: address?.data || '' },
        ...optIn('EmailOptIn', emailOptIn),
        ...optIn('SMSOptIn', smsOptIn),
        ...(photo ? [photo] : []),
      ],
    ),
    {
      parse: parseJson,
      headers: ({ Authorization, Auth, Key, KTH }) => ({ Authorization, Auth, Key, KTH, Accept: 'application/json' }),
    },
  ),
  ProfileChangePassword: post<
    IsSuccessReply,
    [oldPassword: string, newPassword: string, loginType?: string | number | null]
  >(
    'api/Account/ChangePasswordNew',
    ({ donorId, language, isIOS }, oldPassword, newPassword, loginType) => ({
      donorId,
      oldPassword,
      newPassword,
      languageId: language,
      loginByMobile: String(loginType) === '1',
      appId: 1,
      isIOS,
    }),
    'error',
  ),
  editUserNameAPI: post<IsSuccessReply, [oldUserName: string, newUserName: string]>(
    '/api/Account/ChangeDonorUserName?languageId={language}',
    ({ donorId }, OldUserName, NewUserName) => ({ OldUserName, NewUserName, DonorId: donorId }),
  ),
  SaveNewMobile: checksCode(
    getOnce<SucceedReply, [mobile: string, callingCode: string, code: string]>(
      'api/Account/SaveNewMobile?mobileNew={0}&donorId={donorId}&countryCode={1}&userActivationCode={2}&languageId={language}&appId=1&isIOS={isIOS}',
    ),
  ),
  editUserEmailAPI: post<IsSuccessReply, [email: string]>(
    '/api/Account/ChangeDonorEmail?languageId={language}',
    ({ donorId }, NewEmail) => ({ NewEmail, DonorId: donorId }),
    'error',
  ),
  verifyUserEmailAPI: post<IsSuccessReply, [email: string]>(
    '/api/donor/verifyemail',
    ({ donorId, language }, NewMail) => ({ NewMail, DonorId: donorId, VerifyOnly: true, languageId: language }),
    'errorBody',
  ),
  resendActivationEmailAPI: post<IsSuccessReply, [ignored?: unknown]>(
    '/api/Account/ResendVerificationEmail?donorId={donorId}&languageId={language}',
    ({ donorId }) => ({ DonorId: donorId }),
  ),
  DeactivateDonor: post('api/account/DeactivateDonor?DonorId={donorId}&LanguageId={language}', () => '', 'error'),
};
