import type { Both } from '../language.ts';
import { type FieldName, fields, type Scene } from './causes.ts';
import { QATAR } from './countries.ts';

/** What a catalogue lists: the four numbers that its requests carry. */
export interface Kind {
  TypeId: number;
  SubTypeId: number;
  DonationTypeId: number;
  InternalCategory: number;
}

const kind = (TypeId: number, SubTypeId: number, InternalCategory = 0, DonationTypeId = 0): Kind => ({
  TypeId,
  SubTypeId,
  DonationTypeId,
  InternalCategory,
});

export const kinds = {
  shared: kind(1, 4, 1),
  private: kind(1, 4, 2),
  mirel: kind(1, 4, 3),
  cases: kind(1, 5),
  sponsorships: kind(3, 1),
  funds: kind(2, 2),
  seasonal: kind(4, 6),
};

export interface Tile {
  id: number;
  name: Both;
  scene: Scene;
  about?: Both;
  /** Screen that the tile opens; a plain category when left out. */
  tab?: number;
  kind?: Kind;
  paidThroughId?: number;
  /** Tabs of the catalogue, one for each field of giving. */
  byField?: boolean;
  /** The catalogue, and the one of private projects beside it. */
  pair?: [Tile, Tile];
  background?: string;
  color?: string;
  shape?: number;
  /** Picture with words, for a full-width banner. */
  banner?: string;
  countryId?: number;
  /** Fields that only the opened screen reads. */
  more?: Record<string, unknown>;
}

const project = (id: number, field: FieldName, scene: Scene): Tile => ({
  id,
  name: fields[field].name,
  scene,
  kind: { ...kinds.shared, DonationTypeId: fields[field].id },
  paidThroughId: 4,
});

const sharedProjects: Tile = {
  id: 505,
  name: ['المشاريع التشاركية', 'Contribution projects'],
  scene: 'well',
  kind: kinds.shared,
  paidThroughId: 4,
  byField: true,
};

const privateProjects: Tile = {
  id: 506,
  name: ['المشاريع الخاصة', 'Private projects'],
  scene: 'mosque',
  kind: kinds.private,
  paidThroughId: 4,
  byField: true,
  more: { IsHaveMirel: true, MinimumAmount: 3500 },
};

