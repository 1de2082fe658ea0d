/*
 * Holds fixed texts about projects, sponsorships and common questions, in Arabic and English. Most
 * of it is plain data that is read as it stands. Only the questions are put together on request:
 * the number that says what a payment is for picks a list, and the general questions follow it.
 */
import type { Both } from '../language.ts';
import { PAID_THROUGH } from './items.ts';

/**
 * The phases stand in the order of the work, from survey to handover, and carry no number of their
 * own. Their place in the list is what tells them apart, so one put in between moves the later
 * ones.
 */
export const phases: Both[] = [
  ['دراسة الموقع واختيار المنفذ', 'Survey of the site and choice of the builder'],
  ['بدء العمل', 'Start of the work'],
  ['التنفيذ ومتابعة المكتب الميداني', 'Building, followed by our field office'],
  ['التسليم للأهالي وتقرير مصور للمتبرعين', 'Handover to the people, and a report with pictures for the donors'],
];

export const sponsorshipSteps: { title: Both; about: Both }[] = [
  {
    title: ['رسالة ترحيب', 'A word of welcome'],
    about: ['تصلك خلال أسبوع بيانات المكفول وصورته.', 'Within a week you receive the details and a picture.'],
  },
  {
    title: ['كفالة كل شهر', 'Help every month'],
    about: ['يصل المبلغ كاملًا إلى الأسرة في موعده.', 'The whole amount reaches the family on time.'],
  },
  {
    title: ['تقرير سنوي', 'A report every year'],
    about: ['ترى كيف كبر وماذا تعلم.', 'You see how they have grown and what they have learnt.'],
  },
];

interface Question {
  question: Both;
  answer: Both;
}

/**
 * These have to hold for every kind of giving, because questions adds them to whatever list it
 * returns.
 */
const common: Question[] = [
  {
    question: ['هل يصل تبرعي كاملًا؟', 'Does all of my gift arrive?'],
    answer: [
      'نعم. تُغطى المصاريف الإدارية من وقف مستقل.',
      'Yes. Our running costs are paid from an endowment of their own.',
    ],
  },
  {
    question: ['هل يمكنني التبرع دون حساب؟', 'Can I give without an account?'],
    answer: ['نعم، ويصلك الإيصال مباشرة بعد الدفع.', 'Yes. Your receipt comes right after the payment.'],
  },
];

/**
 * Keyed by the numbers of PAID_THROUGH, the same that tiles carry as paidThroughId. A kind needs
 * an entry only when it has questions of its own.
 */
const byKind: Record<number, Question[]> = {
  [PAID_THROUGH.project]: [
    {
      question: ['متى يبدأ المشروع؟', 'When does the project begin?'],
      answer: ['خلال ثلاثين يومًا من اكتمال المبلغ.', 'Within thirty days of being funded.'],
    },
    {
      question: ['كيف أتابع المشروع؟', 'How can I follow it?'],
      answer: ['من صفحة مشاريعي: المراحل والصور والتقارير.', 'Under My projects: phases, pictures and reports.'],
    },
    {
      question: ['ماذا لو زاد المبلغ عن الحاجة؟', 'What if more comes in than is needed?'],
      answer: [
        'يُوجَّه الفائض إلى مشروع مماثل في البلد نفسه.',
        'The rest goes to a project of the same kind in the same country.',
      ],
    },
    {
      question: ['هل تصح فيه الزكاة؟', 'May I pay zakat into it?'],
      answer: ['تصح في المشاريع التي تحمل علامة الزكاة.', 'Into those projects that carry the zakat mark.'],
    },
  ],
  [PAID_THROUGH.sponsorship]: [
    {
      question: ['هل أستطيع إيقاف الكفالة؟', 'Can I end the sponsorship?'],
      answer: [
        'في أي وقت من صفحة كفالاتي، ونبحث عن كفيل جديد.',
        'At any time under My sponsorships. We then look for a new sponsor.',
      ],
    },
  ],
  [PAID_THROUGH.case]: [
    {
      question: ['كيف تتحققون من الحالة؟', 'How do you check a case?'],
      answer: [
        'يزور باحث اجتماعي الأسرة ويراجع أوراقها.',
        'A social worker visits the family and goes through its papers.',
      ],
    },
  ],
};

/**
 * The particular questions come before the general ones: a project gets 4 + 2 = 6, a sponsorship 1
 * + 2 = 3, and a kind without an entry just the 2 common ones. The array is new on each call, but
 * the questions in it are shared.
 */
export const questions = (paidThroughId: number): Question[] => [...(byKind[paidThroughId] ?? []), ...common];
