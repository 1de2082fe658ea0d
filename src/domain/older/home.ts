import { request } from '../../store/request';
import type { AppAction } from '../../store/store';
import { shortLink } from '../session/home';

export const updateArModelsData = (payload: unknown): AppAction => ({ type: 'FETCH_AR_MODEL_DATA_SUCCESS', payload });
export const updateArPortalsData = (payload: unknown): AppAction => ({ type: 'FETCH_AR_PORTAL_DATA_SUCCESS', payload });
export const updateArVideosData = (payload: unknown): AppAction => ({ type: 'FETCH_AR_VIDEOS_DATA_SUCCESS', payload });

export const fetchSuggestedLinks = request(
  'SUGGESTED_LINKS_FETCH',
  ({ api }) => api.GetSuggestedlinks,
  links => ({ payload: links.map(shortLink) }),
);

export const fetchUrgentCases = request(
  'URGENT_PROJECTS_FETCH',
  ({ api }) => api.GetUrgentProject,
  payload => ({ payload }),
);

/** Hidden from the home sections while the app store reviews the app. */
const REVIEWED_CATEGORY = 328;

export const fetchMainList = request(
  'MAINLIST_FETCH',
  ({ api }) =>
    async () => {
      const sections = await api.GetDonationClassifications();
      if (!sections || api.isIOS !== 'true' || !(await api.IsAppInTest())) return sections;
      return sections.map((section, position) =>
        position === 1
          ? {
              ...section,
              DonationCategories: section.DonationCategories?.filter(icon => icon.CategoryId !== REVIEWED_CATEGORY),
            }
          : section,
      );
    },
  mainList => ({ mainList }),
);

export const fetchDailySadakaDetails = request(
  'DAILY_SADAKA_FETCH',
  ({ api }) => api.FetchDailySadakaDetails,
  ({ Data }) => ({ data: Data }),
  { accepts: reply => reply.IsSuccess },
);

export const checkDailySdaka = request(
  'CHECK_DAILY_SADAKA_FETCH',
  ({ api }) => api.CheckDailySdaka,
  ({ Data }) => ({ data: Data }),
  { accepts: reply => reply.IsSuccess },
);
