/*
 * Supplies the fixed content about campaigns, stories, shortcuts, searches and convoys as plain
 * tables, with texts as pairs of Arabic and English. The tables refer to one another and to other
 * data by bare numbers and link texts, which the compiler cannot check, so a changed id must be
 * followed by hand. The suggestions are put together once at load from the causes, sponsored kinds
 * and countries, and grow with those lists. The percentages of a package add up to 100: a free
 * amount of 200 splits into 100, 60 and 40 in the first one.
 */
import type { Both } from '../language.ts';
import { type FieldName, fields, type Scene, sponsoredKinds } from './causes.ts';
import { fieldCountries } from './countries.ts';

/**
 * One campaign with its texts, figures and places. The meaning of target and collected depends on
 * progress, so the three have to be changed together.
 */
export interface Campaign {
  /**
   * The entry with 0 has no page content of its own: its about texts, photos, countries and fields
   * are empty, and it carries a link instead.
   */
  id: number;
  /**
   * A key of banners in banners.ts, typed as a plain string, so a misspelt one still compiles.
   */
  banner: string;
  name: Both;
  slogan: Both;
  /**
   * HTML with its own paragraph tags, so characters that are special in HTML need escaping.
   */
  about: Both;
  scene: Scene;
  /** What its photographs show. */
  photos: Scene[];
  /** How its progress is told: 1 units, 2 money, 3 a counter. */
  progress: 1 | 2 | 3;
  /**
   * The thing being counted, in words that follow a number, such as 318 wells.
   */
  unit: Both;
  /**
   * What one unit costs. With progress 2 it turns money into units: 2700000 / 540 is 5000 families
   * for campaign 702.
   */
  unitPrice: number;
  /**
   * In the same measure as collected: 500 wells for campaign 701, but 2700000 in money for 702.
   * The linked entry has 1 rather than 0, so that collected / target gives 0 and not NaN.
   */
  target: number;
  /**
   * For campaign 701 this is 318 of 500 wells, about 64 percent; for 702 it is 1934500 of 2700000
   * in money, about 72 percent.
   */
  collected: number;
  donors: number;
  days: number;
  people: number;
  /**
   * Country ids, in no sorted order.
   */
  countries: number[];
  fields: FieldName[];
  /** What its season's page gives by the piece, and the account that pays for it. */
  pieces?: { accountId: number; of: readonly { name: Both; price: number }[] };
  isNew?: boolean;
  theme?: boolean;
  /**
   * Set just on the entry whose id is 0; the others are reached by their id.
   */
  link?: string;
}

/**
 * The ids are also written into links further down, such as campaign/701 and campaign/702 in the
 * stories, and renumbering a campaign would leave those pointing nowhere. Account 1211 costs 100
 * both in the pieces of 701 and in the second package, and nothing but care keeps the two prices
 * equal.
 */
