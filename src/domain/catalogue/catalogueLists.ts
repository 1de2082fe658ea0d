import type { Family, Stem } from '../../store/family';
import { listReset, pagedList } from '../../store/pagedList';
import { request } from '../../store/request';
import { PAGE_SIZE } from './catalogueQuery';

export const fetchSubCategory = request(
  'SUBCATEGORY_FETCH',
  ({ api }) => api.GetDonationSubClassifications,
  subCategory => ({ subCategory }),
);

/** Loads the tiles of a category's first section. */
export const tiles = (types: Stem | Family, field = 'subCategory') =>
  request(
    types,
    ({ api }) => api.GetDonationSubClassifications,
    ([section]) => ({ [field]: section?.DonationCategories ?? [] }),
  );

export const fetchCustomSubCategory = tiles('CUSTOM_SUBCATEGORY_FETCH');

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

/** Four searches that fill one list: the newest of them all decides. */
export const SEARCHED = { place: 'searched projects' };

export const fetchMosques = request(
  'MOSQUES_FETCH',
  ({ api }) => api.GetDonorDonationListSearchNew,
  mosques => ({ mosques }),
  SEARCHED,
);

export const fetchNonSponosored = request(
  'MOSQUES_FETCH',
  ({ api }) => api.SerachNonSponosored,
  mosques => ({ mosques }),
  SEARCHED,
);
