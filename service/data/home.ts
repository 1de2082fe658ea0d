import type { Both } from '../language.ts';
import { countries, QATAR } from './countries.ts';
import { PAGE, type Tile, tiles } from './tiles.ts';

export interface Section {
  name: Both;
  /** How the app lays the section out. */
  theme: number;
  tiles: Tile[];
}

const UNTITLED: Both = ['', ''];

const country = (id: number): Tile => ({
  id: 5000 + id,
  name: countries.find(entry => entry.id === id)?.name ?? UNTITLED,
  scene: 'home',
  page: PAGE.country,
  countryId: id,
});

const fieldsOfWork = [tiles.water, tiles.education, tiles.health, tiles.mosques, tiles.homes, tiles.livelihood];

export const homeSections: Section[] = [
  { theme: 4, name: UNTITLED, tiles: [{ ...tiles.water, banner: 'village' }] },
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
    tiles: [tiles.sadaqa, tiles.zakat, tiles.iftar, { ...tiles.funds, shape: 3 }],
  },
  { theme: 14, name: ['تبرع حسب البلد', 'Give by country'], tiles: [115, 111, 121, 112, 122, 101, QATAR].map(country) },
  {
    theme: 6,
    name: ['مواسم الخير', 'Seasons of giving'],
    tiles: [tiles.season, tiles.convoys, tiles.products, tiles.taraweeh, tiles.tenDays, tiles.calendar],
  },
  { theme: 7, name: ['مجالات المشاريع', 'Fields of our work'], tiles: fieldsOfWork },
  { theme: 4, name: UNTITLED, tiles: [{ ...tiles.sponsorships, banner: 'orphans' }, tiles.bannerCampaign] },
  {
    theme: 3,
    name: ['قريبًا منك', 'Close to you'],
    tiles: [
      tiles.collector,
      tiles.kesh,
      { ...tiles.cases, shape: 2, name: ['كل الحالات في قطر', 'All cases in Qatar'] },
      tiles.map,
    ],
  },
  { theme: 11, name: ['ميريل', 'Mirel'], tiles: [tiles.newMirel] },
  {
    theme: 8,
    name: ['كل الأقسام', 'All sections'],
    tiles: [
      { id: 601, name: ['المشاريع', 'Projects'], scene: 'well', tab: 'building' },
      { id: 602, name: ['الكفالات والحالات', 'People'], scene: 'family', tab: 'people' },
      { id: 603, name: ['المواسم', 'Seasons'], scene: 'lantern', tab: 'calendar' },
      { id: 604, name: ['خدماتنا', 'Services'], scene: 'hands', tab: 'truck' },
      { ...tiles.forYou, id: 605, tab: 'star' },
    ],
  },
];

const OPEN = 50;
const LATER = 52;
const OVER = 53;
/** In the last hours of its day. */
const STILL_OPEN = 51;

const linkTo = ({ id }: Tile) => ({ NavigateURL: `halvera://pageByTabIndex/${id}` });

const states = [OVER, OVER, STILL_OPEN, OPEN, LATER, LATER, LATER, LATER, LATER, LATER];
const looks: Record<number, string> = { [OPEN]: 'open', [STILL_OPEN]: 'open', [LATER]: 'later', [OVER]: 'over' };

/** A deed for each of ten days: the first are over, two are open, the others still to come. */
const boxes = (first: number, day: number, month: Both): Tile[] =>
  [
    tiles.water,
    tiles.sadaqa,
    tiles.sponsorships,
    tiles.iftar,
    tiles.funds,
    tiles.education,
    tiles.cases,
    tiles.mosques,
    tiles.zakat,
    tiles.gift,
  ].map((tile, at) => ({
    id: first + at,
    name: [`${day + at} ${month[0]}`, `${day + at} ${month[1]}`],
    scene: tile.scene,
    popup: states[at],
    more: {
      ...linkTo(tile),
      ImagePath: `@/pictures/box-${looks[states[at] ?? LATER]}-${day + at}-${tile.scene}.png`,
    },
  }));