export const tiles = {
  projects: {
    id: 504,
    name: ['المشاريع', 'Projects'],
    scene: 'well',
    tab: 31,
    pair: [sharedProjects, privateProjects],
    background: '#DDEFF7',
    color: '#074C83',
  },
  sharedProjects,
  privateProjects,
  sponsorships: {
    id: 507,
    name: ['الكفالات', 'Sponsorships'],
    scene: 'family',
    kind: kinds.sponsorships,
    paidThroughId: 1,
    background: '#FCE4EE',
    color: '#B10C5F',
  },
  funds: {
    id: 508,
    name: ['التبرعات العامة', 'General donations'],
    scene: 'hands',
    kind: kinds.funds,
    paidThroughId: 3,
    background: '#DFF5F3',
    color: '#1F7F78',
  },
  cases: {
    id: 571,
    name: ['الحالات الإنسانية', 'Urgent cases'],
    scene: 'clinic',
    kind: kinds.cases,
    paidThroughId: 7,
    background: '#FFF1D2',
    color: '#8A5A00',
  },
  sadaqa: {
    id: 503,
    name: ['صدقة', 'Sadaqa'],
    scene: 'hands',
    tab: 10,
    about: ['بأي مبلغ، في أي وقت', 'Any amount, at any time'],
    more: { PopupType: -1 },
  },
  dailySadaqa: {
    id: 509,
    name: ['صدقة دورية', 'Regular sadaqa'],
    scene: 'palm',
    tab: 10,
    about: ['كل يوم أو كل جمعة أو كل شهر', 'Daily, every Friday or monthly'],
    more: { PopupType: 1 },
  },
  zakat: {
    id: 510,
    name: ['الزكاة', 'Zakat'],
    scene: 'basket',
    tab: 27,
    about: ['احسبها وأخرجها', 'Work it out and give it'],
  },
  gift: {
    id: 511,
    name: ['أهدِ تبرعًا', 'Give as a gift'],
    scene: 'winter',
    tab: 26,
    about: ['تبرع باسم من تحب وأرسل إليه رسالتك', 'Donate in the name of someone you love, with a message from you'],
  },
  mirel: {
    id: 512,
    name: ['حملات ميريل', 'Mirel campaigns'],
    scene: 'lantern',
    tab: 20,
    kind: kinds.mirel,
    paidThroughId: 4,
    about: ['صدقة جارية باسم من يسكن قلبك', 'Ongoing sadaqa for those who live in your heart'],
  },
  kesh: {
    id: 513,
    name: ['كيش: تبرعات عينية', 'Kesh: give goods'],
    scene: 'market',
    tab: 30,
    about: ['نصل إلى بيتك ونأخذ ما تجود به', 'We come to your door and collect what you can spare'],
  },
  collector: {
    id: 514,
    name: ['محصل منزلي', 'Home collector'],
    scene: 'truck',
    tab: 5,
    about: ['تبرع نقدًا وأنت في بيتك', 'Give cash without leaving home'],
  },
  iftar: { id: 515, name: ['إفطار صائم', 'Share iftar'], scene: 'iftar', tab: 3 },
  sacrifice: { id: 516, name: ['الأضاحي', 'Sacrifices'], scene: 'sheep', tab: 13 },
  tenDays: { id: 517, name: ['عشر ذي الحجة', 'The ten days'], scene: 'mosque', tab: 22 },
  lastTen: { id: 518, name: ['العشر الأواخر', 'The last ten nights'], scene: 'lantern', tab: 33 },
  taraweeh: { id: 519, name: ['التراويح', 'Taraweeh'], scene: 'quran', tab: 32 },
  convoys: { id: 520, name: ['قوافل الخير', 'Convoys'], scene: 'truck', tab: 35 },
  season: { id: 521, name: ['حملات الموسم', 'Season’s campaigns'], scene: 'basket', tab: 39 },
  calendar: { id: 522, name: ['تقويم العطاء', 'Giving calendar'], scene: 'palm', tab: 38 },
  forYou: { id: 523, name: ['مقترح لك', 'For you'], scene: 'hands', tab: 37, more: { IsNew: 600 } },
  map: { id: 524, name: ['خريطة الحالات', 'Map of cases'], scene: 'home', tab: 29, shape: 1 },
  bannerCampaign: { id: 525, name: ['حملة الشتاء', 'Winter campaign'], scene: 'tent', tab: 34, banner: 'winter' },
  water: project(531, 'water', 'tap'),
  education: project(532, 'education', 'school'),
  health: project(533, 'health', 'clinic'),
  mosques: project(534, 'mosques', 'mosque'),
  homes: project(535, 'homes', 'home'),
  livelihood: project(536, 'livelihood', 'sewing'),
  createMirel: {
    id: 541,
    name: ['حملة جديدة', 'A new campaign'],
    scene: 'lantern',
    kind: kinds.private,
    paidThroughId: 4,
    byField: true,
    more: { IsNew: 100 },
  },
} satisfies Record<string, Tile>;

export type TileName = keyof typeof tiles;

export interface Section {
  name: Both;
  /** How the app lays the section out. */
  theme: number;
  tiles: Tile[];
}

const country = (id: number): Tile => ({
  id: 5000 + id,
  name: ['بلد', 'Country'],
  scene: 'home',
  tab: 41,
  countryId: id,
});

const more = (tile: Tile, changes: Partial<Tile>): Tile => ({ ...tile, ...changes });

