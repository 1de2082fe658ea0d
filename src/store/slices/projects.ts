/*
 * Keeps two paged project lists, each with its own page index, total and finished flag, while both
 * move the shared pageLoading and pageLoadingError. An INIT action empties a list, arriving pages
 * add to it and a FINISHED action ends it. The mosque and case requests also write to
 * projectsList, so that list holds whatever its latest request brought.
 */
import type { DonationItem } from '../../services/records/catalogue';
import { slice } from '../slice';

/**
 * Page indexes start at 0 and go up by one with each page that arrives, so the value is also the
 * next page to ask for. A failed page leaves the index alone and can be requested again.
 */
const initial = {
  projectsList: [] as DonationItem[],
  pageIndex: 0,
  loadingLatestData: false,
  finished: false,
  hasFailed: false,
  totalCount: 0,
  privateProjectList: [] as DonationItem[],
  pageIndexPrivate: 0,
  loadingLatestDataPrivate: false,
  finishedPrivate: false,
  hasFailedPrivate: false,
  totalCountPrivate: 0,
  pageLoading: true,
  pageLoadingError: false,
};

/** Two catalogues page side by side. */
export const projects = slice(initial, ({ grows, loads, takes }) => ({
  ...grows('Projects_List_FETCH', 'projectsList', {
    page: 'payload',
    next: 'pageIndex',
    loading: ['loadingLatestData', 'pageLoading'],
    error: ['hasFailed', 'pageLoadingError'],
  }),
  Projects_List_FETCH_INIT: { projectsList: [], pageIndex: 0, finished: false, totalCount: 0 },
  Projects_List_FETCH_FINISHED: { finished: true, loadingLatestData: false },
  PROJECTS_TOTAL_COUNT_FETCH_SUCESS: takes('totalCount', 'payload'),

  ...grows('Private_Projects_List_FETCH', 'privateProjectList', {
    page: 'payload',
    next: 'pageIndexPrivate',
    loading: ['loadingLatestDataPrivate', 'pageLoading'],
    error: ['hasFailedPrivate', 'pageLoadingError'],
  }),
  Private_Projects_List_FETCH_INIT: {
    privateProjectList: [],
    pageIndexPrivate: 0,
    finishedPrivate: false,
    totalCountPrivate: 0,
    pageLoading: true,
  },
  Private_Projects_List_FETCH_FINISHED: { finishedPrivate: true, loadingLatestDataPrivate: false },
  PRIVATE_PROJECTS_TOTAL_COUNT_FETCH_SUCESS: takes('totalCountPrivate', 'payload'),

  ...loads('MOSQUES_FETCH', { projectsList: 'mosques' }),
  ...loads('Pellu_Cases_FETCH', { projectsList: 'mosques' }),
  ...loads('Ismere_Cases_FETCH', { projectsList: 'mosques' }),
}));
