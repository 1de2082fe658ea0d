import { byName } from '../../localization/byName';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { Id, Refinements } from '../../services/records/replies';
import { SORT_ORDER, type SortOrder } from './catalogueCodes';

/** What the filter sheet of one list offers besides sort order and country. */
export interface FilterOffer {
  urgentFirst?: boolean;
  /** The order in which the list opens, where it is none of the sheet's. */
  opensBy?: SortOrder;
  month?: boolean;
  gender?: boolean;
  almostDone?: 'cases' | 'projects';
  /** `donations`: the list holds more than projects, and the switch says so. */
  zakat?: 'projects' | 'donations';
  mirel?: boolean;
}

const sponsored: FilterOffer = { urgentFirst: true, month: true, gender: true };
const cases: FilterOffer = { almostDone: 'cases' };
const sharedProjects: FilterOffer = { almostDone: 'projects', zakat: 'projects', mirel: true };
const causes: FilterOffer = { almostDone: 'projects', zakat: 'donations' };

/** Each kind of list numbers its contents in its own way. */
const offers = {
  /** By `TypeId` and `SubTypeId`. */
  catalogue: { '3-1': sponsored, '1-4': sharedProjects, '1-5': cases },
  privateProjects: { all: { zakat: 'projects' } },
  /** By `CategoryTypeId`. */
  campaignCauses: { 3: sponsored, 1: causes, 2: causes, 4: causes, 7: cases },
  /** By `MainCategoryId`. */
  search: { 1: sponsored, 2: sharedProjects, 4: { zakat: 'projects' }, 7: cases },
  /** By `CategoryTypeId`, numbered unlike the causes of other campaigns. */
  convoy: {
    1: { almostDone: 'projects', mirel: true },
    2: { zakat: 'projects' },
    3: { opensBy: SORT_ORDER.URGENT_FIRST, month: true, gender: true, almostDone: 'cases' },
  },
  seasonal: {},
} satisfies Record<string, Record<string, FilterOffer>>;

export type FilteredList = keyof typeof offers;

const nothingMore: FilterOffer = {};

/** What the sheet offers over a list that holds this kind of thing. */
export const filterOffer = (list: FilteredList, contents: Id = 'all'): FilterOffer =>
  (offers[list] as Record<Id, FilterOffer>)[contents] ?? nothingMore;

interface SortOption {
  /** Tells the options of one sheet apart; not what a request carries. */
  key: number;
  label: string;
  sortOrder: SortOrder;
}

export function sortOptions({ urgentFirst, almostDone }: FilterOffer): SortOption[] {
  const { LowPrice, HightPrice } = appStrings.componentsStrings;
  const { filter } = appStrings;
  const options: SortOption[] = urgentFirst
    ? [
        { key: 0, label: filter.urgentFirst, sortOrder: SORT_ORDER.URGENT_FIRST },
        { key: 1, label: LowPrice, sortOrder: SORT_ORDER.ASC },
      ]
    : [
        { key: 0, label: LowPrice, sortOrder: SORT_ORDER.ASC },
        { key: 1, label: HightPrice, sortOrder: SORT_ORDER.DESC },
      ];
  if (almostDone) {
    const label = almostDone === 'cases' ? filter.casesAlmostDone : filter.projectsAlmostDone;
    options.push({ key: 3, label, sortOrder: SORT_ORDER.ALMOST_DONE });
  }
  return options;
}

/** 0 all, 1 male, 2 female. */
export type GenderChoice = 0 | 1 | 2;

export interface ProductFilterState {
  /** 0 stands for all countries, as does nothing where a list starts without one. */
  countryId?: Id;
  sortBy: SortOrder;
  /** The option that the sheet shows as picked. */
  selectedSortBy?: SortOption;
  minPrice: number;
  maxPrice: number;
  /** 0 for any month. */
  selectedMonth: number;
  selectGender: GenderChoice;
  /** Nothing: the service is not asked to tell them apart. */
  showMirelCampaigns?: boolean;
  acceptZakat: boolean;
}

/** The values to which a list's "Clear filter" returns. */
export interface FilterDefaults {
  countryId?: Id;
  minPrice: number;
  maxPrice: number;
  /** Where the sheet doesn't offer to tell such campaigns apart. */
  showMirelCampaigns?: boolean;
}

export const ANY_PRICE = { minPrice: 10, maxPrice: 250000 };
const SPONSORSHIP_PRICES = { minPrice: 150, maxPrice: 5000 };

/** The price range of a category, whatever its tabs hold. */
export const pricesOf = (category: { SubTypeId?: Id }) =>
  Number(category.SubTypeId) === 1 ? SPONSORSHIP_PRICES : ANY_PRICE;

/** The values with which a list opens. */
export const freshFilter = (offer: FilterOffer, defaults: FilterDefaults): ProductFilterState => ({
  ...defaults,
  sortBy: offer.opensBy ?? (offer.urgentFirst ? SORT_ORDER.URGENT_FIRST : SORT_ORDER.ASC),
  selectedMonth: 0,
  selectGender: 0,
  showMirelCampaigns: offer.mirel ? false : defaults.showMirelCampaigns,
  acceptZakat: false,
});

/** "Clear filter": the first way of sorting, and nothing left out. */
export function clearedFilter(offer: FilterOffer, defaults: FilterDefaults): ProductFilterState {
  const [first] = sortOptions(offer);
  const fresh = freshFilter(offer, defaults);
  return { ...fresh, selectedSortBy: first, sortBy: first?.sortOrder ?? fresh.sortBy, showMirelCampaigns: false };
}

/** Whether the filter's icon is marked. Prices don't count: the sheet has no control for them. */
export const isFiltered = (filter: ProductFilterState): boolean =>
  Boolean(
    Number(filter.countryId) ||
      filter.selectedSortBy?.key ||
      filter.selectedMonth ||
      filter.selectGender ||
      filter.showMirelCampaigns ||
      filter.acceptZakat,
  );

const genderCodes = [0, 'm', 'f'] as const;

export const refinements = (filter: ProductFilterState): Refinements => [
  filter.selectedMonth,
  genderCodes[filter.selectGender],
  filter.showMirelCampaigns,
  filter.acceptZakat,
];

/** A country as the sheet lists it. */
export interface CountryRow {
  CountryID?: Id;
  CountryName?: string;
  CountryNameEn?: string;
}

export const countryNameOf = (row?: CountryRow): string => (isRTL ? row?.CountryName : row?.CountryNameEn) ?? '';

const isEverywhere = ({ CountryID }: CountryRow) => !Number(CountryID);

/** As donors look for them: by name, after the one that stands for all. */
export const countriesInOrder = (rows: readonly CountryRow[]): CountryRow[] => [
  ...rows.filter(isEverywhere),
  ...byName(
    rows.filter(row => !isEverywhere(row)),
    countryNameOf,
  ),
];

/** Arabic names match as typed, English ones in either case. */
export function searchCountries<Row extends CountryRow>(rows: readonly Row[], text: string): readonly Row[] {
  const wanted = text.trim();
  if (!wanted) return rows;
  const english = wanted.toLowerCase();
  return rows.filter(row => row.CountryName?.includes(wanted) || row.CountryNameEn?.toLowerCase().includes(english));
}
