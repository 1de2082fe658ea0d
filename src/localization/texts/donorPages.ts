import type { Texts } from '../texts';

/** What the donor's own pages say beside `ProfileStrings`. */
export const donorPages = {
  figuresMissing: ['Your figures didn’t load', 'تعذّر تحميل بيانات تبرعاتك'],
  noAnnualReport: ['There is no annual report for you yet.', 'لا يوجد تقرير سنوي لك بعد.'],
  emailUse: ['Where our messages reach you', 'العنوان الذي تصلك عليه رسائلنا'],
  passwordUnsure: [
    'No answer came. Your new password may already be in force.',
    'لم يصل رد. قد تكون كلمة مرورك الجديدة سارية بالفعل.',
  ],
  deletionUnsure: [
    'We don’t know yet whether your account has been deleted. Press again to complete it.',
    'لا نعلم بعد إن كان حسابك قد حُذف. اضغط مرة أخرى لإتمام الحذف.',
  ],
  changeUnsure: [
    'We don’t know yet whether your change has been saved. Make it again to be sure.',
    'لا نعلم بعد إن كان التغيير قد حُفظ. أجرِه مرة أخرى للتأكد.',
  ],
  nameFirst: [
    'Please write your name first. Then you can choose what we send you.',
    'اكتب اسمك أولًا، ثم اختر الرسائل التي تصلك منا.',
  ],
  notForgotten: [
    'This phone still remembers your account. Please sign out once more.',
    'ما زال هذا الهاتف يتذكر حسابك. يرجى تسجيل الخروج مرة أخرى.',
  ],

  aboutHalvera: ['About Halvera', 'عن هالفيرا'],
  governance: ['Governance', 'الحوكمة'],
  privacy: ['Privacy policy', 'سياسة الخصوصية'],
  tavrin: ['Tavrin', 'تافرين'],
  otherApps: ['Other application', 'التطبيقات الاخري'],
  noOtherApps: ['There are no other apps yet', 'لا توجد تطبيقات أخرى بعد'],

  receipts: ['Receipts', 'الإيصالات'],
  receiptNumber: ['Donation receipt number', 'رقم ايصال التبرع'],
  totalForPeriod: ['Your total donations for the period', 'إجمالي تبرعاتك عن الفترة'],
  all: ['All', 'الكل'],
  sponsorships: ['Sponsorhips', 'الكفالات'],
  projects: ['Projects', 'المشاريع'],
  contributions: ['Contributions', 'المساهمات'],
  noneAtAll: ['You do not have any donation for the period', 'لا يوجد لديك أي تبرع عن الفترة'],
  noneForSponsored: ['You do not have any donation for your sponsored', 'لا يوجد لديك أي تبرع لمكفوليك'],
  noneForProjects: ['You do not have any donation for your projects', 'لا يوجد لديك أي تبرع لمشاريعك'],
  noneForContributions: ['You do not have any donation for your contributions', 'لا يوجد لديك أي تبرع لمساهماتك'],

  choosePeriod: ['Choose a period to view your donation details', 'إختر فترة عرض تفاصيل تبرعاتك'],
  from: ['From', 'من'],
  to: ['To', 'إلي'],
  done: ['Done', 'حسناً'],
  previousMonth: ['Previous month', 'الشهر السابق'],
  nextMonth: ['Next month', 'الشهر التالي'],
  previousYear: ['Previous year', 'السنة السابقة'],
  nextYear: ['Next year', 'السنة التالية'],

  sponsorshipReports: ['Sponsorship Reports', 'تقارير الكفالات'],
  projectReports: ['Projects Reports', 'تقارير المشاريع'],
} satisfies Texts;
