import type {
  DeductionRecord,
  MyProjectRecord,
  sponsoredItem,
  sponsoredItemDetails,
} from '../../services/records/commitments';
import { slice } from '../slice';

const isSame = (one: sponsoredItem) => (other: sponsoredItem) => String(one.ItemId) === String(other.ItemId);

/** The donor's sponsorships, and those ticked for a joint payment. */
export const kafalaty = slice(
  {
    kafalatySelectList: [] as sponsoredItem[],
    kafalatyList: [] as sponsoredItem[],
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads, setsProp }) => ({
    ...loads('KAFALATY_FETCH', { kafalatyList: 'kafalaty' }),
    /** The ticked rows are those of the list on screen, also after it was loaded again. */
    KAFALATY_FETCH_SUCESS: ({ kafalatySelectList }, { kafalaty: rows }: { kafalaty: sponsoredItem[] }) => ({
      kafalatyList: rows,
      kafalatySelectList: kafalatySelectList.flatMap(ticked => rows.find(isSame(ticked)) ?? []),
      pageLoading: false,
    }),
    MY_SPONSORSHIP_PROP_CHANGED: setsProp,
    ADD_SPONSORSHIP_LIST: (state, { payload }: { payload: sponsoredItem }) =>
      state.kafalatySelectList.some(isSame(payload))
        ? state
        : { kafalatySelectList: [...state.kafalatySelectList, payload] },
    DELETE_SPONSORSHIP_LIST: ({ kafalatySelectList }, { payload }: { payload: sponsoredItem }) => ({
      kafalatySelectList: kafalatySelectList.filter(ticked => !isSame(payload)(ticked)),
    }),
  }),
);

export const mySponsership = slice(
  { sponsoredItemDetails: {} as sponsoredItemDetails, pageLoading: true },
  ({ loads }) => loads('SPONSERED_DETAILS_FETCH', { sponsoredItemDetails: 'sponsoredDetails' }, { error: null }),
);

export const myDeductions = slice(
  {
    myActiveDeductionsList: [] as DeductionRecord[],
    myInActiveDeductionsList: [] as DeductionRecord[],
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads }) =>
    loads('MYDEDUCTIONS_FETCH', {
      myActiveDeductionsList: 'myActiveDeductions',
      myInActiveDeductionsList: 'myInActiveDeductions',
    }),
);

const projects = {
  myPrivateProjects: [] as MyProjectRecord[],
  myContributionProjects: [] as MyProjectRecord[],
  pageLoadingError: false,
  pageLoadingMyProject: true,
  pageLoadingContributionProject: true,
  refreshing: false,
};
type MyProjects = typeof projects;

interface ProjectFields {
  list: 'myPrivateProjects' | 'myContributionProjects';
  /** The field of the success action. */
  page: 'myProjects' | 'myContributionProjects';
  loading: 'pageLoadingMyProject' | 'pageLoadingContributionProject';
  clear: 'clearPreviousProjectsData' | 'clearPreviousContributionsData';
}

/** The changes of one of the donor's two project lists, which grow page by page. */
const projectPages = ({ list, page, loading, clear }: ProjectFields) => ({
  started: (state: MyProjects, action: { pageNumber: number } & { [Flag in ProjectFields['clear']]?: boolean }) => ({
    [list]: action.pageNumber === 1 || action[clear] ? [] : state[list],
    [loading]: true,
    pageLoadingError: false,
  }),
  success: (state: MyProjects, action: { [Page in ProjectFields['page']]?: MyProjectRecord[] }) => ({
    [list]: [...state[list], ...(action[page] ?? [])],
    [loading]: false,
  }),
  failed: { pageLoadingError: true, [loading]: false },
});

const own = projectPages({
  list: 'myPrivateProjects',
  page: 'myProjects',
  loading: 'pageLoadingMyProject',
  clear: 'clearPreviousProjectsData',
});
const contributed = projectPages({
  list: 'myContributionProjects',
  page: 'myContributionProjects',
  loading: 'pageLoadingContributionProject',
  clear: 'clearPreviousContributionsData',
});

export const myProjects = slice(projects, () => ({
  MYPROJECTS_FETCH_STARTED: own.started,
  MYPROJECTS_FETCH_SUCESS: own.success,
  MYPROJECTS_FETCH_FAILED: own.failed,
  DONOR_CONTRIBUTION_PROJECTS_FETCH_STARTED: contributed.started,
  DONOR_CONTRIBUTION_PROJECTS_FETCH_SUCCESS: contributed.success,
  DONOR_CONTRIBUTION_PROJECTS_FETCH_FAILED: contributed.failed,
}));
