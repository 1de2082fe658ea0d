import { isRTL } from '../platform/layoutDirection';

/** Sorts as the donor's alphabet does. One collator serves the whole list: phones take long to make one. */
export function byName<Row>(rows: readonly Row[], nameOf: (row: Row) => string): Row[] {
  const { compare } = new Intl.Collator(isRTL ? 'ar' : 'en');
  return [...rows].sort((one, other) => compare(nameOf(one), nameOf(other)));
}
