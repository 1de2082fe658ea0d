import type { Texts } from '../texts';

/** The list of what an older page has looked for. */
export const older = {
  found: ['There are {0} result matches your search criteria', 'يوجد {0} نتيجة مطابقة لمعايير البحث'],
  noneFound: ["There's no result found", 'لا توجد نتائج'],
  totalCost: ['Total Cost', 'إجمالي التكلفة'],
  sponsorNow: ['Sponsore', 'أكفل الان'],
} satisfies Texts;
