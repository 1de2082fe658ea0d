import type { Both } from '../language.ts';
import type { Scene } from './causes.ts';

export interface GiftAccount {
  id: number;
  name: Both;
  scene: Scene;
  color: string;
}

/** The accounts that gifts are made of all belong here. */
export const GENERAL: Both = ['التبرعات العامة', 'General donations'];

export const giftAccounts: GiftAccount[] = [
  { id: 1202, name: ['صدقة جارية', 'Ongoing sadaqa'], scene: 'palm', color: '#00524E' },
  { id: 1211, name: ['سقيا ماء', 'Water'], scene: 'well', color: '#074C83' },
  { id: 1206, name: ['مصاحف', 'Copies of the Quran'], scene: 'quran', color: '#B10C5F' },
  { id: 1204, name: ['أسر الأيتام', 'Orphaned families'], scene: 'family', color: '#6B252F' },
  { id: 1207, name: ['إطعام أسرة', 'Food for a family'], scene: 'basket', color: '#6B4D00' },
  { id: 1209, name: ['حقيبة مدرسية', 'A school bag'], scene: 'reading', color: '#520028' },
  { id: 1205, name: ['علاج المرضى', 'Care for the sick'], scene: 'clinic', color: '#004654' },
  { id: 1201, name: ['صدقة عامة', 'General sadaqa'], scene: 'hands', color: '#91084E' },
];

export interface Person {
  name: Both;
  code: string;
  number: string;
}

const people = {
  khalid: { name: ['خالد المري', 'Khalid Al-Marri'], code: '974', number: '33222333' },
  noura: { name: ['نورة المري', 'Noura Al-Marri'], code: '974', number: '55123456' },
  mother: { name: ['أمي الغالية', 'My dear mother'], code: '974', number: '66781200' },
  sara: { name: ['سارة القحطاني', 'Sara Al-Qahtani'], code: '966', number: '501234567' },
  yousef: { name: ['يوسف الكواري', 'Yousef Al-Kuwari'], code: '974', number: '70114590' },
  hind: { name: ['هند السليطي', 'Hind Al-Sulaiti'], code: '974', number: '33776614' },
  maryam: { name: ['مريم', 'Maryam'], code: '44', number: '2079460958' },
} satisfies Record<string, Person>;

interface EarlierGift {
  /** Who got it from the first donor, or who sent it there. */
  person: Person;
  isSent?: boolean;
  accountId: number;
  amount: number;
  hideAmount?: boolean;
  message: Both;
  daysAgo: number;
}

/** Gifts that the first donor has sent and received before the service began, newest first. */
export const earlierGifts: EarlierGift[] = [
  {
    person: people.noura,
    accountId: 1202,
    amount: 100,
    hideAmount: true,
    message: ['إلى أغلى صديقة في يوم ميلادها.', 'To my dearest friend, on her birthday.'],
    daysAgo: 5,
  },
  {
    person: people.mother,
    isSent: true,
    accountId: 1211,
    amount: 500,
    message: [
      'بئر باسمك يا أمي، يشرب منه كل عطشان ويدعو لك.',
      'A well in your name, mother: whoever drinks from it prays for you.',
    ],
    daysAgo: 9,
  },
  {
    person: people.khalid,
    isSent: true,
    accountId: 1206,
    amount: 200,
    message: ['جزاك الله خيرًا على وقوفك معنا.', 'Thank you for standing by us.'],
    daysAgo: 14,
  },
  {
    person: people.yousef,
    accountId: 1207,
    amount: 150,
    message: [
      'مبارك التخرج! أهديناك إطعام أسرة شهرًا كاملًا.',
      'You have graduated! A family eats for a month in your honour.',
    ],
    daysAgo: 33,
  },
  {
    person: people.sara,
    isSent: true,
    accountId: 1202,
    amount: 120,
    hideAmount: true,
    message: ['اشتقنا إليك، وهذه هدية يبقى أثرها.', 'We miss you. Here is a gift that lasts.'],
    daysAgo: 41,
  },
  {
    person: people.hind,
    accountId: 1209,
    amount: 75,
    message: ['شكرًا لكِ يا أستاذة أمل على كل ما علمتِنا.', 'Thank you, Ms Amal, for all that you have taught us.'],
    daysAgo: 67,
  },
  {
    person: people.khalid,
    accountId: 1201,
    amount: 50,
    message: ['رمضان كريم لك ولأهل بيتك.', 'A blessed Ramadan to you and your family.'],
    daysAgo: 102,
  },
  {
    person: people.maryam,
    isSent: true,
    accountId: 1204,
    amount: 1250,
    message: ['', ''],
    daysAgo: 160,
  },
];
