import type { Texts } from '../texts';

export const giftStrings = {
  sendAGift: ['Send a gift', 'أرسل هدية'],
  areYouLookingAwayToExpressLove: [
    'Why choose a traditional gift when you can give something that lasts forever?',
    'لماذا تكتفي بهدية تقليدية، بينما يمكنك إهداء  أثر لا يزول؟',
  ],
  makeDonationToYourLovedOnes: [
    'Choose a gift that has a lasting impact and bring joy that extends beyond the moment to those you love.',
    'اجعل هديتك بصمة خير تدوم، وامنح من  تحب فرحة تمتد.',
  ],
  whatEverTheOccasion: [
    'Send your gift now! Some gifts do not fade; they endure in impact and reward',
    'اختر صدقة جارية، واجعل كل مناسبة فرصة  لنشر الخير في حياة الآخرين  أرسل هديتك الآن، فبعض الهدايا لا تذبل، بل  تنمو أثرًا وأجرًا.',
  ],
  donationCategories: ['Donation categories', 'فئات التبرع'],
  chooseOneCategoryAndDonateGift: [
    'Choose one of the following categories and give a gift that brings blessings',
    'اختر إحدى الفئات التالية وقدّم هدية تفيض بالخير',
  ],
  setGiftAmount: ['Amount of your gift', 'حدد قيمة هديتك'],
  DonationGiftDetails: ['Donation gift details', 'تفاصيل هدية التبرع'],
  next: ['Next', 'التالي'],
  totalCost: ['Total cost', 'المبلغ الإجمالي'],
} satisfies Texts;
