/*
 * Describes the tiles of the app: what each is called, how it is drawn, and which page or
 * catalogue it leads to. A tile leads to a special page through a number from PAGE, or to a
 * catalogue through the numbers of a Kind, and some carry both. Small builders make the tiles that
 * differ in a few values only, and the rest are written out in full. All of them end up in one
 * object, where other code can pick them by key.
 */
import type { IconName } from '../../src/assets/icons.ts';
import type { Both } from '../language.ts';
import { type FieldName, fields, type Scene } from './causes.ts';
import { PAID_THROUGH } from './items.ts';

/** What a catalogue lists: the four numbers that its requests carry. */
export interface Kind {
  /**
   * Does not tell catalogues apart by itself: projects and urgent cases both have 1 here and
   * differ in SubTypeId, 4 against 5.
   */
  TypeId: number;
  SubTypeId: number;
  /**
   * Narrows a catalogue to one field of giving. It is 0 in all the kinds below, and project sets
   * it to the id of a field.
   */
  DonationTypeId: number;
  /**
   * Tells shared, private and Mirel projects apart, whose other three numbers are the same.
   */
  InternalCategory: number;
}

/**
 * Leaves DonationTypeId at 0, so a narrower kind has to be made by copying one and setting it.
 * kind(1, 5) gives 1, 5, 0 and 0 in the order of the interface.
 */
const kind = (TypeId: number, SubTypeId: number, InternalCategory = 0): Kind => ({
  TypeId,
  SubTypeId,
  DonationTypeId: 0,
  InternalCategory,
});

/**
 * Several tiles point to the same object here; private, for one, serves privateProjects,
 * startMirel and sponsorMirel. Copy an entry before changing a number in it, as project does, or
 * the change reaches every tile that shares it.
 */
export const kinds = {
  shared: kind(1, 4, 1),
  private: kind(1, 4, 2),
  mirel: kind(1, 4, 3),
  cases: kind(1, 5),
  sponsorships: kind(3, 1),
  funds: kind(5, 2),
  seasonal: kind(4, 6),
};

/** Pages that a tile opens, by the number that the app knows them by. */
export const PAGE = {
  sacrifice: 3,
  collector: 5,
  sadaqa: 10,
  iftar: 13,
  mirel: 20,
  adhaBoxes: 22,
  gift: 26,
  zakat: 27,
  casesMap: 29,
  kesh: 30,
  projects: 31,
  taraweeh: 32,
  ramadanBoxes: 33,
  bannerCampaign: 34,
  convoys: 35,
  fund: 36,
  forYou: 37,
  calendar: 38,
  season: 39,
  details: 40,
  country: 41,
  products: 42,
};

/** Campaigns and packages that tiles lead to. */
export const CAMPAIGN = { water: 701, winter: 702, products: 801, convoys: 811 };
/**
 * The field that carries this number depends on the page. Iftar, sacrifice and season pass it as
 * IsNew, but convoys passes it as ItemId, because its IsNew already holds the number of the
 * campaign.
 */
const ADD_ONS = 294;

/**
 * Only id, name and scene are required, and newMirel has nothing else. The optional fields depend
 * on the page that opens, so the type does not check that a page gets all it needs.
 */
export interface Tile {
  id: number;
  name: Both;
  scene: Scene;
  /** Drawn in one colour, over a tab. */
  tab?: IconName;
  about?: Both;
  /** A plain category when left out. */
  page?: number;
  /**
   * Left out by tiles that open a page without a catalogue behind it, such as gift and kesh.
   */
  kind?: Kind;
  /**
   * One of the numbers in PAID_THROUGH. The same numbers choose the list in questions, so a tile
   * and its questions have to agree on them.
   */
  paidThroughId?: number;
  /** Tabs of the catalogue, one for each field of giving. */
  byField?: boolean;
  /** The catalogue, and the one of private projects beside it. */
  pair?: [Tile, Tile];
  /**
   * Set together with color on the tiles here, a pale shade with a dark one of the same hue, such
   * as #DFF5F3 with #1A716B.
   */
  background?: string;
  color?: string;
  shape?: number;
  /** Picture with words, for a full-width banner. */
  banner?: string;
  countryId?: number;
  /** A second text, which each page uses in its own way. */
  heading?: Both;
  /** How often a sadaqa is given, the state of a day's box, or minutes between refreshes. */
  popup?: number;
  /** Fields that only the opened page reads. */
  more?: Record<string, unknown>;
}

