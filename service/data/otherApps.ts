import { type Both, type Language, say } from '../language.ts';
import type { Scene } from './causes.ts';

const apps: { name: Both; short: Both; about: Both; scene: Scene; link: string; ios: string; android: string }[] = [
  {
    name: ['نوفيلو: حاسبة الزكاة', 'Nuvelo: zakat calculator'],
    short: ['نوفيلو', 'Nuvelo'],
    about: ['احسب زكاة المال والذهب والأسهم في دقيقة.', 'Work out the zakat on money, gold and shares in a minute.'],
    scene: 'zakat',
    link: 'nuvelo://calculator1',
    ios: '1500000001',
    android: 'org.halvera.nuvelo',
  },
  {
    name: ['هالفيرا للأطفال', 'Halvera for children'],
    short: ['هالفيرا الصغار', 'Halvera Kids'],
    about: [
      'حصالة وقصص يتعلم بها الأطفال متعة العطاء.',
      'A money box and stories that teach children the joy of giving.',
    ],
    scene: 'reading',
    link: '',
    ios: '1500000002',
    android: 'org.halvera.kids',
  },
  {
    name: ['هالفيرا: متطوعون', 'Halvera volunteers'],
    short: ['متطوعون', 'Volunteers'],
    about: [
      'ابحث عن ساعة عطاء قريبة منك: تعبئة سلال، زيارة مسن، تعليم طفل.',
      'Find an hour to give near you: pack baskets, visit the elderly, teach a child.',
    ],
    scene: 'family',
    link: 'halvera-volunteers://home',
    ios: '1500000003',
    android: 'org.halvera.volunteers',
  },
];

export const otherApps = (language: Language) =>
  apps.map(({ name, short, about, scene, link, ios, android }) => ({
    AppName: say(name, language),
    AppShortName: say(short, language),
    Description: say(about, language),
    ImageURL: `@/pictures/tile-${scene}-3.png`,
    DeeplinkIOS: link,
    DeeplinkAndroid: link,
    IOSID: ios,
    AndroidID: android,
    AppStoreURL: `@/${language}/apps`,
  }));
