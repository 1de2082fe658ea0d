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

export const languageSpokenIn = (countryId: number): Both => languages[countryOf(countryId).iso3] ?? ARABIC;

const CHILD = 1;
const FAMILY = 2;
const TEACHER = 5;
const STUDENT = 8;

const ofWomen: Partial<Record<number, string>> = { [CHILD]: 'يتيمة', [TEACHER]: 'معلمة', [STUDENT]: 'طالبة علم' };

/** Who somebody is, in a line: "Orphan, 9 years old". */
export function introduction({ categoryId, kind, gender, age }: Sponsored): Both {
  const members = 4 + (age % 4);
  if (categoryId === FAMILY) return [`أسرة من ${members} أفراد`, `Family of ${members}`];
  const arabic = (gender === 'F' && ofWomen[categoryId]) || kind[0];
  return [`${arabic}، ${age} ${age <= 10 ? 'سنوات' : 'سنة'}`, `${kind[1]}, ${age} years old`];
}

const GROWN_UP = 16;

/** The drawing that stands for a photograph. */
export function drawingOf({ categoryId, gender, age }: Sponsored): string {
  const isMan = gender === 'M';
  if (categoryId === FAMILY) return 'family';
  if (categoryId === CHILD || age < GROWN_UP) return isMan ? 'boy' : 'girl';
  if (!isMan) return 'mother';
  return categoryId === TEACHER ? 'teacher' : categoryId === STUDENT ? 'student' : 'father';
}