/**
 * Makes the tile of one field within the shared projects, with its name and id taken from fields.
 * For 'water' the kind is 1, 4, the id of the water field, and 1. The spread makes a copy, so
 * kinds.shared keeps its 0 for the catalogue of all fields.
 */
const project = (id: number, field: FieldName, scene: Scene): Tile => ({
  id,
  name: fields[field].name,
  scene,
  kind: { ...kinds.shared, DonationTypeId: fields[field].id },
  paidThroughId: PAID_THROUGH.project,
});

/**
 * Makes a tile for the sadaqa page, where popup says how often it is given: 3 for the daily one, 5
 * for the monthly. Amount starts at 0, and since more is spread after it, a caller can replace it:
 * waterSadaqa passes 15 and gets 15. There is no parameter for a heading, so waterSadaqa adds one
 * around the result.
 */
const sadaqa = (id: number, popup: number, scene: Scene, name: Both, about: Both, more = {}): Tile => ({
  id,
  name,
  about,
  scene,
  popup,
  page: PAGE.sadaqa,
  paidThroughId: PAID_THROUGH.fund,
  more: { Amount: 0, ...more },
});

/** A sign with the campaign's name: such a page takes the Arabic one from one field, and the English from another. */
const emblem = (banner: string) => ({
  Icon: `@/pictures/emblem-${banner}-ar.png`,
  BackgroundImage: `@/pictures/emblem-${banner}-en.png`,
});

/**
 * Heading of the same three tiles that pass ADD_ONS as IsNew: iftar, sacrifice and season.
 */
const ADD_MORE: Both = ['أضف إلى تبرعك', 'Add to your donation'];

/**
 * Declared before tiles because it is used there twice: under its own key and as the first of the
 * pair in projects. Both are the same object, so a change shows in both places.
 */
const sharedProjects: Tile = {
  id: 505,
  name: ['المشاريع التشاركية', 'Contribution projects'],
  scene: 'savings',
  kind: kinds.shared,
  paidThroughId: PAID_THROUGH.project,
  byField: true,
  background: '#DFF5F3',
  color: '#1A716B',
};

/**
 * The second of the pair in projects, and an entry of its own as well. startMirel and sponsorMirel
 * list the same kind under other ids, but they do not take over the fields in more, such as the
 * minimum of 3500.
 */
const privateProjects: Tile = {
  id: 506,
  name: ['المشاريع الخاصة', 'Private projects'],
  scene: 'mosque',
  kind: kinds.private,
  paidThroughId: PAID_THROUGH.project,
  byField: true,
  background: '#FCE4EE',
  color: '#B10C5F',
  more: { IsHaveMirel: true, MinimumAmount: 3500 },
};

/**
 * Each id is used once, so a new tile needs a free one. The check with satisfies holds every entry
 * to Tile but keeps the keys known to the compiler: a misspelt tiles.watr is an error, which it
 * would not be if the object were declared as a Record.
 */