export const campaigns: Campaign[] = [
  {
    id: 701,
    banner: 'water',
    scene: 'well',
    photos: ['well', 'pump', 'tap', 'solar', 'farm'],
    progress: 1,
    unit: ['بئر', 'wells'],
    unitPrice: 4200,
    target: 500,
    collected: 318,
    donors: 9420,
    days: 42,
    people: 310000,
    isNew: true,
    name: ['قطرة حياة', 'A drop of life'],
    slogan: ['500 بئر في عام واحد', '500 wells in one year'],
    about: [
      '<p>يمشي ملايين الأطفال كل صباح إلى الماء بدل المدرسة. هدفنا خمسمئة بئر قبل نهاية العام، وكل بئر تسقي قرية كاملة.</p>',
      '<p>Every morning millions of children walk to water instead of school. Our aim is five hundred wells before the year ends. Each one serves a whole village.</p>',
    ],
    countries: [122, 126, 127, 121, 123, 129, 101],
    fields: ['water'],
    pieces: {
      accountId: 1211,
      of: [
        { name: ['سهم في بئر', 'A share in a well'], price: 100 },
        { name: ['مضخة يدوية لحي', 'A hand pump for a quarter'], price: 2400 },
      ],
    },
  },
  {
    id: 702,
    banner: 'winter',
    scene: 'tent',
    photos: ['camp', 'winter', 'basket', 'family', 'truck'],
    progress: 2,
    unit: ['أسرة', 'families'],
    unitPrice: 540,
    target: 2700000,
    collected: 1934500,
    donors: 12870,
    days: 18,
    people: 45000,
    theme: true,
    name: ['شتاء دافئ', 'A warm winter'],
    slogan: ['لا يبيت طفل في البرد', 'No child sleeps in the cold'],
    about: [
      '<p>تنخفض الحرارة في المخيمات إلى ما دون الصفر. يوفر تبرعك خيمة معزولة ومدفأة وبطانيات لأسرة كاملة.</p>',
      '<p>At night the camps freeze. Your gift brings a family an insulated tent, a stove and blankets.</p>',
    ],
    countries: [112, 114, 113, 115, 117],
    fields: ['homes', 'health'],
  },
  {
    id: 703,
    banner: 'school',
    scene: 'school',
    photos: ['school', 'reading', 'bag', 'quran', 'solar'],
    progress: 3,
    unit: ['مقعد دراسي', 'desks'],
    unitPrice: 300,
    target: 100000,
    collected: 61240,
    donors: 18300,
    days: 75,
    people: 100000,
    name: ['مقعد لكل طفل', 'A desk for every child'],
    slogan: ['مئة ألف طفل يعودون إلى الدراسة', 'A hundred thousand children back in class'],
    about: [
      '<p>مقعد وكتب ومعلم: ثلاثمئة ريال تفتح لطفل باب المدرسة عامًا كاملًا.</p>',
      '<p>A desk, books and a teacher: three hundred riyals open a year of school to a child.</p>',
    ],
    countries: [111, 101, 102, 112, 122],
    fields: ['education'],
  },
  {
    id: 704,
    banner: 'orphans',
    scene: 'family',
    photos: ['orphans', 'home', 'reading', 'medicine', 'present'],
    progress: 2,
    unit: ['يتيم', 'orphans'],
    unitPrice: 200,
    target: 1500000,
    collected: 1487000,
    donors: 7110,
    days: 5,
    people: 6200,
    name: ['بيت الأمل', 'House of hope'],
    slogan: ['سكن ودفء لمن فقدوا أهلهم', 'A home for those who have lost theirs'],
    about: [
      '<p>بيوت صغيرة يعيش في كل منها ثمانية أطفال مع أم بديلة، قريبًا من المدرسة والمركز الصحي.</p>',
      '<p>Small houses where eight children live with a foster mother, close to school and a clinic.</p>',
    ],
    countries: [115, 111],
    fields: ['homes', 'health'],
  },
  {
    id: 0,
    banner: 'ramadan',
    scene: 'lantern',
    photos: [],
    progress: 2,
    unit: ['وجبة', 'meals'],
    unitPrice: 15,
    target: 1,
    collected: 0,
    donors: 0,
    days: 0,
    people: 0,
    name: ['رمضان يجمعنا', 'Ramadan brings us together'],
    slogan: ['شارك في إفطار صائم', 'Share an iftar meal'],
    about: ['', ''],
    countries: [],
    fields: [],
    link: 'halvera://pageByTabIndex/515',
  },
];

/**
 * One story with its optional picture, film and button. Story 22703 shows the smallest form: an
 * id, a name and a text.
 */
interface Story {
  id: number;
  /** Without one the name fills the picture's place. */
  scene?: Scene;
  countryId?: number;
  name: Both;
  /**
   * HTML too. Paragraphs are separated by a line break, and quotation marks in the English text
   * are written as entities.
   */
  text: Both;
  /**
   * Independent of link: story 22705 has a film and no link, while 22702 has a link and no film.
   */
  hasFilm?: boolean;
  link?: string;
  /**
   * Comes together with link in this table; a story has both or neither.
   */
  button?: Both;
}

