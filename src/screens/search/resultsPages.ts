import {
  type CountryRow,
  isFiltered,
  type ProductFilterState,
  refinements,
} from '../../domain/catalogue/catalogueFilters';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import type { SearchCategory, SearchTabs } from '../../services/records/search';
import { settings } from '../../settings';
import { Colors } from '../../theme/colors';

/** The country that a search doesn't leave. */
export interface Place {
  countryId?: Id;
  countryName?: string;
  /** Handed on from page to page. */
  category?: unknown;
}

/** What the donor has asked for. */
export interface Query {
  part: number;
  filter: ProductFilterState;
  /** By the filter, not only by a tab. */
  isFiltered: boolean;
}

interface Shown extends Query {
  tab: number;
  rows: number;
  hasCountries: boolean;
}

/** What differs between the pages that list what was found. */
export interface ResultsPage {
  /** In reports. */
  name: string;
  /** The first tab shows the best of each category. */
  hasOverview?: true;
  /** In the filter, the country is told and can't be changed. */
  staysInCountry?: true;
  /** A card leads to the donation page at once, however large its project. */
  givesAtOnce?: true;
  /** It has a title and looks as the donor likes lists best; otherwise it shows the text, and cards. */
  isPlainList?: true;
  /** Asked for where campaigns in somebody's honour can't be told apart; nothing leaves it to the service. */
  showMirelCampaigns?: false;
  /** The text in its bar leads back to where it was entered. */
  isReentered?: true;
  /** The way back that is reported, and how many pages the arrow leaves. */
  reportsBack: 'arrow' | 'cross';
  pagesBack: 1 | 2;
  canFilter(shown: Shown): boolean;
  /** Whether the filter's icon is marked, by the choices in its sheet. */
  isMarked(filter: ProductFilterState, shown: Shown): boolean;
}

export const PAGE_SIZE = 50;

export const resultsPages = {
  /** Everything that a text finds. */
  text: {
    name: 'Search Results',
    hasOverview: true,
    reportsBack: 'arrow',
    pagesBack: 1,
    canFilter: ({ tab, hasCountries }) => tab > 0 && hasCountries,
    isMarked: isFiltered,
  },
  /** One category of that. */
  category: {
    name: 'Search Results by Categories',
    givesAtOnce: true,
    showMirelCampaigns: false,
    isReentered: true,
    reportsBack: 'cross',
    pagesBack: 1,
    canFilter: ({ rows }) => rows > 0,
    isMarked: ({ countryId, selectedMonth, selectGender }, shown) =>
      shown.isFiltered || shown.rows > PAGE_SIZE || Boolean(Number(countryId) || selectedMonth || selectGender),
  },
  /** Everything in a country. */
  country: {
    name: 'Search Results',
    staysInCountry: true,
    isPlainList: true,
    showMirelCampaigns: false,
    reportsBack: 'arrow',
    pagesBack: 1,
    canFilter: ({ hasCountries }) => hasCountries,
    isMarked: filter => isFiltered({ ...filter, countryId: 0 }),
  },
  /** What a text finds there. */
  textInCountry: {
    name: 'Search Results',
    staysInCountry: true,
    showMirelCampaigns: false,
    isReentered: true,
    reportsBack: 'arrow',
    pagesBack: 2,
    canFilter: ({ hasCountries }) => hasCountries,
    isMarked: () => false,
  },
} satisfies Record<string, ResultsPage>;

const overview = (): SearchCategory => ({
  MainCategoryId: 0,
  CategoryName: appStrings.search.allSections,
  BackgroundColor: Colors.Black,
  IconPath: `${settings.serviceUrl}images/CategoriesMobIcons/AllSections.png`,
});

export const tabsOf = ({ hasOverview }: ResultsPage, { Data = [] }: Partial<SearchTabs>): SearchCategory[] =>
  hasOverview ? [overview(), ...Data] : Data;

/** A category as the tabs draw it. */
export const dividedTab = ({
  CategoryName,
  IconPath,
  BackgroundColor,
  SubCategoriesDonationItems: parts,
}: SearchCategory) => ({
  title: CategoryName,
  icon: IconPath,
  color: BackgroundColor,
  parts: parts?.map(({ SubCategoryName }) => ({ title: SubCategoryName })),
});

/** The countries of the filter; all of them come first. */
export function countryRows(countries: SearchTabs['Countries'] = []): CountryRow[] {
  const { all } = appStrings.componentsStrings;
  const hasAll = countries.length === 0 || countries[0]?.Id === 0;
  return [...(hasAll ? [] : [{ Id: 0, Name: all }]), ...countries].map(({ Id, Name }) => ({
    CountryID: Id,
    CountryName: Name,
    CountryNameEn: Name,
  }));
}

/** One page of a category, with the fields in the order of its request. Without a text, only the first says so. */
export function cardsRequest(
  searchText: string | null | undefined,
  { MainCategoryId, SubCategoriesDonationItems: parts }: SearchCategory,
  { part, filter }: Query,
  page: number,
) {
  const chosen = parts?.[part];
  return [
    searchText ?? (page === 0 ? null : ''),
    MainCategoryId,
    chosen && (chosen.SubCategoryTypeId ?? null),
    filter.countryId,
    null,
    null,
    page,
    PAGE_SIZE,
    filter.sortBy,
    false,
    ...refinements(filter),
  ] as const;
}
