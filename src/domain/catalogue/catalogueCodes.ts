import { appStrings } from '../../localization/strings';

/** How the service sorts a list. */
export const SORT_ORDER = { ASC: 0, DESC: 1, ALMOST_DONE: 2, URGENT_FIRST: 3 } as const;

export type SortOrder = (typeof SORT_ORDER)[keyof typeof SORT_ORDER];

interface MonthOption {
  /** What a request carries: 1 to 12, 0 for any month. */
  readonly key: number;
  readonly label: string;
}

const months = [
  'anyMonth',
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

export const monthOptions: readonly MonthOption[] = months.map((month, key) => ({
  key,
  get label() {
    return appStrings.filter[month];
  },
}));