export const stories: Story[] = [
  {
    id: 22701,
    scene: 'well',
    countryId: 122,
    name: ['أول كأس ماء في بيدوا', 'The first cup of water in Baidoa'],
    text: [
      '<p>وقفت حليمة أمام الصنبور دقيقة قبل أن تملأ جرتها. كانت تمشي ست ساعات كل يوم، واليوم تمشي عشر خطوات. قالت لنا: «كان الماء يأخذ يومي كله. الآن صار لي يوم».</p>\n<p>تخدم البئر ألفًا ومئتي شخص، ويعتني بها رجلان وامرأة من القرية دربهم فريقنا.</p>',
      '<p>Halima stood before the tap for a minute before she filled her jar. She used to walk six hours a day; today it was ten steps. &quot;Water used to take my whole day,&quot; she told us. &quot;Now I have a day.&quot;</p>\n<p>The well serves twelve hundred people. Two men and a woman of the village, trained by our team, look after it.</p>',
    ],
    hasFilm: true,
    link: 'halvera://campaign/701',
    button: ['ساهم في بئر', 'Help to build a well'],
  },
  {
    id: 22702,
    scene: 'school',
    countryId: 111,
    name: ['عاد يوسف إلى المدرسة', 'Yusuf is back at school'],
    text: [
      '<p>ترك يوسف الدراسة ليعمل في السوق. وصلته كفالة في الخريف، وهو الآن الأول على صفه.</p>',
      '<p>Yusuf had left school to work at the market. A sponsor found him in autumn, and now he is top of his class.</p>',
    ],
    link: 'halvera://pageByTabIndex/512',
    button: ['كن كفيلًا', 'Become a sponsor'],
  },
  {
    id: 22703,
    name: ['ثلاثون امرأة ومشغل واحد', 'Thirty women, one workshop'],
    text: [
      '<p>بدأت أم ياسر بماكينة واحدة. اليوم يخيط المشغل ملابس العيد للحي كله.</p>',
      '<p>Umm Yasir began with one machine. Today the workshop sews the Eid clothes of the whole quarter.</p>',
    ],
  },
  {
    id: 22704,
    scene: 'camp',
    countryId: 112,
    name: ['ليلة أدفأ في أعزاز', 'A warmer night in Azaz'],
    text: [
      '<p>وزع فريقنا ألفي مدفأة قبل العاصفة بيومين.</p>',
      '<p>Two days before the storm our team had handed out two thousand stoves.</p>',
    ],
    link: 'halvera://campaign/702',
    button: ['دفئ أسرة', 'Warm a family'],
  },
  {
    id: 22705,
    scene: 'truck',
    countryId: 115,
    name: ['القافلة الثالثة تصل', 'The third convoy arrives'],
    text: [
      '<p>أربعون شاحنة من الغذاء والدواء وصلت بسلام. يروي السائق أبو محمود في هذا الفيلم القصير ما رآه في الطريق، ومن كان ينتظره عند نهايته.</p>',
      '<p>Forty lorries of food and medicine have arrived safely. In this short film the driver Abu Mahmoud tells what he saw on the way, and who was waiting at the end of it.</p>',
    ],
    hasFilm: true,
  },
  {
    id: 22706,
    scene: 'medicine',
    countryId: 121,
    name: ['قلب حمزة يدق من جديد', "Hamza's heart beats again"],
    text: [
      '<p>أُجريت العملية صباح الأحد، وعاد حمزة إلى بيته يوم الخميس. أول ما طلبه: كرة.</p>',
      '<p>The surgery was on Sunday morning, and on Thursday Hamza went home. The first thing he asked for was a ball.</p>',
    ],
    link: 'halvera://pageByTabIndex/571',
    button: ['ساند حالة', 'Help a case'],
  },
];

/**
 * A small picture with a title that leads straight to a place in the app.
 */
interface Shortcut {
  /**
   * These numbers lie apart from the ids in stories, which run from 22701 to 22706.
   */
  storyId: number;
  title: Both;
  scene: Scene;
  /**
   * Required here, unlike in a story, because a shortcut has no text of its own to show.
   */
  link: string;
  isNew?: boolean;
}

/**
 * The number at the end of a page link can be a category as well: 510, used for zakat here, is the
 * one that seasonalLine books to account 1203. A search link carries its word as it is written,
 * without escaping.
 */
