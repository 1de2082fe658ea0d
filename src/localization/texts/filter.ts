import type { Texts } from '../texts';

/** What the filter of a list offers beside the common texts. */
export const filter = {
  urgentFirst: ['Urgent cases first', 'عرض الحالات العاجلة أولًاً'],
  casesAlmostDone: ['Cases almost done', 'الحالات التي أوشكت على الاكتمال'],
  projectsAlmostDone: ['Projects almost done', 'المشاريع التي أوشكت على الاكتمال'],
  anyMonth: ['Select month', 'اختيار الشهر'],
  january: ['January', 'يناير'],
  february: ['February', 'فبراير'],
  march: ['March', 'مارس'],
  april: ['April', 'أبريل'],
  may: ['May', 'مايو'],
  june: ['June', 'يونيو'],
  july: ['July', 'يوليو'],
  august: ['August', 'أغسطس'],
  september: ['September', 'سبتمبر'],
  october: ['October', 'أكتوبر'],
  november: ['November', 'نوفمبر'],
  december: ['December', 'ديسمبر'],
} satisfies Texts;
