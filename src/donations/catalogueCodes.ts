import { isRTL } from '../platform/layoutDirection';

/** How the service sorts a list. */
export const SORT_ORDER = { ASC: 0, DESC: 1, ALMOST_DONE: 2, URGENT_FIRST: 3 } as const;

export type SortOrder = (typeof SORT_ORDER)[keyof typeof SORT_ORDER];

export interface MonthOption {
  /** What a request carries: 1 to 12, 0 for any month. */
  readonly key: number;
  readonly label: string;
}

const months = [
  ['Select month', 'اختيار الشهر'],
  ['January', 'يناير'],
  ['February', 'فبراير'],
  ['March', 'مارس'],
  ['April', 'أبريل'],
  ['May', 'مايو'],
  ['June', 'يونيو'],
  ['July', 'يوليو'],
  ['August', 'أغسطس'],
  ['September', 'سبتمبر'],
  ['October', 'أكتوبر'],
  ['November', 'نوفمبر'],
  ['December', 'ديسمبر'],
] as const;

export const monthOptions: readonly MonthOption[] = months.map((names, key) => ({
  key,
  get label() {
    return names[isRTL ? 1 : 0];
  },
}));
