import type { Both } from '../language.ts';
import type { Scene } from './causes.ts';

export interface Banner {
  scene: Scene;
  seed: number;
  color: string;
  /** When its evening pictures are seen: before night, unless it says otherwise. */
  hour?: 'dusk' | 'night';
  /** A new line begins where the text has one. */
  title: Both;
  action: Both;
}

/** Pictures with words: one for each language. */
export const banners: Record<string, Banner> = {
  water: {
    scene: 'well',
    seed: 2,
    color: '#074C83',
    title: ['قطرة ماء\nتحيي قرية', 'One drop\nrevives a village'],
    action: ['ساهم الآن', 'Give now'],
  },
  orphans: {
    scene: 'family',
    seed: 5,
    color: '#B10C5F',
    title: ['كن لهم\nسندًا وأملًا', 'Be their\nhope'],
    action: ['اكفل يتيمًا', 'Sponsor'],
  },
  ramadan: {
    scene: 'lantern',
    seed: 4,
    color: '#20365C',
    title: ['رمضان\nيجمعنا على الخير', 'Ramadan\nbrings us together'],
    action: ['أفطر صائمًا', 'Share iftar'],
  },
  school: {
    scene: 'school',
    seed: 3,
    color: '#0B6E8F',
    title: ['مقعد لكل طفل', 'A desk\nfor every child'],
    action: ['ابنِ فصلًا', 'Build a class'],
  },
  winter: {
    scene: 'tent',
    seed: 6,
    color: '#20365C',
    title: ['دفئهم\nأمانة', 'Keep them\nwarm'],
    action: ['تبرع', 'Donate'],
  },
  convoy: {
    scene: 'truck',
    seed: 8,
    color: '#074C83',
    title: ['قافلة الخير\nفي الطريق', 'The convoy\nis on its way'],
    action: ['شارك', 'Join in'],
  },
  zakat: {
    scene: 'hands',
    seed: 7,
    color: '#1A716B',
    title: ['زكاتك\nطهر ونماء', 'Your zakat\nlifts a family'],
    action: ['أخرج زكاتك', 'Pay zakat'],
  },
  quran: {
    scene: 'quran',
    seed: 9,
    color: '#074C83',
    title: ['آية تبقى\nبعدك', 'A verse\nthat stays'],
    action: ['أهدِ مصحفًا', 'Give a copy'],
  },
  eid: {
    scene: 'sheep',
    seed: 10,
    color: '#B8374F',
    title: ['أضحيتك\nفرحة عيد', 'Your sacrifice\nis their Eid'],
    action: ['أضحيتك', 'Give now'],
  },
  tenDays: {
    scene: 'sheep',
    seed: 11,
    color: '#074C83',
    title: ['عشر ذي الحجة', 'The ten days'],
    action: ['افتح الصندوق', 'Open a box'],
  },
  lastTen: {
    scene: 'lantern',
    seed: 12,
    color: '#91084E',
    title: ['العشر الأواخر', 'The last ten'],
    action: ['افتح الصندوق', 'Open a box'],
  },
};
