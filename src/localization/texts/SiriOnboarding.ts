/*
 * Holds the texts that explain step by step how to donate by voice through Siri.
 */
import type { Texts } from '../texts';

/**
 * `fromAr` and `fromEn` each hold one spoken phrase, the same in both slots, so it reads alike in
 * either language. That is why the strings test lists `fromEn` among the texts without Arabic
 * letters.
 */
export const SiriOnboarding = {
  easierGivingWithSiri: ['Easier Giving with Siri! ', ' سهولة التبرع مع سيري!'],
  donationsHandsFree: ['Make donations hands-free with just your voice.', 'تبرّع الآن باستخدام صوتك فقط.'],
  askSiri: ['Ask Siri', 'اطلب من سيري'],
  say: ['Say,', 'وقل:'],
  fromAr: ["'تبرع من خلال هالفيرا'", "'تبرع من خلال هالفيرا'"],
  fromEn: ["'Donate through Halvera'", "'Donate through Halvera'"],
  phraseDesc: [' to start the donation process.', ' .لبدء عملية التبرع'],
  selectCategoryDesc: [
    'Choose the category you’d like to support Water, Health, Education, and more.',
    'حدد الفئة التي ترغب في دعمها مثل الماء، الصحة، التعليم وغيرها',
  ],
  donationAmountTitle: ['Set the Donation Amount', 'حدد قيمة التبرع'],
  donationAmountDesc: ['Specify the amount you want to contribute.', 'اختر المبلغ الذي تود التبرع به.'],
  next: ['Next', 'التالي'],
  done: ['Done', 'تم'],
  selectCategory: ['Select a donation category', 'اختر فئة التبرع'],
} satisfies Texts;
