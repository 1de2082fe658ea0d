import type { FormPart } from '../../platform/http';
import { checksCode, type FormPicture, get, getOnce, listing, picturePart, upload } from '../endpoint';
import type { DataReply, Id, IsSuccessReply, Optional } from '../records/replies';

/** Texts by the places of their values among the arguments, as in an address. */
const textsAt = (args: readonly unknown[], places: Record<string, number>): FormPart[] =>
  Object.entries(places).map(([name, place]) => ({ name, data: String(args[place]) }));

type Occasion = [
  campaignName: string,
  eventName: string,
  eventDate: string,
  endDate: string,
  donorId: Id | null | undefined,
];

/** Campaigns that donors start for an event of their own. */
export const personalCampaigns = {
  GetRecentFinishedCampaigns: get<DataReply<unknown[]>, [donorId: Id | null | undefined, isComplete: boolean]>(
    'api/PersonalCampaign/MyPersonalCampaigns?donorId={0}&isComplete={1}&languageId={language}',
  ),
  GetPersonalCampaignDetailsById: get<unknown, [donorId: Id | null | undefined, campaignId: Id]>(
    'api/PersonalCampaign/PersonalCampaignDetailsById?donorId={0}&campaignId={1}&languageId={language}',
  ),
  DeletePersonalCampaign: getOnce<IsSuccessReply, [campaignId: Id]>(
    'api/PersonalCampaign/DeletePersonalCampaign?languageId={language}&campaignId={0}',
  ),
  GetAllPublicPersonalCampaigns: listing(
    get<DataReply<unknown[]>, [accountId: Optional, search: Optional, pageIndex: number, pageSize: number]>(
      'api/PersonalCampaign/GetAllPublicCampaigns?languageId={language}&pageIndex={2}&pageSize={3}&search={1}&accountId={0}',
    ),
  ),
  GetPersonalCampaignDonationTypes: listing(
    get<DataReply<{ Name: string }[]>>('api/PersonalCampaign/PopulateAccountsThirdLevelDropdown?languageId={language}'),
  ),
  SendPersonalCampaignActivationCode: getOnce<IsSuccessReply, [mobile: string, callingCode: string]>(
    '/api/PersonalCampaign/SendPersonalCampaignActivationCode?mobile={0}&countryCode={1}&languageId={language}',
  ),
  CreateNewPersonalCampaign: checksCode(
    upload<
      IsSuccessReply,
      [
        ...occasion: Occasion,
        mobile: string,
        callingCode: string,
        accountTypeName: string,
        accountTypeId: Id,
        amount: Id,
        description: string,
        isPublic: boolean,
        activationCode: string,
        picture?: FormPicture,
      ]
    >('api/PersonalCampaign/CreateNewPersonalCampaign?languageId={language}', (_values, ...args) => [
      ...picturePart(args[13] ?? {}),
      ...textsAt(args, {
        CampaignName: 0,
        EventName: 1,
        EventDate: 2,
        DonorId: 4,
        DonorMobileNumber: 5,
        DonorCountryCode: 6,
        AccountTypeName: 7,
        AccountTypeId: 8,
        Amount: 9,
        Description: 10,
        IsPublic: 11,
        ActivationCode: 12,
        EndDate: 3,
      }),
    ]),
  ),
  EditPersonalCampaign: upload<
    IsSuccessReply,
    [...occasion: Occasion, amount: Id, description: string, isPublic: boolean, picture: FormPicture, campaignId: Id]
  >(
    'api/PersonalCampaign/EditPersonalCampaign?campaignId={9}&donorId={4}&languageId={language}',
    (_values, ...args) => [
      ...picturePart(args[8]),
      ...textsAt(args, {
        CampaignName: 0,
        EventName: 1,
        EventDate: 2,
        Amount: 5,
        Description: 6,
        IsPublic: 7,
        EndDate: 3,
      }),
    ],
  ),
};
