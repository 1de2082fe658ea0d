import { request } from '../../store/request';
import { creation } from '../mirel/ownCampaigns';

/** Creates a campaign and stays on the page. */
export const fetchCreateMirelCampaign = creation();

export const fetchGetMirelContributed = request(
  'Mirel_Contributed_FETCH',
  ({ api }) => api.GetMirelContributed,
  ({ Data }) => ({ mirelContributed: Data }),
);
export const fetchMirelContributedDetails = request(
  'Mirel_Project_Details_FETCH',
  ({ api }) => api.GetMirelContributedDetails,
  ({ Data }) => ({ project: Data }),
  { accepts: ({ Success }) => Success },
);
export const fetchGetMirelSponsorProject = request(
  'Mirel_Sponsor_Project_FETCH',
  ({ api }) => api.GetMirelSponsorProject,
  ({ Data }) => ({ projects: Data }),
);
export const fetchGetCreateMirelCampaignCauses = request(
  'Mirel_Sponsor_Project_FETCH',
  ({ api }) => api.GetCreateMirelCampaignCauses,
  ({ Data }) => ({ projects: Data }),
);
