import { emptyRecord, get, getOnce, post, whole } from '../endpoint';
import type { CompleteDonorRecord } from '../records/account';
import type { DonationClassification } from '../records/catalogue';
import type { sponsoredItem } from '../records/commitments';
import type { Id, Optional, SuccessReply } from '../records/replies';
import { codeRequest, type EmailCodeRequest, type MobileCodeRequest } from './account';
import type { Position } from './payment';

/** Requests that nothing here sends: see docs/what-is-kept.md. */
export const uncalled = {
  CheckAndGetMobileActivationCode: post<
    SuccessReply,
    [MobileCodeRequest & { countryCode: string; isForgetPassword: boolean }]
  >(
    'api/Account/SendMobileOTP',
    (values, { mobile, countryCode, captchaToken, isForgetPassword }) => ({
      Mobile: values.encrypt(mobile),
      CountryCode: countryCode,
      ...codeRequest(values, captchaToken),
      IsForgetPassword: isForgetPassword,
      isIOS: values.isIOS,
      appId: 1,
    }),
    'errorBody',
  ),
  CheckAndGetEmailActivationCode: post<SuccessReply, [EmailCodeRequest & { isForgetPassword: boolean }]>(
    'api/Account/SendEmailOTP',
    (values, { email, captchaToken, isForgetPassword }) => ({
      Email: values.encrypt(email),
      ...codeRequest(values, captchaToken),
      IsForgetPassword: isForgetPassword,
      isIOS: values.isIOS,
      appId: 1,
    }),
    'errorBody',
  ),
  ValidateDonor: get('api/Account/ValidateDonor?donorId={donorId}'),
  UpdateDonorData: post<unknown, [CompleteDonorRecord]>(
    'api/Account/CompleteNewDonorData?donorId={0.donorId=0}&languageId={language}',
    (_values, donor) => ({
      NewEmail: donor.email,
      NewMobile: donor.phone,
      UserActivationCode: donor.activationCode,
      CountryCode: donor.countryCode,
      CountryId: donor.countryId,
      FullName: donor.fullname,
      DateOfBirth: donor.dateofBirth,
      gender: donor.gender,
      NationalityId: donor.nationalityId,
    }),
    'errorBody',
  ),
  EmailLoginOTP: getOnce<unknown, [email: string, code: string]>(
    'api/Account/EmailLoginOTP?mail={0}&userActivationCode={1}&languageId={language}',
    'errorBody',
  ),

  UpdateDonorBasket: whole(
    get<unknown, [tempDonorId: Id, donorId: Id]>('/api/Basket/UpdateDonorBasket?TempDonorId={0}&DonorId={1}'),
  ),

  GetTodayDonationSubClassifications: get<DonationClassification[], [parentId: Id, donationTypeId: Id]>(
    'api/Donation/GetDonationSubClassifications?parentId={0}&languageId={language}&DonationTypeId={1}',
  ),
  GetDonationCategoryAndroid: get<unknown, [categoryId: Id]>(
    'api/Donation/GetDonationCategoryAndroid?categoryId={0}&IsIOS={isIOS}',
  ),

  GetDonorSponsorShipWithAmountFull: get<sponsoredItem[], [isOverdueOnly: boolean, isNeedsOnly: boolean]>(
    'api/Account/GetDonorSponsorShipWithAmount?DonorId={donorId}&isOverdueOnly={0}&isNeedsOnly={1}&languageId={language}',
  ),
  GetDonorContributedProjects: get(
    'api/User/GetDonorContributedProjects?DonorId={donorId}&LanguageId={language}',
    'error',
  ),
  GetDonorProjectsWithProgressDetails2: get<unknown, [isOverdueOnly: boolean]>(
    'api/Account/GetDonorProjectsWithProgressDetails2?DonorId={donorId}&isOverdueOnly={0}',
  ),
  GetProjectInstalmentDetails: get<unknown, [projectId: Id]>(
    'api/Account/GetProjectInstalmentDetails?projectID={0}&donorID={donorId}',
  ),

  SendGiftMobileVerification: whole(
    getOnce<unknown, [mobile: string, callingCode: string]>(
      'api/Gift/SendGiftActivationCode?mobile={0}&countryCode={1}&languageId={language}',
    ),
  ),

  GetDonorRequest: get('api/Collector/GetDonorRequest?DonorId={donorId}'),
  GetAgentInformation: get<unknown, [agentId: Id, ...Position]>(
    'api/Collector/GetAgentInformation?DonorId={donorId}&AgentId={0}&Longitude={1}&Latitude={2}',
  ),
  GetDonorNearestAgents: get<unknown, [...Position, requestId: Id]>(
    'api/Collector/GetDonorNearestAgents?DonorId={donorId}&Long={0}&Lat={1}&RequestId={2}',
  ),
  DonorReview: getOnce<unknown, [requestId: Id, stars: number, reviewId: Id]>(
    'api/Collector/DonorReview?DonorId={donorId}&RequestId={0}&Stars={1}&ReviewId={2}',
  ),
  DonorCancelRequest: getOnce<unknown, [requestId: Id]>(
    'api/Collector/DonorCancelRequest?DonorId={donorId}&RequestId={0}',
  ),

  GetDonorProfileData: get<unknown, [getMainAccount: boolean]>(
    'api/Account/GetDonorProfileData?DonorId={donorId}&GetMainAccount={0}',
  ),
  ChangeAccountPassword: post<unknown, [{ donorId: Id; password: string }]>(
    'api/Account/NewChangePassword',
    ({ language }, { donorId, password }) => ({ DonorId: donorId, NewPassword: password, LanguageId: language }),
    'errorBody',
  ),
  ChangeUsernameSetPassword: post<unknown, [{ donorId: Id; username: string; password: string }]>(
    'api/Account/NewChangePasswordAndUserName',
    ({ language }, { donorId, username, password }) => ({
      DonorId: donorId,
      NewUserName: username,
      NewPassword: password,
      LanguageId: language,
    }),
    'errorBody',
  ),
  RemoveDeviceToken: get<unknown, [donorId: Id, deviceTokenId: string]>(
    'api/Account/RemoveDeviceToken?DonorId={0}&deviceTokenId={1}',
  ),

  GetGeneralSearchTabs: get('/api/Generalsearch/GetGeneralSearchTabs?langId={language}'),
  GetMainDonationItems: get<unknown, [campaignId: Id]>(
    'api/Search/GetMainDonationItems?campaignId={0}&LanguageId={language}',
  ),
  GetAssistanceCasesTypes: get('api/Search/GetAssistanceCasesTypes?LanguageId={language}'),
  GetProjectTypes: get<unknown, [projectTypeId: Optional, main: Optional]>(
    'api/Search/GetProjectTypes?ProjectTypeId={0}&Main={1}&LanguageId={language}',
  ),
  GetSearchMainDonationCountryItems: get<unknown, [mainAccountId: Optional, campaignId: Optional]>(
    'api/Search/GetMainDonationCountryItems?MainAccountId={0}&campaignId={1}&LanguageId={language}',
  ),
  GetSponsorshipPrices: get<unknown, [sponsorshipsCategoryId: Optional]>(
    'api/Search/GetSponsorshipPrices?sponsorshipsCategoryId={0}',
  ),
  GetSponsorshipPricesWithCountryCode: get<unknown, [sponsorshipsCategoryId: Optional, countryId: Optional]>(
    'api/Search/GetSponsorshipPrices?sponsorshipsCategoryId={0}&countryId={1}',
  ),
  SerachNonSponosoredAll: get<
    unknown,
    [
      typeId: Optional,
      subTypeId: Optional,
      sponsorshipsCategoryId: Optional,
      countryId: Optional,
      price: Optional,
      year: Optional,
      month: Optional,
      day: Optional,
      gender: Optional,
      mostWaiting: Optional,
      ageMax: Optional,
      ageMin: Optional,
      pageSize: Optional,
    ]
  >(
    'api/Search/SerachNonSponosored?DonorId={donorId}&LanguageId={language}&TypeId={0}&SubTypeId={1}&SponoshipsCategoryId={2}&CountryId={3}&Price={4}&Year={5}&Month={6}&Day={7}&Gender={8}&MostWaiting={9}&AgeMax={10}&AgeMin={11}&PageSize={12}',
  ),
  GetSeasonalProjectsCountries: get<unknown, [categoryId: Id]>(
    'api/Donation/GetSeasonalProjectsCountries?CategoryId={0}',
  ),
  GetProjectSeasonalAdahyDefaultFilters: get('api/Donation/GetProjectSeasonalAdahyDefaultFilters?appVersion={version}'),
  /** Only the filter that has changed is sent as chosen: 1 the country, 3 the price. */
  GetProjectSeasonalAdahyFilters: get<unknown, [changed: number, countryId: Id, typeName: string, price: Id]>(
    changed =>
      `api/Donation/GetProjectSeasonalAdahyFilters?countryId=${changed === 1 ? '{1}' : 0}&typename={2}&price=${changed === 3 ? '{3}' : 0}&selectedPrice={3}&appVersion={version}`,
  ),

  GetAppInitialInfo: get(
    'api/MobileDevice/GetAppInitialInfo?currentVersion={version}&isIOS={isIOS}&languageId={language}&donorId=0',
  ),
  GetDeviceLanguageId: get<unknown, [playerId: string]>('api/moneybox/GetDeviceLanguageId?PlayerId={0}', 'error'),
  BeaconIsInRange: post<unknown, [deviceId: Id, title: string, message: string, url: string]>(
    'api/PushNotification/SendBeaconNotification',
    ({ language, isIOS }, DeviceID, Title, Message, Url) => ({
      DeviceID,
      AppID: 1,
      Message,
      Title,
      LanguageID: language,
      IsIOS: isIOS,
      Url,
    }),
  ),
  GetMergeAcountsPageUrl: get<unknown, [mobile: string, countryId: Id]>(
    'api/MobileDevice/GetMergeAcountsPageUrl?Mobile={0}&CountryId={1}',
  ),
  ShowAppFeature: get('api/Account/ShowAppFeature?FeatureId=1', 'error'),
  GetReviewsForDonor: get('api/Track/GetReviewsForDonor?languageId={language}'),
  GetBranches: get('api/info/GetBranches?languageId={language}'),
  SendOTP: whole(
    post<unknown, [mobile: string, keyName: string]>('api/General/SendOTP?Mobile={0}&KeyName={1}', emptyRecord),
  ),
  GetSocialShareDonorInfo: get('api/MobileSocialShare/GetSocialShareDonorInfo?DonorId={donorId}&LangaugeId={language}'),
  GeTotalBalance: get('api/MobileSocialShare/GeTotalBalance?donorId={donorId}'),
  GetTodayTotalBalance: get('api/MobileSocialShare/GetTodayTotalBalance?donorId={donorId}'),
  GeTLastMonthTotalBalance: get('api/MobileSocialShare/GeTLastMonthTotalBalance?donorId={donorId}'),
  GetSocialSharePointsByDonorIdChart: get<unknown, [fromDate: string, toDate: string, width: number]>(
    'api/MobileSocialShare/GetSocialSharePointsByDonorIdChart?DonorId={donorId}&LangaugeId={language}&FromDate={0}&ToDate={1}&Size={2}x250',
  ),
  SocialShareMyLinks: get(
    'api/MobileSocialShare/SocialShareMyLinks?DonorId={donorId}&LangaugeId={language}&socialShareLinkID=1',
  ),
  SocialSharePredefinedLinks: get(
    'api/MobileSocialShare/SocialSharePredefinedLinks?DonorId={donorId}&LangaugeId={language}',
  ),
  LinkDetails: get<unknown, [socialShareLinkId: Id]>(
    'api/MobileSocialShare/LinkDetails?from=null&to=null&LangaugeId={language}&socialShareLinkID={0}',
  ),
};
