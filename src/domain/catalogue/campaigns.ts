import type { CampaignFastDonation } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { request } from '../../store/request';
import { act } from '../../store/run';
import { CustomFastDonationCampaign } from '../giving/ways/packages';
import { allCountries } from './lookUps';

/** The causes of a campaign without any filter. */
export const fetchCampaignCausesCategories = request(
  'CAMPAIGNCAUSES_FETCH',
  ({ api }) =>
    (campaignId: Id) =>
      api.GetCampaignCausesList(campaignId, 0, 0, 0, 0, null, null, 0, false, 0, 0, false, false),
  causes => ({ causes }),
);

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

/** The packages of a campaign that is open, and may have none; null once the charity has closed it. */
export const loadPackages = act(
  async ({ api, dispatch }, campaignId: Id): Promise<CampaignFastDonation | null | undefined> => {
    const packages = await dispatch(fetchFastDonationCompaignDetails(campaignId));
    if (packages !== null) return packages;
    const open = await api.GetCampaignsWithDefulats(campaignId);
    return open && (open.length > 0 ? {} : null);
  },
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
