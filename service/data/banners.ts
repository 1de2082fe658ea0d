/*
 * Holds the words, colours and scenes from which banner pictures are made, keyed by short names.
 * The banner texts in campaigns.ts are such keys, so renaming one here means changing it there
 * too. Both sides are plain strings, and the compiler does not notice a key that has no entry.
 */
import type { Both } from '../language.ts';
import type { Scene } from './causes.ts';

/**
 * The two texts hold Arabic first and English second, and one entry serves both languages.
 */
export interface Banner {
  scene: Scene;
  /**
   * Need not be unique: water and winter both have 6, with different scenes.
   */
  seed: number;
  /**
   * Written as a hash sign and six hexadecimal digits throughout the table.
   */
  color: string;
  /** Where it is; anywhere when left out. */
  countryId?: number;
  /**
   * Left out means by day; ramadan, winter and lastTen set it.
   */
  isAtNight?: boolean;
  /** A new line begins where the text has one. */
  title: Both;
  /**
   * A short call to act. Unlike some titles, none of these texts contains a line break.
   */
  action: Both;
}

/** Pictures with words: one for each language. */
export const banners: Record<string, Banner> = {
  water: {
    scene: 'well',
    seed: 6,
    countryId: 122,
    color: '#074C83',
    title: ['قطرة حياة', 'A drop of life'],
    action: ['ساهم الآن', 'Give now'],
  },
  village: {
    scene: 'tap',
    seed: 10,
    countryId: 102,
    color: '#074C83',
    title: ['قطرة ماء\nتحيي قرية', 'One drop\nrevives a village'],
    action: ['ساهم الآن', 'Give now'],
  },
  orphans: {
    scene: 'family',
    seed: 7,
    countryId: 115,
    color: '#B10C5F',
    title: ['كن لهم\nسندًا وأملًا', 'Be their\nhope'],
    action: ['اكفل يتيمًا', 'Sponsor'],
  },
  ramadan: {
    scene: 'lantern',
    seed: 4,
    countryId: 115,
    isAtNight: true,
    color: '#20365C',
    title: ['رمضان\nيجمعنا على الخير', 'Ramadan\nbrings us together'],
    action: ['أفطر صائمًا', 'Share iftar'],
  },
  school: {
    scene: 'school',
    seed: 8,
    countryId: 101,
    color: '#0B6E8F',
    title: ['مقعد لكل طفل', 'A desk\nfor every child'],
    action: ['ابنِ فصلًا', 'Build a class'],
  },
  winter: {
    scene: 'camp',
    seed: 6,
    countryId: 112,
    isAtNight: true,
    color: '#20365C',
    title: ['دفؤهم\nأمانة', 'Keep them\nwarm'],
    action: ['تبرع', 'Donate'],
  },
  convoy: {
    scene: 'truck',
    seed: 9,
    countryId: 115,
    color: '#074C83',
    title: ['قافلة الخير\nفي الطريق', 'The convoy\nis on its way'],
    action: ['شارك', 'Join in'],
  },
  zakat: {
    scene: 'hands',
    seed: 10,
    color: '#1A716B',
    title: ['زكاتك\nطهر ونماء', 'Your zakat\nlifts a family'],
    action: ['أخرج زكاتك', 'Pay zakat'],
  },
  quran: {
    scene: 'quran',
    seed: 12,
    countryId: 126,
    color: '#074C83',
    title: ['آية تبقى\nبعدك', 'A verse\nthat stays'],
    action: ['أهدِ مصحفًا', 'Give a copy'],
  },
  eid: {
    scene: 'sheep',
    seed: 13,
    countryId: 123,
    color: '#B8374F',
    title: ['أضحيتك\nفرحة عيد', 'Your sacrifice\nis their Eid'],
    action: ['أضحيتك', 'Give now'],
  },
  tenDays: {
    scene: 'sheep',
    seed: 15,
    countryId: 121,
    color: '#074C83',
    title: ['عشر ذي الحجة', 'The ten days'],
    action: ['افتح الصندوق', 'Open a box'],
  },
  lastTen: {
    scene: 'lantern',
    seed: 17,
    countryId: 111,
    isAtNight: true,
    color: '#91084E',
    title: ['العشر الأواخر', 'The last ten'],
    action: ['افتح الصندوق', 'Open a box'],
  },
};
