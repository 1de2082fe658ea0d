import type { Texts } from '../texts';

/** What the pages of campaigns in somebody's honour say beside `CreateMirelStrings`. */
export const mirel = {
  myCampaigns: ['My Mirel Projects', 'مشاريعي في ميريل'],
  campaignUnsure: ["We can't tell yet if your campaign was created", 'لا نعلم بعد إن كانت حملتك قد أُنشئت'],
  campaignUnsureText: ['Press Next again to find out.', 'اضغط «التالي» مرة أخرى للتحقق.'],
  campaignAsSent: ['Your campaign was created before your last changes', 'أُنشئت حملتك قبل تعديلاتك الأخيرة'],
  campaignAsSentText: ['It has the details that you sent first.', 'وهي تحمل البيانات التي أرسلتها أولًا.'],
  editUnsure: ["We can't tell yet if your changes were saved", 'لا نعلم بعد إن كانت تعديلاتك قد حُفظت'],
  editUnsureText: ['Save them again to be sure.', 'احفظها مرة أخرى للتأكد.'],
} satisfies Texts;
