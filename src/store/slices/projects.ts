import type { DonationItem } from '../../services/records/catalogue';
import { slice } from '../slice';

const initial = {
  projectsList: [] as DonationItem[],
  pageIndex: 0,
  loadingLatestData: false,
  finished: false,
  totalCount: 0,
  privateProjectList: [] as DonationItem[],
  pageIndexPrivate: 0,
  loadingLatestDataPrivate: false,
  finishedPrivate: false,
  totalCountPrivate: 0,
  pageLoading: true,
  pageLoadingError: false,
};

export type Projects = typeof initial;

interface CatalogueFields {
  list: 'projectsList' | 'privateProjectList';
  index: 'pageIndex' | 'pageIndexPrivate';
  loading: 'loadingLatestData' | 'loadingLatestDataPrivate';
  finished: 'finished' | 'finishedPrivate';
  total: 'totalCount' | 'totalCountPrivate';
}

/** The changes of one of the two catalogues, which page side by side. */
const catalogue = ({ list, index, loading, finished, total }: CatalogueFields) => ({
  reset: { [list]: [], [index]: 0, [finished]: false, [total]: 0 },
  started: { [loading]: true, pageLoading: true, pageLoadingError: false },
  success: (state: Projects, { payload }: { payload: DonationItem[] }) => ({
    [list]: [...state[list], ...payload],
    [index]: state[index] + 1,
    [loading]: false,
    pageLoading: false,
  }),
  failed: { [loading]: false, pageLoading: false, pageLoadingError: true },
  finished: { [finished]: true, [loading]: false },
});

const general = catalogue({
  list: 'projectsList',
  index: 'pageIndex',
  loading: 'loadingLatestData',
  finished: 'finished',
  total: 'totalCount',
});
const ofDonors = catalogue({
  list: 'privateProjectList',
  index: 'pageIndexPrivate',
  loading: 'loadingLatestDataPrivate',
  finished: 'finishedPrivate',
  total: 'totalCountPrivate',
});

export const projects = slice(initial, ({ loads, takes }) => ({
  Projects_List_FETCH_INIT: general.reset,
  Projects_List_FETCH_STARTED: general.started,
  Projects_List_FETCH_SUCESS: general.success,
  Projects_List_FETCH_FAILED: general.failed,
  Projects_List_FETCH_FINISHED: general.finished,
  PROJECTS_TOTAL_COUNT_FETCH_SUCESS: takes('totalCount', 'payload'),

  Private_Projects_List_FETCH_INIT: { ...ofDonors.reset, pageLoading: true },
  Private_Projects_List_FETCH_STARTED: ofDonors.started,
  Private_Projects_List_FETCH_SUCESS: ofDonors.success,
  Private_Projects_List_FETCH_FAILED: ofDonors.failed,
  Private_Projects_List_FETCH_FINISHED: ofDonors.finished,
  PRIVATE_PROJECTS_TOTAL_COUNT_FETCH_SUCESS: takes('totalCountPrivate', 'payload'),

  ...loads('MOSQUES_FETCH', { projectsList: 'mosques' }),
  ...loads('Pellu_Cases_FETCH', { projectsList: 'mosques' }),
  ...loads('Ismere_Cases_FETCH', { projectsList: 'mosques' }),
}));
