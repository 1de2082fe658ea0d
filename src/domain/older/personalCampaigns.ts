import { legacyStrings } from '../../localization/legacyStrings';
import type { Id, IsSuccessReply } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import { listReset, pagedList } from '../../store/pagedList';
import type { Prop } from '../../store/propSetter';
import { type Call, request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import type { AppAction, RootState } from '../../store/store';
import { labelled } from '../common/pickerRows';
import { tell } from '../common/toasts';

const PAGE_SIZE = 8;

export const GetAllPublicPersonalCampaigns = pagedList(
  'PUBLIC_CAMPAIGN_FETCH',
  ({ api }) =>
    (accountId: Id, search: string, pageIndex: number) =>
      api.GetAllPublicPersonalCampaigns(accountId, search, pageIndex, PAGE_SIZE),
  ({ Data }) => ({ publicCampaignList: Data }),
  {
    pageAt: 2,
    firstPage: 0,
    end: { type: 'PUBLIC_CAMPAIGN_FETCH_FINISH', pageSize: PAGE_SIZE, rows: ({ Data }) => Data },
  },
);
export const initStatePublicCampaignFetch = listReset('PUBLIC_CAMPAIGN_FETCH', 'INIT_STATE_PUBLIC_CAMPAIGN_FETCH');

export const GetPersonalCampaignDonationTypes = request(
  'PUBLIC_CAMPAIGN_DONATIONTYPE_FETCH',
  ({ api }) => api.GetPersonalCampaignDonationTypes,
  ({ Data }) => ({ publicCampaignDonationType: labelled(Data, ({ Name }) => Name) }),
);

export const GetPersonalCampaignDetailsById = request(
  'CAMPAIGN_DETAILS_FETCH',
  ({ api }) => api.GetPersonalCampaignDetailsById,
  personalCampaignDetails => ({ personalCampaignDetails }),
);

const ownCampaigns = (types: Stem, list: string) =>
  request(
    types,
    ({ api }) => api.GetRecentFinishedCampaigns,
    ({ Data }) => ({ [list]: Data }),
  );
const fetchFinished = ownCampaigns('FINISHED_CAMPAIGN_FETCH', 'finishedCampaignList');
const fetchRunning = ownCampaigns('RECENT_CAMPAIGN_FETCH', 'recentCampaignList');

/** The donor's own campaigns: the finished or the running ones. */
export const GetAllRecentFinishedCampaigns = (donorId: Id | null, isComplete: boolean) =>
  (isComplete ? fetchFinished : fetchRunning)(donorId, isComplete);

interface Told {
  done?: () => string;
  /** Where the service gives no reason. */
  failed?: () => string;
}

/** A form about a campaign: the donor hears how it went, in the service's words where it has some. */
const campaignForm = <Args extends unknown[]>(
  types: Stem,
  call: Call<Args, IsSuccessReply>,
  { done, failed }: Told,
  { payload, after }: { payload?: (args: Args) => object; after?: (run: Run) => void } = {},
) =>
  submission(types, call, (_reply, args) => ({ ...payload?.(args) }), {
    accepts: ({ IsSuccess }) => IsSuccess,
    after(run) {
      tell(run, done?.());
      after?.(run);
    },
    failed: (run, reply) => (reply?.Message ? tell(run, reply.Message) : tell(run, failed?.(), true)),
  });

const goBack = ({ navigation }: Run) => navigation.goBack();

export const submitCreateCampaignMobileVerification = campaignForm(
  'PUBLIC_CAMPAIGN_ACTIVATIONCODE_FETCH',
  ({ api }) => api.SendPersonalCampaignActivationCode,
  {},
);
export const CreateNewPersonalCampaign = campaignForm(
  'PUBLIC_CREATE_NEW_CAMPAIGN_FETCH',
  ({ api }) => api.CreateNewPersonalCampaign,
  {
    done: () => legacyStrings.NewPersonalCampignCreateSuccess,
    failed: () => legacyStrings.NewPersonalCampignCreateFailed,
  },
  { after: goBack },
);
export const EditPersonalCampaign = campaignForm(
  'PUBLIC_EDIT_CAMPAIGN_FETCH',
  ({ api }) => api.EditPersonalCampaign,
  { done: () => legacyStrings.PersonalCampignEditSuccess, failed: () => legacyStrings.PersonalCampignEditFailed },
  { after: goBack },
);
export const DeletePersonalCampaign = campaignForm(
  'DELETE_PERSONAL_CAMPAIGN',
  ({ api }) => api.DeletePersonalCampaign,
  { done: () => legacyStrings.campaignDeleted },
  { payload: ([deletePersonalCampaign]) => ({ deletePersonalCampaign }) },
);

export const personalCampaignPropsUpdated = <Field extends keyof RootState['publicPersonalCampaigns']>(
  payload: Prop<'publicPersonalCampaigns', Field>,
): AppAction => ({
  type: 'NEW_PERSONAL_CAMPAIGN_PROPS',
  payload,
});
export const personalCampaignCleanUp = act(({ dispatch }) =>
  dispatch({ type: 'PERSONAL_CAMPAIGN_CLEAN_UP', CampaignStartDate: new Date() }),
);
