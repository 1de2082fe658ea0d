import type { SearchFilterLists } from '../../services/records/search';
import type { WebServices } from '../../services/webServices';
import { listReset, pagedList } from '../../store/pagedList';
import { request } from '../../store/request';
import type { AppAction } from '../../store/store';
import { labelled, numberRows } from '../common/pickerRows';

export const fetchEftarPrices = request(
  'EFTARPRICES_FETCH',
  ({ api }) => api.GetSeasonalProjectsAmount,
  prices => ({ prices }),
);

export const fetchRamadanProjects = request(
  'RAMADANPROJECTS_FETCH',
  ({ api }) => api.GetDonationSubClassifications,
  projects => ({ projects }),
);

export const fetchPrices = request(
  'PRICES_FETCH',
  ({ api }) => api.GetDonorDonationPriceList,
  rows => ({ prices: labelled(rows, ({ Title }) => Title) }),
);

export const fetchStandingOrderModel = request(
  'STANDING_ORDER_FETCH',
  ({ api }) =>
    () =>
      api.GetStandingOrderModel(),
  model => ({
    privateDeductionTypes: labelled(model.PrivateDeductionTypes, ({ AppearAs }) => AppearAs),
    privateDeductionPeriods: labelled(model.PrivateDeductionPeriods, ({ Name }) => Name),
    defaultSponsorshipAmounts: numberRows(model.DefaultSponsorshipAmounts),
  }),
);

export const fetchFillDonationSearchItems = request(
  'FillDonationSearchItems_FETCH',
  ({ api }) =>
    () =>
      api.FillDonationSearchItems(0, 0, 0, 0),
  ({ PriceList, ProjectTypes }) => ({
    priceList: labelled(PriceList, ({ Title }) => Title),
    projectTypes: labelled(ProjectTypes, ({ ProjectTypeName }) => ProjectTypeName),
  }),
);

export const fetchGeneralSearchTabs = (payload: unknown, dynamicMainFourItemsTypeSelected: unknown): AppAction => ({
  type: 'SEARCH_TABS_FETCH_SUCCESS',
  payload,
  dynamicMainFourItemsTypeSelected,
});

type CardsQuery = Parameters<WebServices['GetGeneralSearchCards']>;

/** The service counts the cards of a page at the twelfth place of the query, and the pages, from 1, at the last. */
const PAGE_SIZE_AT = 11;
const PAGE_AT = 21;
const CARDS_A_PAGE = 6;

export const fetchGeneralSearchCards = pagedList(
  'SEARCH_CARDS_FETCH',
  ({ api }) =>
    (...query: CardsQuery) =>
      api.GetGeneralSearchCards(...(query.with(PAGE_SIZE_AT, CARDS_A_PAGE) as CardsQuery)),
  payload => ({ payload }),
  { pageAt: PAGE_AT, firstPage: 1 },
);

const priceRange = (inArabic: boolean) => (row: NonNullable<SearchFilterLists['PriceList']>[number]) => {
  if (row.Max === 0) return row.Title;
  return inArabic ? `${row.Max} - ${row.Min}` : `${row.Min} - ${row.Max}`;
};

const searchOptions = (
  {
    ProjectTypes = [],
    DonationItemsForSearch = [],
    DonationCountries = [],
    AssistanceNeedsTypes = [],
    PriceList = [],
    SponsorshipCategory = [],
    ProjectSubTypes = [],
  }: SearchFilterLists,
  inArabic: boolean,
) => ({
  projectTypesOptions: ProjectTypes.map(row => ({
    value: row.ProjectTypeName,
    ProjectTypeId: row.ProjectTypeId,
  })),
  donationItemsForSearchOptions: DonationItemsForSearch.map(row => ({
    value: row.Name,
    AccountTypeID: row.AccountTypeID,
  })),
  countriesOptions: DonationCountries.map(row => ({ value: row.CountryName, CountryID: row.CountryID })),
  assistanceNeedsTypesOptions: AssistanceNeedsTypes.map(row => ({
    value: row.ArName,
    NeedsTypeId: row.NeedsTypeId,
  })),
  PriceListOptions: PriceList.map(row => ({
    value: priceRange(inArabic)(row),
    id: row.$id,
    Min: row.Min,
    Max: row.Max,
  })),
  SponsorshipCategoryOptions: SponsorshipCategory.map(row => ({
    value: row.CategoryName,
    CategoryId: row.CategoryId,
  })),
  projectSubTypesOptions: ProjectSubTypes.map(row => ({ value: row.SubTypeName, SubTypeId: row.SubTypeId })),
});

export const fetchGeneralDonationSearchCategories = request(
  'SEARCH_GENERAL_CATEGORY_FETCH',
  ({ api }) =>
    async (...query: Parameters<WebServices['GetGeneralDonationSearchCategories']>) => {
      const lists = await api.GetGeneralDonationSearchCategories(...query);
      return lists && { lists, inArabic: api.language === '1' };
    },
  ({ lists, inArabic }) => ({ payload: lists, ...searchOptions(lists, inArabic) }),
);

export const resetSearchCards = listReset('SEARCH_CARDS_FETCH', 'RESET_SEARCH_CARDS_SUCCESS');
export const initStateSearchCardsFetch = listReset('SEARCH_CARDS_FETCH', 'INIT_STATE_SEARCH_CARDS_FETCH');
export const incrementStateSearchCardsFetch = (): AppAction => ({ type: 'INCREMENT_STATE_SEARCH_CARDS_FETCH' });