export const shortcuts: Shortcut[] = [
  { storyId: 22667, title: ['عاجل', 'Urgent'], scene: 'clinic', link: 'halvera://pageByTabIndex/571' },
  { storyId: 22711, title: ['غزة', 'Gaza'], scene: 'basket', link: 'halvera://search/غزة', isNew: true },
  { storyId: 22712, title: ['بئر', 'A well'], scene: 'well', link: 'halvera://pageByTabIndex/531' },
  { storyId: 22713, title: ['كفالة يتيم', 'Orphans'], scene: 'family', link: 'halvera://pageByTabIndex/512' },
  { storyId: 22714, title: ['صدقة', 'Sadaqa'], scene: 'hands', link: 'halvera://pageByTabIndex/503' },
  { storyId: 22715, title: ['الزكاة', 'Zakat'], scene: 'zakat', link: 'halvera://pageByTabIndex/510' },
  { storyId: 22716, title: ['إهداء', 'Gifts'], scene: 'present', link: 'halvera://pageByTabIndex/514' },
];

/**
 * The title is a complete entry in itself; the winter campaign adds a link to its page.
 */
export const trends: { title: Both; link?: string }[] = [
  { title: ['بئر', 'Well'] },
  { title: ['كفالة يتيم', 'Orphan'] },
  { title: ['مسجد', 'Mosque'] },
  { title: ['سلة غذائية', 'Food basket'] },
  { title: ['اليمن', 'Yemen'] },
  { title: ['حملة الشتاء', 'Winter campaign'], link: 'halvera://campaign/702' },
];

/** What a text that is being typed may become: causes, people and places. */
export const suggestions: Both[] = [
  ['بئر', 'Well'],
  ['سلة غذائية', 'Food basket'],
  ...Object.values(fields).map(({ name }) => name),
  ...sponsoredKinds.map(({ name }): Both => [`كفالة ${name[0]}`, `${name[1]} sponsorship`]),
  ...fieldCountries.map(({ name }) => name),
  ['مدرسة', 'School'],
  ['محطة مياه', 'Water station'],
  ['حقيبة مدرسية', 'School bag'],
  ['زكاة المال', 'Zakat'],
  ['أضحية', 'Sacrifice'],
];

/** Packages of a campaign's quick donation; the parts share a free amount by their percentages. */
export const packages: { name: Both; parts: { accountId: number; price: number; percentage: number }[] }[] = [
  {
    name: ['باقة الأسرة', 'Family package'],
    parts: [
      { accountId: 1207, price: 150, percentage: 50 },
      { accountId: 1208, price: 90, percentage: 30 },
      { accountId: 1209, price: 75, percentage: 20 },
    ],
  },
  {
    name: ['باقة الحياة', 'Life package'],
    parts: [
      { accountId: 1211, price: 100, percentage: 60 },
      { accountId: 1205, price: 60, percentage: 40 },
    ],
  },
];

/**
 * Without a declared type, name and fields would widen to lists of strings, hence the two casts.
 * The countries are exactly those that occur in the convoys below, so a convoy to a new country
 * needs it added here.
 */
export const convoyCampaign = {
  id: 811,
  name: ['قوافل الخير', 'Convoys of goodness'] as Both,
  countries: [112, 115, 121, 111],
  /** What the lorries bring, and what is built where they arrive. */
  fields: ['health', 'homes'] as FieldName[],
  accountId: 1241,
};

/**
 * The single convoys of the campaign above, with ids that follow its 811. Figures are kept for
 * each convoy and are not summed here.
 */
export const convoys: {
  id: number;
  name: Both;
  /**
   * One convoy may serve several countries, and a country may occur in several convoys, as 115
   * does in 812 and 815.
   */
  countries: number[];
  /**
   * In the same measure as target. Convoy 812 has reached its 800000 in full, while 814 still
   * lacks 500000 - 455900 = 44100.
   */
  collected: number;
  target: number;
  donors: number;
}[] = [
  {
    id: 812,
    name: ['قافلة الغذاء الأولى', 'First food convoy'],
    countries: [115],
    collected: 800000,
    target: 800000,
    donors: 5210,
  },
  {
    id: 813,
    name: ['قافلة الدواء', 'Medicine convoy'],
    countries: [121, 111],
    collected: 312400,
    target: 600000,
    donors: 1985,
  },
  {
    id: 814,
    name: ['قافلة الشتاء', 'Winter convoy'],
    countries: [112],
    collected: 455900,
    target: 500000,
    donors: 2760,
  },
  {
    id: 815,
    name: ['قافلة رمضان', 'Ramadan convoy'],
    countries: [115, 111, 121],
    collected: 61200,
    target: 900000,
    donors: 430,
  },
];
