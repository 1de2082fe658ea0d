import { legacyStrings } from '../../localization/strings';
import type { CampaignFastDonation, FastDonationPackageItem } from '../../services/records/catalogue';
import type { Id, IsSuccessReply } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import { listReset, pagedList } from '../../store/pagedList';
import { type Call, request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import type { AppAction } from '../../store/store';
import { labelled, numberRows } from '../common/pickerRows';
import { tell } from '../common/toasts';
import { allCountries } from './lookUps';

export const fetchCampaigns = request(
  'CAMPAIGNS_FETCH',
  ({ api }) =>
    () =>
      api.GetCampaignsWithDefulats(),
  campaigns => ({ campaigns }),
);

/** A campaign without causes has nothing to show: that counts as a failure. */
export const fetchCampaignCauses = request(
  'CAMPAIGNCAUSES_FETCH',
  ({ api }) => api.GetCampaignCausesList,
  causes => ({ causes }),
  { accepts: causes => causes.length > 0 },
);

/** The causes of a campaign without any filter. */
export const fetchCampaignCausesCategories = request(
  'CAMPAIGNCAUSES_FETCH',
  ({ api }) =>
    (campaignId: Id) =>
      api.GetCampaignCausesList(campaignId, 0, 0, 0, 0, null, null, 0, false, 0, 0, false, false),
  causes => ({ causes }),
);

/** What a campaign's causes can be filtered by; what does not load offers nothing. */
export const fetchCampaignFilters = act(async ({ api, dispatch, turns }, campaignId: Id) => {
  const isNewest = turns.take('campaign filters');
  const show = (filter: AppAction) => isNewest() && dispatch(filter);
  await Promise.all([
    api
      .GetCampaignCountryItems(campaignId)
      .then(campaignCountryFilter => show({ type: 'CAMPAIGN_COUNTRIES_FILTER', campaignCountryFilter })),
    api
      .GetDonationCampaignItems(campaignId)
      .then(campaignDonationFilter => show({ type: 'CAMPAIGN_DONATION_FILTER', campaignDonationFilter })),
  ]);
});

/** The kinds of causes that a campaign has. */
export const loadCampaignTabs = act(({ api }, campaignId: Id) => api.GetCampaignCausesCategories(campaignId));

/** All causes of one part of a tab: there are no further pages. */
export const loadCampaignCauses = act(({ api }, ...query: Parameters<typeof api.GetCampaignCausesList>) =>
  api.GetCampaignCausesList(...query),
);

/** Where a campaign helps. The service names each country in the donor's language only. */
export const loadCampaignCountries = act(async ({ api }, campaignId: Id) => {
  const countries = await api.GetCampaignCountryItems(campaignId);
  const named = countries?.map(country => ({ ...country, CountryNameEn: country.CountryName }));
  return named?.length ? [allCountries, ...named] : named;
});

/** What the page of a season's campaign lists: the boxes of its days, the episodes of its programme. */
export const loadCampaignEntries = act(async ({ api }, tileId: Id) => {
  const sections = await api.GetDonationSubClassifications(tileId);
  return sections && (sections[0]?.DonationCategories ?? []);
});

/** A campaign of convoys, and how far each of them has come. */
export const loadConvoyCampaign = act(({ api }, campaignId: Id) => api.GetConvoys(campaignId));

/** The ready-made packages of a campaign. */
export const fetchFastDonationCompaignDetails = request(
  'COMPAIGN_FAST_DONATION_FETCH',
  ({ api }) =>
    (CampaignId: Id) =>
      api.CampaignFastDonationDetails({ CampaignId }),
  payload => ({ payload }),
  { started: ([CampaignId]) => ({ CampaignId }) },
);
/**
 * Puts a campaign's packages back where the donation pages find them, after another campaign was looked at. What was
 * selected from the others goes.
 */
export const showPackages = act(({ dispatch, getState, turns }, payload: CampaignFastDonation) => {
  const { compaignDetails } = getState().fastDonationCompaignDetails;
  if (compaignDetails === payload) return;
  turns.take('COMPAIGN_FAST_DONATION_FETCH_SUCESS');
  dispatch({ type: 'COMPAIGN_FAST_DONATION_FETCH_SUCESS', payload });
  dispatch(CustomFastDonationCampaign([]));
});

/** The package that the donor composes. */
export const CustomFastDonationCampaign = (payload: FastDonationPackageItem[]): AppAction => ({
  type: 'COMPAIGN_CUSTOM_FAST_DONATION',
  payload,
});

export const fetchFastDonationData = request(
  'FASTDONATIONS_FETCH',
  ({ api }) =>
    () =>
      api.GetFastDonationData(),
  reply => ({
    sadkaCategories: labelled(reply.AccountsTypesThirdLevel2, ({ AppearAsLevel3 }) => AppearAsLevel3),
    sponsershipCategories: labelled(reply.SponsorshipCategories, ({ CategoryName }) => CategoryName),
    sponsershipPrices: numberRows(reply.DefaultSponsorshipAmounts),
    campaigns: labelled(reply.CampainList, ({ CampaignName }) => CampaignName),
  }),
);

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

export const personalCampaignPropsUpdated = (payload: { prop: string; value: unknown }): AppAction => ({
  type: 'NEW_PERSONAL_CAMPAIGN_PROPS',
  payload,
});
export const personalCampaignCleanUp = act(({ dispatch }) =>
  dispatch({ type: 'PERSONAL_CAMPAIGN_CLEAN_UP', CampaignStartDate: new Date() }),
);
