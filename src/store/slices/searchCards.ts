/*
 * Holds search tabs, filter choices and the cards found so far. Pages of cards add up in
 * searchCardsList, and latestSearchCards keeps the newest page by itself. A new search goes
 * through INIT_STATE_SEARCH_CARDS_FETCH, and INCREMENT_STATE_SEARCH_CARDS_FETCH moves on to a
 * further page.
 */
import type { SearchFilterLists } from '../../services/records/search';
import { slice } from '../slice';
import type { Choice } from './categories';

/**
 * pageIndex starts at 1 and names the page to ask for. Arriving cards are given no index to
 * advance, so the increment action has to do it.
 */
const initial = {
  searchTabsList: [] as unknown[],
  searchCardsList: [] as unknown[],
  latestSearchCards: [] as unknown[],
  searchGeneralCategory: [] as SearchFilterLists | never[],
  donationCountries: [] as Choice[],
  projectTypes: [] as Choice[],
  donationItemsForSearch: [] as Choice[],
  countries: [] as Choice[],
  assistanceNeedsTypes: [] as Choice[],
  PriceList: [] as Choice[],
  sponsorshipCategory: [] as Choice[],
  projectSubTypes: [] as Choice[],
  dynamicMainFourItemsTypeSelected: false as unknown,
  pageLoadingError: false,
  pageLoading: true,
  padignationPageLoading: false,
  pageIndex: 1,
};

const noCards = { searchCardsList: [], latestSearchCards: [] };

/**
 * SEARCH_CARDS_FETCH_STARTED follows the grows spread to replace its start entry, which leaves
 * padignationPageLoading to the increment action.
 */
export const searchCards = slice(initial, ({ grows, loads }) => ({
  ...loads('SEARCH_TABS_FETCH', {
    searchTabsList: 'payload',
    dynamicMainFourItemsTypeSelected: 'dynamicMainFourItemsTypeSelected',
  }),
  ...grows('SEARCH_CARDS_FETCH', 'searchCardsList', {
    page: 'payload',
    loading: ['pageLoading', 'padignationPageLoading'],
    also: latestSearchCards => ({ latestSearchCards }),
  }),
  SEARCH_CARDS_FETCH_STARTED: { pageLoading: true, pageLoadingError: false },
  // The cast is needed because the action type declares each field as a list of choices, which
  // payload is not.
  SEARCH_GENERAL_CATEGORY_FETCH_SUCCESS: (_state, action: Record<string, Choice[]>) => ({
    searchGeneralCategory: action.payload as unknown as SearchFilterLists,
    projectTypes: action.projectTypesOptions,
    donationItemsForSearch: action.donationItemsForSearchOptions,
    countries: action.countriesOptions,
    assistanceNeedsTypes: action.assistanceNeedsTypesOptions,
    PriceList: action.PriceListOptions,
    sponsorshipCategory: action.SponsorshipCategoryOptions,
    projectSubTypes: action.projectSubTypesOptions,
  }),
  RESET_SEARCH_CARDS_SUCCESS: noCards,
  INIT_STATE_SEARCH_CARDS_FETCH: { ...noCards, pageIndex: 1 },
  INCREMENT_STATE_SEARCH_CARDS_FETCH: ({ pageIndex }) => ({ pageIndex: pageIndex + 1, padignationPageLoading: true }),
}));
