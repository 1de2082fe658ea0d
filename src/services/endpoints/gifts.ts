import type { FilePart, FormPart } from '../../platform/http';
import { asGiven, formPost, get, getOnce, post, upload, whole } from '../endpoint';
import type {
  GeneralGiftAccount,
  GiftDetailsRecord,
  GiftRecord,
  GiftSummaryRecord,
  MirelCampaignDetails,
  MirelCampaignRecord,
} from '../records/gifts';
import type { TextPart } from '../records/profile';
import type { DataReply, Id, IsSuccessReply, Optional, SucceedReply, SuccessReply } from '../records/replies';

/** An empty record stands for no picture. */
type Picture = FilePart | Record<string, never>;

const picturePart = (picture: Picture): FormPart[] => ('data' in picture ? [picture as FilePart] : []);

const textParts = (texts: Record<string, unknown>): FormPart[] =>
  Object.entries(texts).map(([name, value]) => ({ name, data: String(value) }));

type MirelProjects = [
  countryId: Optional,
  projectTypeId: Optional,
  projectSubTypeId: Optional,
  minAmount: Optional,
  maxAmount: Optional,
  searchText: Optional,
];

/** Mirel campaigns, personal campaigns and gifts. */
export const gifts = {
  CreateMirelCampaign: formPost<
    SuccessReply<Id>,
    [
      userName: string,
      templateId: Id,
      countryId: Id,
      accountTypeId: Id,
      inNameOf: string,
      projectName: string,
      description: string,
      picture: Picture,
    ]
  >(
    'api/Donations/CreateMirelCampaign?donorId={donorId}&languageId={language}',
    (_values, UserName, TemplateId, CountryId, AccountTypeId, InNameOf, ProjectName, CampaignDescription, picture) => [
      ...textParts({ UserName, TemplateId, CountryId, AccountTypeId, InNameOf, ProjectName, CampaignDescription }),
      ...picturePart(picture),
    ],
  ),
  EditMirelCampaign: formPost<
    SuccessReply,
    [picture: Picture, userName: TextPart, projectId: TextPart, inNameOf: TextPart, description: TextPart]
  >(
    'api/Account/EditMirelCampaign?donorId={donorId}&languageId={language}',
    (_values, picture, userName, projectId, inNameOf, description) => [
      ...textParts({
        username: userName.data,
        projectId: projectId.data,
        inNameOf: inNameOf.data,
        campaignDescription: description.data,
      }),
      ...picturePart(picture),
    ],
  ),
  GetDonorMirel: get<DataReply<MirelCampaignRecord[]>>(
    'api/Account/GetDonorMirel?donorId={donorId}&languageId={language}',
  ),
  GetMirelDetails: get<SuccessReply<{ Project: MirelCampaignDetails }>, [projectId: Id]>(
    'api/Account/GetMirelDetails?donorId={donorId}&languageId={language}&projectId={0}',
  ),
  GetMirelContributed: get<DataReply<unknown[]>, [keyword: string]>(
    'api/Search/GetMirelContributed?languageId={language}&pageIndex=0&pageSize=60&keyword={0}',
  ),
  GetMirelContributedDetails: get<SuccessReply, [projectId: Id, templateId: Id, countryId: Id]>(
    'api/Search/GetMirelContributedDetails?languageId={language}&projectId={0}&templateId={1}&countryId={2}',
  ),
  GetMirelSponsorProject: get<DataReply<unknown[]>, MirelProjects>(
    'api/Search/GetMirelSponsorProject?languageId={language}&CountryId={0}&ProjectTypeId={1}&ProjectSubTypeId={2}&MinAmount=null&MaxAmount=null&pageIndex=0&pageSize=60&txtSearch={5}',
  ),
  GetCreateMirelCampaignCauses: get<DataReply<unknown[]>, MirelProjects>(
    'api/Search/GetCreateMirelCampaignCauses?languageId={language}&CountryId={0}&ProjectTypeId={1}&ProjectSubTypeId={2}&MinAmount=null&MaxAmount=null&pageIndex=0&pageSize=60&txtSearch={5}',
  ),

  GetRecentFinishedCampaigns: get<DataReply<unknown[]>, [donorId: Id | null | undefined, isComplete: boolean]>(
    'api/PersonalCampaign/MyPersonalCampaigns?donorId={0}&isComplete={1}&languageId={language}',
  ),
  GetPersonalCampaignDetailsById: get<unknown, [donorId: Id | null | undefined, campaignId: Id]>(
    'api/PersonalCampaign/PersonalCampaignDetailsById?donorId={0}&campaignId={1}&languageId={language}',
  ),
  DeletePersonalCampaign: getOnce<IsSuccessReply, [campaignId: Id]>(
    'api/PersonalCampaign/DeletePersonalCampaign?languageId={language}&campaignId={0}',
  ),
  GetAllPublicPersonalCampaigns: get<
    DataReply<unknown[]>,
    [accountId: Optional, search: Optional, pageIndex: number, pageSize: number]
  >(
    'api/PersonalCampaign/GetAllPublicCampaigns?languageId={language}&pageIndex={2}&pageSize={3}&search={1}&accountId={0}',
  ),
  GetPersonalCampaignDonationTypes: get<DataReply<{ Name: string }[]>>(
    'api/PersonalCampaign/PopulateAccountsThirdLevelDropdown?languageId={language}',
  ),
  SendPersonalCampaignActivationCode: getOnce<IsSuccessReply, [mobile: string, callingCode: string]>(
    '/api/PersonalCampaign/SendPersonalCampaignActivationCode?mobile={0}&countryCode={1}&languageId={language}',
  ),
  CreateNewPersonalCampaign: upload<
    IsSuccessReply,
    [
      campaignName: string,
      eventName: string,
      eventDate: string,
      endDate: string,
      donorId: Id | null | undefined,
      mobile: string,
      callingCode: string,
      accountTypeName: string,
      accountTypeId: Id,
      amount: Id,
      description: string,
      isPublic: boolean,
      activationCode: string,
      picture?: Picture,
    ]
  >(
    'api/PersonalCampaign/CreateNewPersonalCampaign?languageId={language}',
    (
      _values,
      CampaignName,
      EventName,
      EventDate,
      EndDate,
      DonorId,
      DonorMobileNumber,
      DonorCountryCode,
      AccountTypeName,
      AccountTypeId,
      Amount,
      Description,
      IsPublic,
      ActivationCode,
      picture = {},
    ) => [
      ...picturePart(picture),
      ...textParts({
        CampaignName,
        EventName,
        EventDate,
        DonorId,
        DonorMobileNumber,
        DonorCountryCode,
        AccountTypeName,
        AccountTypeId,
        Amount,
        Description,
        IsPublic,
        ActivationCode,
        EndDate,
      }),
    ],
  ),
  EditPersonalCampaign: upload<
    IsSuccessReply,
    [
      campaignName: string,
      eventName: string,
      eventDate: string,
      endDate: string,
      donorId: Id | null | undefined,
      amount: Id,
      description: string,
      isPublic: boolean,
      picture: Picture,
      campaignId: Id,
    ]
  >(
    'api/PersonalCampaign/EditPersonalCampaign?campaignId={9}&donorId={4}&languageId={language}',
    (_values, CampaignName, EventName, EventDate, EndDate, _donorId, Amount, Description, IsPublic, picture) => [
      ...picturePart(picture),
      ...textParts({ CampaignName, EventName, EventDate, Amount, Description, IsPublic, EndDate }),
    ],
  ),

  generalGiftAccounts: get<DataReply<GeneralGiftAccount[]>>('api/Gift/GeneralGiftAccounts?languageId={language}'),
  CreateNewGift: post<IsSuccessReply & { StatusID?: number }, [GiftRecord]>(
    'api/Gift/CreateNewGift?languageId={language}',
    asGiven,
  ),
  giftDetails: whole(
    get<IsSuccessReply<GiftDetailsRecord>, [giftId: Id, openFromPopup: number]>(
      'api/Gift/GiftDetails?giftId={0}&languageId={language}&openFromPopup={1}&donorId={donorId}',
    ),
  ),
  FectchDonorGiftSummary: whole(
    get<{ IsSuccess: boolean; SentGifts: GiftSummaryRecord[]; RecievedGifts: GiftSummaryRecord[] }>(
      '/api/Gift/DonorGiftSummary?languageId={language}&donorId={donorId}',
    ),
  ),
  SendGiftMobileVerification: whole(
    getOnce<unknown, [mobile: string, callingCode: string]>(
      'api/Gift/SendGiftActivationCode?mobile={0}&countryCode={1}&languageId={language}',
    ),
  ),
  VerificationGifCode: whole(
    getOnce<SucceedReply, [mobile: string, code: string, callingCode: string]>(
      'api/Gift/MobileLoginVerification?mobile={0}&userActivationCode={1}&countryCode={2}&languageId={language}',
    ),
  ),
  CheckNewGift: whole(get<IsSuccessReply<Id>>('/api/Gift/CheckNewGifts?languageId={language}&donorId={donorId}')),
  /** The service takes code and number as whole numbers. */
  UpdateUnknownGifts: whole(
    get<unknown, [donorId: Id | null | undefined, callingCode: Id, mobile: Id]>(
      (_donorId, callingCode, mobile) =>
        `/api/Gift/UpdateUnknownGifts?donorId={0}&countryCode=${parseInt(String(callingCode), 10)}&mobile=${parseInt(String(mobile), 10)}&languageId={language}`,
    ),
  ),
};