export const homeSections: Section[] = [
  { theme: 4, name: ['', ''], tiles: [more(tiles.water, { banner: 'water' })] },
  { theme: 1, name: ['تبرع الآن', 'Give now'], tiles: [tiles.projects, tiles.sponsorships, tiles.funds, tiles.cases] },
  {
    theme: 5,
    name: ['عطاء من القلب', 'Giving from the heart'],
    tiles: [tiles.gift, tiles.mirel, tiles.dailySadaqa, tiles.kesh],
  },
  { theme: 13, name: ['حالات عاجلة', 'Urgent cases'], tiles: [] },
  {
    theme: 2,
    name: ['تبرع سريع', 'Quick giving'],
    tiles: [tiles.sadaqa, tiles.zakat, tiles.iftar, more(tiles.funds, { shape: 3 })],
  },
  { theme: 14, name: ['تبرع حسب البلد', 'Give by country'], tiles: [115, 111, 121, 112, 122, 101, QATAR].map(country) },
  {
    theme: 6,
    name: ['مواسم الخير', 'Seasons of giving'],
    tiles: [tiles.season, tiles.convoys, tiles.sacrifice, tiles.taraweeh, tiles.tenDays, tiles.calendar],
  },
  {
    theme: 7,
    name: ['مجالات المشاريع', 'Fields of our work'],
    tiles: [tiles.water, tiles.education, tiles.health, tiles.mosques, tiles.homes, tiles.livelihood],
  },
  { theme: 4, name: ['', ''], tiles: [more(tiles.sponsorships, { banner: 'orphans' }), tiles.bannerCampaign] },
  {
    theme: 3,
    name: ['قريبًا منك', 'Close to you'],
    tiles: [
      more(tiles.collector, { shape: 0 }),
      more(tiles.kesh, { shape: 0 }),
      more(tiles.cases, { shape: 2, name: ['كل الحالات في قطر', 'All cases in Qatar'] }),
      tiles.map,
    ],
  },
  { theme: 11, name: ['ميريل', 'Mirel'], tiles: [tiles.createMirel] },
  {
    theme: 8,
    name: ['كل الأقسام', 'All sections'],
    tiles: [
      { id: 601, name: ['المشاريع', 'Projects'], scene: 'well' },
      { id: 602, name: ['الكفالات والحالات', 'People'], scene: 'family' },
      { id: 603, name: ['المواسم', 'Seasons'], scene: 'lantern' },
      { id: 604, name: ['خدماتنا', 'Services'], scene: 'hands' },
      more(tiles.forYou, { id: 605 }),
    ],
  },
];

/** The pages behind the tabs of All sections and behind plain categories. */
export const subSections: Record<number, Section[]> = {
  601: [
    {
      theme: 1,
      name: ['المشاريع', 'Projects'],
      tiles: [tiles.projects, tiles.sharedProjects, tiles.privateProjects, tiles.mirel],
    },
    {
      theme: 6,
      name: ['المجالات', 'Fields'],
      tiles: [tiles.water, tiles.education, tiles.health, tiles.mosques, tiles.homes, tiles.livelihood],
    },
  ],
  602: [
    {
      theme: 5,
      name: ['اكفل وساند', 'Sponsor and support'],
      tiles: [
        more(tiles.sponsorships, {
          about: ['كن سندًا ليتيم أو أسرة أو طالب', 'Stand by an orphan, a family or a student'],
        }),
        more(tiles.cases, { about: ['أسر ومرضى في قطر ينتظرون', 'Families and patients in Qatar who are waiting'] }),
      ],
    },
    { theme: 13, name: ['حالات عاجلة', 'Urgent cases'], tiles: [] },
  ],
  603: [
    {
      theme: 6,
      name: ['مواسم الخير', 'Seasons of giving'],
      tiles: [
        tiles.season,
        tiles.iftar,
        tiles.sacrifice,
        tiles.tenDays,
        tiles.lastTen,
        tiles.taraweeh,
        tiles.convoys,
        tiles.calendar,
      ],
    },
  ],
  604: [
    { theme: 2, name: ['تبرع سريع', 'Quick giving'], tiles: [tiles.sadaqa, tiles.dailySadaqa, tiles.zakat] },
    { theme: 3, name: ['خدماتنا', 'Services'], tiles: [tiles.gift, tiles.kesh, tiles.collector] },
  ],
};
