/*
 * Creates, edits, lists and searches Mirel campaigns. The first two send a form: the builder
 * returns one flat list, with the text fields first and whatever parts picturePart yields after
 * them. Field names come from the keys given to textParts, so in CreateMirelCampaign renaming a
 * parameter such as InNameOf also renames the field that is sent. EditMirelCampaign uses other
 * field names, takes the picture first instead of last, and unwraps each text from the data of its
 * TextPart.
 */
import { type FormPicture, findable, formPost, get, listing, picturePart, textParts } from '../endpoint';
import type { MirelCampaignDetails, MirelCampaignRecord } from '../records/mirel';
import type { TextPart } from '../records/profile';
import type { DataReply, Id, Optional, SuccessReply } from '../records/replies';

/**
 * Shared by GetMirelSponsorProject and GetCreateMirelCampaignCauses. The search text is {5}
 * because the two amounts hold places 3 and 4, even though both addresses write MinAmount and
 * MaxAmount as a fixed null. Taking the amounts out of the tuple would move the text to {3}, and
 * both addresses would have to follow.
 */
type MirelProjects = [
  countryId: Optional,
  projectTypeId: Optional,
  projectSubTypeId: Optional,
  minAmount: Optional,
  maxAmount: Optional,
  searchText: Optional,
];

/** Campaigns in somebody's honour. */
export const mirel = {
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
      picture: FormPicture,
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
    [picture: FormPicture, userName: TextPart, projectId: TextPart, inNameOf: TextPart, description: TextPart]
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
  GetDonorMirel: listing(
    get<DataReply<MirelCampaignRecord[]>>('api/Account/GetDonorMirel?donorId={donorId}&languageId={language}'),
  ),
  GetMirelDetails: findable(
    get<SuccessReply<{ Project: MirelCampaignDetails }>, [projectId: Id]>(
      'api/Account/GetMirelDetails?donorId={donorId}&languageId={language}&projectId={0}',
    ),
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
};
