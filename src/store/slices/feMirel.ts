/*
 * Holds a donor's campaigns, one campaign with its coordinates, and the projects contributed to or
 * sponsored. The loads share one pair of flags. Those for editing and creating a campaign map no
 * fields, so they store nothing from the answer.
 */
import type { MirelCampaignDetails, MirelCampaignRecord } from '../../services/records/mirel';
import { slice } from '../slice';

/**
 * Used before a campaign is loaded, and again for a coordinate that the loaded campaign lacks.
 */
const defaultPoint = { latitude: 25.2590171, longitude: 51.5378095 };

const initial = {
  mirelDonorCampaignsList: [] as MirelCampaignRecord[],
  campaign: {} as Partial<MirelCampaignDetails>,
  pageLoadingError: false,
  pageLoading: false,
  ...defaultPoint,
  refreshing: false,
  mirelContributedList: [] as unknown[],
  mirelSponsorProjectsList: [] as unknown[],
  projectItem: {} as object,
};

export const feMirel = slice(initial, ({ loads }) => ({
  ...loads('Mirel_Donor_Campaign_FETCH', { mirelDonorCampaignsList: 'campaigns' }),
  ...loads('Mirel_Campaign_Details_FETCH', { campaign: 'campaign' }),
  // Stands after the spread so that it replaces the plain success change. The coordinates arrive
  // as text: "25.3" becomes 25.3, and "0" becomes 0 because it isn't empty text. Missing or empty
  // text takes the default, so a campaign without a place doesn't keep the point of the one
  // before.
  Mirel_Campaign_Details_FETCH_SUCESS: (_state, { campaign }: { campaign?: MirelCampaignDetails }) => ({
    campaign,
    pageLoading: false,
    pageLoadingError: false,
    latitude: campaign?.Latitude ? Number.parseFloat(campaign.Latitude) : defaultPoint.latitude,
    longitude: campaign?.Longitude ? Number.parseFloat(campaign.Longitude) : defaultPoint.longitude,
  }),
  ...loads('Mirel_Edit_Campaign_Details_FETCH', {}),
  ...loads('Mirel_Create_Campaign_FETCH', {}),
  /** The form reports this failure itself. */
  Mirel_Create_Campaign_FETCH_FAILED: { pageLoading: false, pageLoadingError: false },

  ...loads('Mirel_Contributed_FETCH', { mirelContributedList: 'mirelContributed' }),
  ...loads('Mirel_Project_Details_FETCH', { projectItem: 'project' }),
  ...loads('Mirel_Sponsor_Project_FETCH', { mirelSponsorProjectsList: 'projects' }),
}));
