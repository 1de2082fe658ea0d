import type { Texts } from '../texts';

/** What the shared components say: names of controls without a text, and the page that didn't load. */
export const kit = {
  back: ['Back', 'رجوع'],
  close: ['Close', 'إغلاق'],
  loading: ['Loading', 'جارٍ التحميل'],
  menu: ['More options', 'خيارات أخرى'],
  failedToLoad: ["This page didn't load", 'تعذّر تحميل هذه الصفحة'],
  failedToLoadDesc: ['Check your internet connection, then try again.', 'تحقق من اتصالك بالإنترنت، ثم حاول مرة أخرى.'],
} satisfies Texts;