/** From the first evening to tonight's, which a lantern marks. */
const episodes: Tile[] = (
  [
    [
      tiles.water,
      'well',
      ['الحلقة الأولى: الماء', 'Episode 1: Water'],
      ['قرية تحتفل بأول بئر', 'A village greets its first well'],
    ],
    [
      tiles.education,
      'reading',
      ['الحلقة الثانية: اقرأ', 'Episode 2: Read'],
      ['أطفال عادوا إلى مقاعدهم', 'Children back at their desks'],
    ],
    [
      tiles.sponsorships,
      'family',
      ['الحلقة الثالثة: كافل اليتيم', 'Episode 3: The sponsor'],
      ['رسالة من مريم إلى كافلها', 'A letter from Maryam'],
    ],
    [
      tiles.health,
      'clinic',
      ['الحلقة الرابعة: نبض', 'Episode 4: A heartbeat'],
      ['طبيبة في طريق جبلي', 'A doctor on a mountain road'],
    ],
    [
      tiles.convoys,
      'truck',
      ['الحلقة الخامسة: الطريق', 'Episode 5: The road'],
      ['ليلة مع سائقي القافلة', 'A night with the drivers of a convoy'],
    ],
    [
      tiles.iftar,
      'iftar',
      ['الحلقة السادسة: مائدة', 'Episode 6: One table'],
      ['ألف صائم في ساحة واحدة', 'A thousand guests in one square'],
    ],
  ] as const
).map(([tile, scene, name, about], at, { length }) => ({
  id: 5191 + at,
  scene,
  name,
  about,
  more: { ...linkTo(tile), Icon: at === length - 1 ? '@/pictures/icon-lantern.svg' : '' },
}));

const one = (entries: Tile[]): Section[] => [{ theme: 6, name: UNTITLED, tiles: entries }];

/** The pages behind the tabs of All sections, behind plain categories, and the entries of campaign pages. */
export const subSections: Record<number, Section[]> = {
  601: [
    {
      theme: 1,
      name: ['المشاريع', 'Projects'],
      tiles: [tiles.projects, tiles.sharedProjects, tiles.privateProjects, tiles.mirel],
    },
    { theme: 6, name: ['المجالات', 'Fields'], tiles: fieldsOfWork },
  ],
  602: [
    { theme: 5, name: ['اكفل وساند', 'Sponsor and support'], tiles: [tiles.sponsorships, tiles.cases] },
    { theme: 13, name: ['حالات عاجلة', 'Urgent cases'], tiles: [] },
  ],
  603: [
    {
      theme: 6,
      name: ['مواسم الخير', 'Seasons of giving'],
      tiles: [
        tiles.products,
        tiles.iftar,
        tiles.sacrifice,
        tiles.tenDays,
        tiles.lastTen,
        tiles.taraweeh,
        tiles.convoys,
        tiles.season,
        tiles.calendar,
      ],
    },
  ],
  604: [
    {
      theme: 2,
      name: ['صدقات', 'Sadaqa'],
      tiles: [
        tiles.sadaqa,
        tiles.waterSadaqa,
        tiles.dailySadaqa,
        tiles.fridaySadaqa,
        tiles.fastingSadaqa,
        tiles.monthlySadaqa,
        tiles.zakat,
        tiles.fund,
      ],
    },
    { theme: 3, name: ['خدماتنا', 'Services'], tiles: [tiles.gift, tiles.kesh, tiles.collector] },
  ],
  [tiles.tenDays.id]: one(boxes(5171, 1, ['ذي الحجة', 'Dhul Hijjah'])),
  [tiles.lastTen.id]: one(boxes(5181, 21, ['رمضان', 'Ramadan'])),
  [tiles.taraweeh.id]: one(episodes),
  [tiles.newMirel.id]: one([tiles.startMirel, tiles.sponsorMirel]),
};

const named: Tile[] = Object.values(tiles);

/** Every tile that a link can name. */
export const tileById = (id: number): Tile | undefined =>
  [...named, ...[...homeSections, ...Object.values(subSections).flat()].flatMap(section => section.tiles)].find(
    tile => tile.id === id,
  );
