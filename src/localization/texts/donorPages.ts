import type { Texts } from '../texts';

/** What the donor's own pages say beside `ProfileStrings`. */
export const donorPages = {
  figuresMissing: ['Your figures didn’t load', 'تعذّر تحميل أرقامك'],
  noAnnualReport: ['There is no annual report for you yet.', 'لا يوجد لك تقرير سنوي بعد.'],
} satisfies Texts;
