import type { Texts } from '../texts';

export const AllSections = {
  allSections: ['All sections', 'مجالات التبرع'],
  goodnessFeed: ['Vellan', 'فيلان'],
  search: ['Search', 'البحث'],
} satisfies Texts;
