import type { Texts } from '../texts';

/** What donation pages say, also when an addition to the basket has not gone as it should. */
export const giving = {
  unsure: ["We can't tell yet if it was added", 'لا نعلم بعد إن كانت الإضافة قد تمت'],
  unsureText: ['Tap here to look into your basket.', 'اضغط هنا لمراجعة صندوق التبرع.'],
  alreadyThere: [
    'It is in your basket already. Tap here to look into it.',
    'موجود في صندوق التبرع بالفعل. اضغط هنا لمراجعته.',
  ],
  notAll: ['Not all of it was added', 'لم يُضف كل ما اخترته'],
  addedOf: ['Added:', 'أُضيف:'],
  partStays: ['A part of it is in your basket', 'جزء من تبرعك في صندوق التبرع'],
  partStaysText: ['Look it over before you pay.', 'راجعه قبل أن تدفع.'],
  notGiftYet: ['In your basket, but not a gift yet', 'تبرعك في صندوق التبرع، لكنه لم يصبح هدية بعد'],
  notGiftYetText: ['Press again to send it as a gift.', 'اضغط مرة أخرى لإرساله كهدية.'],
  giftUnsure: ["We can't tell yet if it became a gift", 'لا نعلم بعد إن كان تبرعك قد أصبح هدية'],
  giftUnsureText: ["It's in your basket. Press again to find out.", 'تبرعك في صندوق التبرع. اضغط مرة أخرى للتحقق.'],
  valueOfMonth: ['The value of the monthly guarantee', 'قيمة الكفالة الشهرية'],
  chooseBetween: ['You can choose between:', 'يمكنك الاختيار بين :'],
  qatariRiyal: ['Qatari Riyal', 'الريال القطري'],
  inNameOf: ['In name of', 'المخصص له التبرع'],
  projectName: ['Project name', 'اسم المشروع'],
} satisfies Texts;
