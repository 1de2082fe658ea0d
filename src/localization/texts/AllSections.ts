/*
 * Holds two labels, for the goodness feed and for search.
 */
import type { Texts } from '../texts';

export const AllSections = {
  goodnessFeed: ['Vellan', 'فيلان'],
  search: ['Search', 'البحث'],
} satisfies Texts;
