import type { Texts } from '../texts';

/** What stands in "My gifts" while there are none. */
export const myGifts = {
  noneReceived: ['You have no gifts received', 'لا يوجد لديك هدايا مستلمة'],
  noneReceivedText: [
    'When you receive a gift sent to you, you will be shown here, take your loved ones and send them a gift',
    'عند إستلام هدية مرسلة لك سوف تظهر هنا، بادر أحبائك وقم بإرسال هدية لهم',
  ],
  noneSent: ['You do not have any gifts', 'لا يوجد لديك هدايا مرسلة'],
  noneSentText: [
    'Make a donation to one of Halvera s donation centers and then give it to your loved ones.',
    'قم بالتبرع لأحد مجاللات التبرع لدي هالفيرا ثم إهدي هدا التبرع لمن تحب.',
  ],
} satisfies Texts;
