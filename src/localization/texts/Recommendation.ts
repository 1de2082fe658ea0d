/*
 * Holds the texts for recommended projects, for the thanks after a donation and for adding a
 * yearly donation plan to the phone's calendar.
 */
import type { Texts } from '../texts';

/**
 * Some texts begin or end with a space, not always in both languages: `avreageDonation` has one at
 * the end in Arabic alone. `textsIn` picks a text without trimming it, so check both languages
 * when joining one with a figure or a name. `DonationPlanIntegrated` and its description tell of a
 * finished success, so they fit only once the plan is in the calendar. `QR` is a separate text
 * from `projects.QAR`, which `currency` reads.
 */
export const Recommendation = {
  RecommendforYou: ['Recommend for you', ' مشاريع مختارة لك'],
  ThanksForsupport: ['Thank you for your support!', 'شكراً لتبرعك'],
  Beneficiary: ['Beneficiaries ', 'مستفيد'],
  HelpMore: ['Donate to help more', 'تبرع لتساعد المزيد'],
  ProjectsDonatedTo: ['Projects you have donated to.', 'المشاريع التي ساهمت فيها '],
  donationsMayLike: ['More donation options that interest you ', 'المزيد من مجالات التبرع التي تهمك '],
  avreageDonation: ['An average donation of', 'متوسط تبرع '],
  QR: ['QR', 'ر.ق'],
  DonateNow: ['Donate Now', 'تبرع الآن'],
  Donate: ['Donate', 'تبرع'],
  ViewALL: ['View All', 'عرض الكل'],
  DonationplanningCalendar: ['Annual Donation Schedule', 'تقويم التبرعات السنوية'],
  DonationplanningCalendarDesc: [
    'Seize every chance to give! Add seasonal donation plans to your calendar and stay prepared to spread kindness on every occasion.',
    'لا تفوّت فرص العطاء! أضف خطط التبرع  الموسمية إلى تقويمك، وكن دائمًا مستعدًا لنشر  الخير في كل مناسبة',
  ],
  DonationplanningCalendarDesc2: [
    'We add donation plans for seasons throughout the year to your calendar to not miss any opportunity to donate.',
    'نقوم بإضافة خطط التبرع للمواسم خلال العام إلى التقويم الخاص بك حتى لا تفوتك أية فرصة للتبرع.',
  ],
  Benefits: ['Features:', 'المميزات:'],
  AddCalendar: ['Add to my calendar', 'أضف الى التقويم'],
  Benefits1: ['Pre-prepared annual donation plan', 'خطة تبرع سنوية معدة مسبقًا '],
  Benefits2: ['Smart reminders for all donation dates', 'خدمة تذكير ذكية بكل مواعيد التبرع '],
  Benefits3: [
    'Choosing the optimal occasions for maximizing rewards and blessings.',
    'اختيار أفضل المواسم لمضاعفة الأجر ونيل البركة',
  ],
  DonationPlanIntegrated: ['Your donation plan Integrated', 'تم دمج خطتك بنجاح'],
  DonationPlanIntegratedDes: [
    "Your annual donation plan has been successfully integrated. Go to your phone's calendar to follow upcoming donation events!",
    'تم دمج خطة التبرع السنوية الخاصة بك بنجاح. أذهب إلى تقويم جوالك لمتابعة مناسبات التبرع القادمة!',
  ],
} satisfies Texts;