export const tiles = {
  projects: {
    id: 537,
    name: ['المشاريع', 'Projects'],
    scene: 'well',
    page: PAGE.projects,
    pair: [sharedProjects, privateProjects],
    background: '#DDEFF7',
    color: '#074C83',
  },
  sharedProjects,
  privateProjects,
  sponsorships: {
    id: 512,
    name: ['الكفالات', 'Sponsorships'],
    about: ['كن سندًا ليتيم أو أسرة أو طالب', 'Stand by an orphan, a family or a student'],
    scene: 'family',
    kind: kinds.sponsorships,
    paidThroughId: PAID_THROUGH.sponsorship,
    background: '#FCE4EE',
    color: '#B10C5F',
  },
  funds: {
    id: 509,
    name: ['الصدقات والكفارات', 'General donations'],
    scene: 'hands',
    kind: kinds.funds,
    paidThroughId: PAID_THROUGH.fund,
    background: '#DFF5F3',
    color: '#1A716B',
  },
  cases: {
    id: 571,
    name: ['الحالات الإنسانية', 'Urgent cases'],
    about: ['أسر ومرضى في قطر ينتظرون', 'Families and patients in Qatar who are waiting'],
    scene: 'clinic',
    kind: kinds.cases,
    paidThroughId: PAID_THROUGH.case,
    background: '#FFF1D2',
    color: '#8A5A00',
  },
  sadaqa: sadaqa(
    503,
    -1,
    'hands',
    ['صدقة', 'Sadaqa'],
    [
      'بأي مبلغ، في أي وقت. نوجهها إلى حيث الحاجة أشد.',
      'Any amount, at any time. We send it where the need is greatest.',
    ],
  ),
  dailySadaqa: sadaqa(
    551,
    3,
    'palm',
    ['صدقة يومية', 'Daily sadaqa'],
    ['ابدأ يومك بصدقة، ولو بالقليل.', 'Let no morning pass without a good deed.'],
  ),
  fridaySadaqa: sadaqa(
    552,
    6,
    'mosque',
    ['صدقة الجمعة', 'Friday sadaqa'],
    ['تُخصم كل جمعة وتصل في يومها.', 'Given every Friday, and passed on the same day.'],
  ),
  monthlySadaqa: sadaqa(
    553,
    5,
    'basket',
    ['صدقة شهرية', 'Monthly sadaqa'],
    ['قليل دائم كل شهر.', 'A little, month after month.'],
    { IsMustLogin: true },
  ),
  fastingSadaqa: sadaqa(
    554,
    8,
    'lantern',
    ['صدقة الاثنين والخميس', 'Monday and Thursday sadaqa'],
    ['مع يومي الصيام من كل أسبوع.', 'On the two days of fasting each week.'],
  ),
  waterSadaqa: {
    ...sadaqa(
      555,
      -1,
      'mosque',
      ['سقيا الماء', 'Water for worshippers'],
      ['كرتون من 24 عبوة ماء مبرّد لأحد المساجد.', 'A carton of 24 cold bottles for a mosque.'],
      { Amount: 15 },
    ),
    heading: ['عدد الكراتين', 'How many cartons?'],
  },
  zakat: {
    id: 510,
    name: ['الزكاة', 'Zakat'],
    scene: 'zakat',
    page: PAGE.zakat,
    paidThroughId: PAID_THROUGH.fund,
    popup: -1,
    about: [
      'تصل زكاتك كاملة إلى مستحقيها من الأسر والمرضى والغارمين.',
      'Your zakat reaches families, patients and debtors in full.',
    ],
  },
  gift: {
    id: 514,
    name: ['أهدِ تبرعًا', 'Give as a gift'],
    scene: 'present',
    page: PAGE.gift,
    about: ['تبرع باسم من تحب وأرسل إليه رسالتك', 'Donate in the name of someone you love, with a message from you'],
  },
  mirel: {
    id: 539,
    name: ['حملات ميريل', 'Mirel campaigns'],
    scene: 'memory',
    page: PAGE.mirel,
    kind: kinds.mirel,
    paidThroughId: PAID_THROUGH.project,
    background: '#FFF1D2',
    color: '#8A5A00',
    about: ['صدقة جارية باسم من يسكن قلبك', 'Ongoing sadaqa for those who live in your heart'],
  },
  kesh: {
    id: 513,
    name: ['كيش: تبرعات عينية', 'Kesh: give goods'],
    scene: 'clothes',
    page: PAGE.kesh,
    about: ['نصل إلى بيتك ونأخذ ما تجود به', 'We come to your door and collect what you can spare'],
  },
  collector: {
    id: 556,
    name: ['محصل منزلي', 'Home collector'],
    scene: 'truck',
    page: PAGE.collector,
    about: ['تبرع نقدًا وأنت في بيتك', 'Give cash without leaving home'],
  },
  iftar: {
    id: 515,
    name: ['إفطار صائم', 'Share iftar'],
    scene: 'iftar',
    page: PAGE.iftar,
    about: [
      'وجبة ساخنة لصائم في البلد الذي تختاره.',
      'A hot meal for someone who is fasting, in the country you choose.',
    ],
    heading: ADD_MORE,
    more: { TypeId: 2, IsNew: ADD_ONS },
  },
  sacrifice: {
    id: 516,
    name: ['الأضاحي', 'Sacrifices'],
    scene: 'sheep',
    page: PAGE.sacrifice,
    about: [
      'نذبح أضحيتك أيام العيد ونوزعها حيث تختار.',
      'We make your sacrifice on the days of Eid and share it where you choose.',
    ],
    heading: ADD_MORE,
    more: { IsNew: ADD_ONS },
  },
  tenDays: {
    id: 517,
    name: ['عشر ذي الحجة', 'The ten days'],
    scene: 'sheep',
    page: PAGE.adhaBoxes,
    about: ['عشرة أيام، وفي كل صندوق باب من الخير.', 'Ten days, and a good deed in every box.'],
    heading: ['عشر ذي الحجة', 'The ten days'],
    more: emblem('tenDays'),
  },
  lastTen: {
    id: 518,
    name: ['العشر الأواخر', 'The last ten nights'],
    scene: 'lantern',
    page: PAGE.ramadanBoxes,
    about: ['عشر ليالٍ، وفي كل صندوق باب من الخير.', 'Ten nights, and a good deed in every box.'],
    heading: ['العشر الأواخر', 'The last ten nights'],
    more: emblem('lastTen'),
  },
  taraweeh: {
    id: 519,
    name: ['التراويح', 'Taraweeh'],
    scene: 'quran',
    page: PAGE.taraweeh,
    about: ['قصص من الميدان بعد صلاة التراويح.', 'Stories from the field after the Taraweeh prayer.'],
    heading: ['إذاعة القرآن الكريم، قطر', 'Quran Radio, Qatar'],
  },
  convoys: {
    id: 520,
    name: ['قوافل الخير', 'Convoys'],
    scene: 'truck',
    page: PAGE.convoys,
    about: [
      'قوافل غذاء ودواء تنطلق كل شهر إلى الأشد حاجة.',
      'Convoys of food and medicine leave every month for those in greatest need.',
    ],
    heading: ['الطريق طويل، والقافلة تصل', 'The road is long, and the convoy arrives'],
    more: { IsNew: CAMPAIGN.convoys, ItemId: ADD_ONS },
  },
  season: {
    id: 521,
    name: ['حملة الماء', 'Water campaign'],
    scene: 'tap',
    page: PAGE.season,
    about: ['اختر مشروعًا وعدد الأسهم.', 'Choose a project and how many shares you give.'],
    heading: ADD_MORE,
    more: { ItemId: CAMPAIGN.water, IsNew: ADD_ONS },
  },
  products: {
    id: 526,
    name: ['متجر الموسم', 'Season’s shop'],
    scene: 'basket',
    page: PAGE.products,
    more: { IsNew: CAMPAIGN.products },
  },
  calendar: { id: 522, name: ['تقويم العطاء', 'Giving calendar'], scene: 'palm', page: PAGE.calendar },
  fund: {
    id: 527,
    name: ['صندوق الماء', 'The water fund'],
    scene: 'well',
    page: PAGE.fund,
    popup: 5,
    more: { IsNew: 1211 },
  },
  forYou: { id: 523, name: ['مقترح لك', 'For you'], scene: 'hands', page: PAGE.forYou, more: { IsNew: 600 } },
  map: { id: 524, name: ['خريطة الحالات', 'Map of cases'], scene: 'home', page: PAGE.casesMap, shape: 1 },
  bannerCampaign: {
    id: 525,
    name: ['شتاء دافئ', 'A warm winter'],
    scene: 'tent',
    page: PAGE.bannerCampaign,
    banner: 'winter',
    about: [
      'مدفأة وبطانيات وملابس لمن ينتظرون في البرد.',
      'Stoves, blankets and clothes for those who wait in the cold.',
    ],
    more: { ItemId: CAMPAIGN.winter },
  },
  water: project(531, 'water', 'tap'),
  education: project(532, 'education', 'school'),
  health: project(533, 'health', 'clinic'),
  mosques: project(534, 'mosques', 'mosque'),
  homes: project(535, 'homes', 'home'),
  livelihood: project(536, 'livelihood', 'sewing'),
  newMirel: { id: 541, name: ['ميريل جديد', 'A new Mirel project'], scene: 'memory' },
  startMirel: {
    id: 542,
    name: ['مشاريع الحملات', 'For a campaign'],
    scene: 'family',
    kind: kinds.private,
    paidThroughId: PAID_THROUGH.project,
    byField: true,
    about: ['اختر مشروعًا واجمع له مع أهلك وأصدقائك.', 'Choose a project and raise its cost with family and friends.'],
    more: { IsNew: 100 },
  },
  sponsorMirel: {
    id: 543,
    name: ['مشاريع للإهداء', 'To dedicate'],
    scene: 'mosque',
    kind: kinds.private,
    paidThroughId: PAID_THROUGH.project,
    byField: true,
    about: ['تكفل بمشروع كامل يحمل اسم من تحب.', 'Give a whole project that carries the name of someone you love.'],
  },
} satisfies Record<string, Tile>;
