import type { Texts } from '../texts';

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
  messageDonor: [
    'This is your message to other donors to encourage them to donate.',
    ' رسالتك الي  المتبرعين الآخرين لتشجيعهم على التبرع.',
  ],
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
  total: ['Project’s total amount', 'إجمالي مبلغ المشروع'],
  DonationInrewardOf: ['Donation campaign in honor of', 'حملة تبرع في ميريل'],
  QAR: ['QAR', 'رق'],
  ProjectDetails: ['Project details', 'تفاصيل المشروع'],
  Daysleft: ['Days left', 'أيام متبقية'],
  campaignDescription: ['Campaign description', 'وصف الحملة'],
} satisfies Texts;
