import type { Both } from '../language.ts';

interface Message {
  id: number;
  days: number;
  title: Both;
  text: Both;
  link?: string;
}

const told: Omit<Message, 'id' | 'days'>[] = [
  {
    title: ['اكتمل مشروعك', 'Your project is complete'],
    text: ['بئر تبرعت لها تسقي قرية كاملة منذ اليوم.', 'From today a well that you gave to serves a whole village.'],
    link: 'halvera://pageByTabIndex/531',
  },
  {
    title: ['حالة عاجلة', 'An urgent case'],
    text: [
      'بقي القليل على عملية قلب لأب لثلاثة أطفال.',
      'Little is missing for the heart surgery of a father of three.',
    ],
    link: 'halvera://pageByTabIndex/571',
  },
  {
    title: ['تقرير مكفولك وصل', 'A report from the child you sponsor'],
    text: ['انظر كيف كبرت مريم هذا العام.', 'See how Maryam has grown this year.'],
  },
  {
    title: ['حملة الشتاء', 'Winter campaign'],
    text: [
      'انخفضت الحرارة الليلة في المخيمات. مدفأة واحدة تدفئ أسرة.',
      'The camps are freezing tonight. One stove keeps a family warm.',
    ],
    link: 'halvera://campaign/702',
  },
  {
    title: ['شكرًا لك', 'Thank you'],
    text: ['وصل تبرعك الأخير إلى أصحابه.', 'Your last gift has reached those it was meant for.'],
  },
];

/** What the charity has told its donors, newest first. */
export const messages: Message[] = Array.from({ length: 32 }, (_, index) => ({
  ...(told[index % told.length] as Omit<Message, 'id' | 'days'>),
  id: 9032 - index,
  days: index * 3.87 + 0.2,
}));
