import type { Id, Optional } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import { listReset, pagedList } from '../../store/pagedList';
import { request } from '../../store/request';
import { act } from '../../store/run';
import type { AppAction } from '../../store/store';
import { SEARCHED, tiles } from '../catalogue/catalogueLists';
import { PAGE_SIZE } from '../catalogue/catalogueQuery';
import { ON_SCREEN } from '../catalogue/details';
import { labelled, numberRows } from '../common/pickerRows';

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

export const fetchSubSubElectronicCategory = tiles('SUB_SUBCATEGORY_ECECTRONIC_FETCH');

const fetchThirdLevel = tiles('SUB_SUBCATEGORY_FETCH');
const fetchBottomTab = tiles(
  {
    started: 'SUB_SUBCATEGORY_FETCH_STARTED',
    success: 'SUB_SUBCATEGORY_BOTTOM_TAB__FETCH_SUCESS',
    failed: 'SUB_SUBCATEGORY_FETCH_FAILED',
  },
  'subCategoryBottomTab',
);

export const fetchSubSubCategory = (parentId: Id, isBottomTab = false) =>
  (isBottomTab ? fetchBottomTab : fetchThirdLevel)(parentId);

/** One page of a catalogue; the arguments are the filters, with the price range before the page at the ninth place. */
const cataloguePages = (stem: 'Projects_List_FETCH' | 'Private_Projects_List_FETCH') =>
  pagedList(
    stem,
    ({ api }) => api.fetchProjectsListWithPagination,
    payload => ({ payload }),
    {
      pageAt: 8,
      firstPage: 0,
      end: { type: `${stem}_FINISHED`, pageSize: PAGE_SIZE, rows: page => page },
    },
  );

export const fetchProjectsList = cataloguePages('Projects_List_FETCH');
export const fetchPrivateProjectsList = cataloguePages('Private_Projects_List_FETCH');
export const initialiseProjectList = listReset('Projects_List_FETCH', 'Projects_List_FETCH_INIT');
export const initialisePrivateProjectList = listReset(
  'Private_Projects_List_FETCH',
  'Private_Projects_List_FETCH_INIT',
);

const catalogueCount = (stem: Stem) =>
  request(
    stem,
    ({ api }) => api.fetchDonationProjectsTotalCount,
    ({ TotalCount }) => ({ payload: TotalCount }),
  );

export const fetchDonationProjectsTotalCount = catalogueCount('PROJECTS_TOTAL_COUNT_FETCH');
export const fetchDonationPrivateProjectsTotalCount = catalogueCount('PRIVATE_PROJECTS_TOTAL_COUNT_FETCH');

export const fetchPelluCases = request(
  'Pellu_Cases_FETCH',
  ({ api }) => api.GetPelluCases,
  ({ Data }) => ({ mosques: Data }),
  SEARCHED,
);

export const fetchIsmereCases = request(
  'Ismere_Cases_FETCH',
  ({ api }) => api.GetIsmereCases,
  ({ Data }) => ({ mosques: Data }),
  SEARCHED,
);

export const fetchDetails = request(
  'DETAILS_FETCH',
  ({ api }) =>
    (itemId: Id, itemTypeId: Id, isProject: boolean, countryId: Optional, campaignId?: Optional) =>
      api.GetDonationDetails(itemId, itemTypeId, isProject, countryId, campaignId),
  details => ({ details }),
  ON_SCREEN,
);

export const fetchPelluIsmereDetails = request(
  'DETAILS_FETCH',
  ({ api }) =>
    (itemId: Id, itemTypeId: Id, countryId: Optional, typeId: Optional) =>
      api.GetPelluIsmereDetails(itemId, itemTypeId, true, countryId, 0, typeId),
  details => ({ details }),
  ON_SCREEN,
);

export const mosquePropChanged = (prop: string, value: unknown): AppAction => ({
  type: 'MOSQUE_PROP_CHANGED',
  prop,
  value,
});
