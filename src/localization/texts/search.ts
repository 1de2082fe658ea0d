import type { Texts } from '../texts';

/** What the pages of search results say beside the common texts. */
export const search = {
  allSections: ['All sections', 'كل الأقسام'],
  seeAll: ['See All', 'اظهار الكل'],
  nothingRecent: ['Your searches will appear here.', 'ستظهر هنا عمليات بحثك السابقة.'],
} satisfies Texts;
