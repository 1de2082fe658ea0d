/*
 * Chooses the texts and drawings with which sponsored people are shown, each text as a pair of
 * Arabic and English. The lists are plain data, while the functions choose by category number,
 * gender, age or country. A story is stored once for men and women, with both Arabic forms in
 * brackets, and told settles these for one person. Placeholders such as {name} pass through
 * untouched, so whoever uses a story has to fill them.
 */
import { portraitOf } from '../../src/domain/common/portrait.ts';
import { arabicCount } from '../../src/localization/arabicCount.ts';
import type { Both } from '../language.ts';
import { countryOf } from './countries.ts';
import type { Sponsored } from './items.ts';

/** What a sponsored person may need beside the monthly help. */
export const needs: { id: number; type: Both; name: Both; cost: number }[] = [
  { id: 3101, type: ['ملابس الشتاء', 'Winter clothes'], name: ['معطف وحذاء', 'A coat and shoes'], cost: 180 },
  { id: 3102, type: ['قرطاسية', 'School things'], name: ['حقيبة وكتب', 'A bag and books'], cost: 120 },
  { id: 3103, type: ['نظارة طبية', 'Glasses'], name: ['فحص نظر ونظارة', 'An eye test and glasses'], cost: 260 },
  { id: 3104, type: ['علاج الأسنان', 'Dentist'], name: ['حشو وتنظيف', 'A filling and a cleaning'], cost: 315.5 },
  {
    id: 3105,
    type: ['سرير', 'A bed'],
    name: ['سرير ومرتبة وغطاء للشتاء', 'A bed with a mattress and a winter blanket'],
    cost: 640,
  },
  {
    id: 3106,
    type: ['المواصلات', 'The way to school'],
    name: ['اشتراك الحافلة المدرسية لفصل دراسي', 'The school bus for one term'],
    cost: 99.9,
  },
  {
    id: 3107,
    type: ['دروس تقوية', 'Extra lessons'],
    name: ['الرياضيات واللغة الإنجليزية', 'Mathematics and English'],
    cost: 225,
  },
];

/** What the sponsorship still covers. */
export const timesLeft: Both[] = [
  ['سنتان', '2 years'],
  ['6 أشهر', '6 months'],
  ['3 سنوات', '3 years'],
  ['سنة', '1 year'],
];

export const jobs: Both[] = [
  ['مزارع', 'Farmer'],
  ['', ''],
  ['صياد', 'Fisherman'],
  ['نجار', 'Carpenter'],
];
export const mothersJobs: Both[] = [
  ['خياطة', 'Seamstress'],
  ['', ''],
  ['ممرضة', 'Nurse'],
];

/**
 * Keyed by three-letter country code. Countries where Arabic is the answer are left out, since
 * languageSpokenIn falls back to it; a new country with another language has to be added here, or
 * it silently gets Arabic.
 */
const languages: Record<string, Both> = {
  BGD: ['البنغالية', 'Bengali'],
  PAK: ['الأردية', 'Urdu'],
  IND: ['الهندية', 'Hindi'],
  LKA: ['التاميلية', 'Tamil'],
  NPL: ['النيبالية', 'Nepali'],
  IDN: ['الإندونيسية', 'Indonesian'],
  PHL: ['الفلبينية', 'Filipino'],
  TUR: ['التركية', 'Turkish'],
  SOM: ['الصومالية', 'Somali'],
  DJI: ['الصومالية', 'Somali'],
  KEN: ['السواحلية', 'Swahili'],
  ETH: ['الأمهرية', 'Amharic'],
  NER: ['الهوسا', 'Hausa'],
  NGA: ['الهوسا', 'Hausa'],
  MLI: ['البامبارا', 'Bambara'],
  SEN: ['الولوفية', 'Wolof'],
  BIH: ['البوسنية', 'Bosnian'],
  XKX: ['الألبانية', 'Albanian'],
  ALB: ['الألبانية', 'Albanian'],
  KGZ: ['القرغيزية', 'Kyrgyz'],
};
const ARABIC: Both = ['العربية', 'Arabic'];

/**
 * The id is first turned into a country code: BGD gives Bengali, and a code without an entry gives
 * Arabic.
 */
export const languageSpokenIn = (countryId: number): Both => languages[countryOf(countryId).iso3] ?? ARABIC;

/**
 * These category numbers are compared with Sponsored.categoryId, key ofWomen and stories, and are
 * handed to portraitOf, so a number has to mean the same in all of them.
 */
const CHILD = 1;
const FAMILY = 2;
const SPECIAL_CASE = 3;
const TEACHER = 5;
const STUDENT = 8;

/** The kinds that have a name of their own for a woman in Arabic. */
export const ofWomen: Partial<Record<number, string>> = {
  [CHILD]: 'يتيمة',
  [TEACHER]: 'معلمة',
  [STUDENT]: 'طالبة علم',
};

/** A family is known by who keeps it. */
export const nameOf = (categoryId: number, [ar, en]: Both): Both =>
  categoryId === FAMILY ? [`أسرة ${ar}`, `${en}’s family`] : [ar, en];

type Told = Record<'wish' | 'home' | 'days', Both>;

/**
 * Shared by the child, the special case and the teacher. It speaks of living with a family, so the
 * family itself and the student have a home text of their own.
 */
