/*
 * Holds what a donor is committed to: sponsorships and the ticked ones among them, the details of
 * one, deductions and projects. Sponsorship rows are matched by a key of two ids and not by object
 * identity, so a tick can outlast a reload. Where a load needs special handling, its own change
 * stands after the spread, because the later key wins in an object literal.
 */
import type {
  DeductionRecord,
  MyProjectRecord,
  sponsoredItem,
  sponsoredItemDetails,
} from '../../services/records/commitments';
import { slice } from '../slice';

/** Several sponsorships may be for one item, such as whoever needs it most. */
export const sponsorshipKey = ({ ItemId, SponsorshipId }: sponsoredItem): string => `${ItemId} ${SponsorshipId}`;

/**
 * The space in the key keeps the ids apart: 5 and 12 give "5 12", while 51 and 2 give "51 2".
 * After a reload this match swaps a ticked row for its new copy, and a row that is no longer in
 * the list loses its tick.
 */
const isSame = (one: sponsoredItem) => (other: sponsoredItem) => sponsorshipKey(one) === sponsorshipKey(other);

/** The donor's sponsorships, and those ticked for a joint payment. */
export const kafalaty = slice(
  {
    kafalatySelectList: [] as readonly sponsoredItem[],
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
    // Ticking a row that is already ticked returns the same state, so it adds no second entry to
    // the joint payment.
    ADD_SPONSORSHIP_LIST: (state, { payload }: { payload: sponsoredItem }) =>
      state.kafalatySelectList.some(isSame(payload))
        ? state
        : { kafalatySelectList: [...state.kafalatySelectList, payload] },
    DELETE_SPONSORSHIP_LIST: ({ kafalatySelectList }, { payload }: { payload: sponsoredItem }) => ({
      kafalatySelectList: kafalatySelectList.filter(ticked => !isSame(payload)(ticked)),
    }),
  }),
);

/**
 * The slice has no error field, hence the null where the name of one would go.
 */
export const mySponsership = slice(
  { sponsoredItemDetails: {} as sponsoredItemDetails, pageLoading: true },
  ({ loads }) => loads('SPONSERED_DETAILS_FETCH', { sponsoredItemDetails: 'sponsoredDetails' }, { error: null }),
);

/**
 * It is also the start value of paymentType in myDeductions, so the empty lists count as being of
 * all types before the first load.
 */
export const ALL_PAYMENT_TYPES = -1;

export const myDeductions = slice(
  {
    /** What the lists are of. */
    paymentType: ALL_PAYMENT_TYPES,
    myActiveDeductionsList: [] as DeductionRecord[],
    myInActiveDeductionsList: [] as DeductionRecord[],
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads }) => ({
    ...loads('MYDEDUCTIONS_FETCH', {
      myActiveDeductionsList: 'myActiveDeductions',
      myInActiveDeductionsList: 'myInActiveDeductions',
    }),
    // Replaces the start change from the spread above. Going back to initial empties both lists
    // and sets pageLoading, so rows of the former payment type don't stand under the new one while
    // it loads.
    MYDEDUCTIONS_FETCH_STARTED: (_state, { paymentType }: { paymentType: number }, initial) => ({
      ...initial,
      paymentType,
    }),
  }),
);

interface ProjectPage {
  pageNumber: number;
  clearPreviousProjectsData?: boolean;
  clearPreviousContributionsData?: boolean;
}
/**
 * Page 1 starts the list anew, and so does either clear flag on a later page. Page 3 without flags
 * gives undefined, which counts as no. Both project lists use this test, so either flag works for
 * both.
 */
const beginsAnew = (started: ProjectPage) =>
  started.pageNumber === 1 || started.clearPreviousProjectsData || started.clearPreviousContributionsData;

/**
 * The two lists have a loading flag each, so one can finish while the other is still under way.
 */
export const myProjects = slice(
  {
    myPrivateProjects: [] as MyProjectRecord[],
    myContributionProjects: [] as MyProjectRecord[],
    pageLoadingError: false,
    pageLoadingMyProject: true,
    pageLoadingContributionProject: true,
    refreshing: false,
  },
  ({ grows }) => ({
    ...grows('MYPROJECTS_FETCH', 'myPrivateProjects', {
      page: 'myProjects',
      loading: 'pageLoadingMyProject',
      restarts: beginsAnew,
    }),
    ...grows('DONOR_CONTRIBUTION_PROJECTS_FETCH', 'myContributionProjects', {
      loading: 'pageLoadingContributionProject',
      restarts: beginsAnew,
    }),
  }),
);
