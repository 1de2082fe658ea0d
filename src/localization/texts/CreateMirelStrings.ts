import type { Texts } from '../texts';

/** What all pages of Mirel say: campaigns in somebody's honour. */
export const CreateMirelStrings = {
  CampaignApproved: [
    'The Campaign will not be available until it has been reviewed and approved.',
    'لن تكون الحملة متاحة حتى تتم مراجعتها والموافقة عليها.',
  ],
  CampaignDeatils: ['Campaign details', 'تفاصيل الحملة'],
  messageOtherDonor: [
    'This is your message to other donors to encourage them to donate.',
    ' رسالتك إلى المتبرعين الآخرين لتُشجعهم على التبرع',
  ],
  fillcampaigndetails: ['Please complete campaign details.', 'يرجى ملء تفاصيل الحملة'],
  addImage: ['+ Add campaign image', '+ إضافة صورة الحملة'],
  showAll: ['Show to all donors', 'عرض لجميع المتبرعين'],
  featureActivate: [
    'Activating this option will make your campaign available to all donors to contribute and donate',
    'إذا تم تفعيل هذه الميزة، سوف تظهر هذه الحملة لجميع المتبرعين على الموقع الإلكتروني ويمكن لأي متبرع التبرع لحملتك',
  ],
  createMirel: ['Create a Mirel campaign', 'إنشاء حملة ميريل'],
  payAtLeast: [
    'You have to pay at least QAR10 in order to create this campaign',
    'يجب أن تدفع 10 ريالات قطرية على الأقل لبدء هذه الحملة',
  ],
  Daysleft: ['Days left', 'أيام متبقية'],
  campaignDescription: ['Campaign description', 'وصف الحملة'],

  myCampaigns: ['My Mirel Projects', 'مشاريعي في ميريل'],
  campaignCreated: ['Your campaign has been created', 'أُنشئت حملتك'],
  campaignUnsure: ["We can't tell yet if your campaign was created", 'لا نعلم بعد إن كانت حملتك قد أُنشئت'],
  campaignUnsureText: ['Press Next again to find out.', 'اضغط «التالي» مرة أخرى للتحقق.'],
  campaignAsSent: ['Your campaign was created before your last changes', 'أُنشئت حملتك قبل تعديلاتك الأخيرة'],
  campaignAsSentText: ['It has the details that you sent first.', 'وهي تحمل البيانات التي أرسلتها أولًا.'],
  editUnsure: ["We can't tell yet if your changes were saved", 'لا نعلم بعد إن كانت تعديلاتك قد حُفظت'],
  editUnsureText: ['Save them again to be sure.', 'احفظها مرة أخرى للتأكد.'],
} satisfies Texts;