const RENTED: Both = [
  '[يعيش|تعيش] مع [أسرته|أسرتها] في بيت مستأجر من غرفتين.',
  'Lives with the family in two rented rooms.',
];

/**
 * Kept apart from stories because it has three uses: the orphan's story, the fallback in told for
 * a category without one, and the source of the student's days. It has to be declared before
 * stories, which reads it while being built.
 */
const child: Told = {
  wish: [
    '[ينتظر|تنتظر] {name} كفيلًا [يعينه|يعينها] على الغذاء والدراسة والدواء كل شهر.',
    '{name} waits for a sponsor who helps every month with food, schooling and medicine.',
  ],
  home: RENTED,
  days: [
    '[منتظم في دراسته، ويتابعه|منتظمة في دراستها، ويتابعها] مكتبنا الميداني كل ثلاثة أشهر.',
    'Goes to school, and our field office visits every three months.',
  ],
};

/** What is told of those who wait for a sponsor; in brackets the words for a man and those for a woman. */
const stories: Record<number, Told> = {
  [CHILD]: child,
  [FAMILY]: {
    wish: [
      'تنتظر {name} كفيلًا يعينها على الإيجار والغذاء والدراسة كل شهر.',
      '{name} waits for a sponsor who helps every month with rent, food and schooling.',
    ],
    home: ['تعيش الأسرة في بيت مستأجر من غرفتين.', 'The family lives in two rented rooms.'],
    days: [
      'أطفال الأسرة منتظمون في دراستهم، ويزورها مكتبنا الميداني كل ثلاثة أشهر.',
      'The children go to school, and our field office visits every three months.',
    ],
  },
  [SPECIAL_CASE]: {
    wish: [
      '[ينتظر|تنتظر] {name} كفيلًا [يعينه|يعينها] على العلاج والرعاية كل شهر.',
      '{name} waits for a sponsor who helps every month with treatment and care.',
    ],
    home: RENTED,
    days: [
      '[يتابع علاجه|تتابع علاجها] في المركز الصحي، [ويزوره|ويزورها] مكتبنا الميداني كل ثلاثة أشهر.',
      'Is treated at the health centre, and our field office visits every three months.',
    ],
  },
  [TEACHER]: {
    wish: [
      '[ينتظر|تنتظر] {name} كفيلًا يضمن [راتبه ليبقى مع تلاميذه|راتبها لتبقى مع تلاميذها].',
      '{name} waits for a sponsor who secures a salary, so that the school keeps its teacher.',
    ],
    home: RENTED,
    days: [
      '[يعلّم|تعلّم] أربعين طفلًا كل يوم، [ويزوره|ويزورها] مكتبنا الميداني كل ثلاثة أشهر.',
      'Teaches forty children every day, and our field office visits every three months.',
    ],
  },
  [STUDENT]: {
    wish: [
      '[ينتظر|تنتظر] {name} كفيلًا [يعينه|يعينها] على رسوم الدراسة والسكن والكتب.',
      '{name} waits for a sponsor who helps with fees, a room and books.',
    ],
    home: ['[يسكن|تسكن] في غرفة قريبة من الجامعة.', 'Lives in a room close to the university.'],
    days: child.days,
  },
};

export function told(categoryId: number, gender: Sponsored['gender']): Told {
  const { wish, home, days } = stories[categoryId] ?? child;
  // Group references for replace: the words before the bar for 'M', those after it for any other
  // value.
  const side = gender === 'M' ? '$1' : '$2';
  // With 'M', '[ينتظر|تنتظر] {name}' becomes 'ينتظر {name}'. Every pair in the Arabic text is
  // settled, but a pair needs words on both sides of the bar, or its brackets stay in the text.
  // The stored story is not changed.
  const agreed = ([ar, en]: Both): Both => [ar.replace(/\[([^|\]]+)\|([^\]]+)\]/g, side), en];
  return { wish: agreed(wish), home: agreed(home), days: agreed(days) };
}

/** Who somebody is, in a line: "Orphan, 9 years old". */
export function introduction({ categoryId, kind, age }: Sponsored): Both {
  // The size of a family is derived from the age, so the same person gets the same size each time:
  // age 9 gives 4 + 1 = 5. Whole ages give 4 to 7, which suits the Arabic plural below.
  const members = 4 + (age % 4);
  if (categoryId === FAMILY) return [`أسرة من ${members} أفراد`, `Family of ${members}`];
  return [`${kind[0]}، ${arabicCount(age, ['سنة', 'سنتان', 'سنوات', 'سنة'])}`, `${kind[1]}, ${age} years old`];
}

const GROWN_UP = 17;

/** The drawing that stands for a photograph: the one that the app shows before, or somebody of that age. */
export function drawingOf({ categoryId, gender, age }: Sponsored): string {
  // Special cases are not looked up under their own number. They borrow a child's portrait up to
  // the age of 16, and from 17 on the drawing of a father or mother.
  if (categoryId !== SPECIAL_CASE) return portraitOf(categoryId, gender, age).person;
  if (age < GROWN_UP) return portraitOf(CHILD, gender, age).person;
  return gender === 'M' ? 'father' : 'mother';
}

/** The school takes care of some of them together. */
export const portraitAddress = (person: Sponsored, picture: number) =>
  `@/pictures/portrait-${person.fullCoverage ? 'orphanage' : drawingOf(person)}-${picture}.png`;
