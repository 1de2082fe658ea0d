import type { Texts } from '../texts';

/** What the pages of a season say beside the common texts. */
export const season = {
  collected: ['Donation amount', 'اجمالي التبرعات'],
  beneficiaries: ['Beneficiaries', 'عدد المستفيدين'],
  beneficiary: ['Beneficiaries', 'مستفيد'],
  noCalendar: ['There is no calendar to write in', 'لا يوجد تقويم للكتابة فيه'],
  noCalendarText: [
    "Set one up in your phone's calendar app, then press again.",
    'أنشئ تقويمًا في تطبيق التقويم على هاتفك، ثم اضغط مرة أخرى.',
  ],
  calendarClosed: ["Your calendar can't be read", 'تعذّرت قراءة التقويم'],
  calendarClosedText: ['Nothing was added. Press again in a while.', 'لم يُضف أي شيء. اضغط مرة أخرى بعد قليل.'],
  remindersMissing: ['Some reminders are missing', 'بعض التذكيرات ناقصة'],
  remindersMissingText: [
    "Your calendar didn't take all of them. Press again to add the others.",
    'لم يقبل التقويم كل التذكيرات. اضغط مرة أخرى لإضافة الباقي.',
  ],
} satisfies Texts;
