import type { Both } from '../language.ts';

interface EarlierCampaign {
  /** The English title of the project that it collects for. */
  project: string;
  name: Both;
  inNameOf: Both;
  /** What the donor tells others. */
  about: Both;
  /** The share of the cost that has come in. */
  funded: number;
  /** How many phases of the work have begun. */
  phase: number;
}

/** Campaigns that the first donor has started before the service began, newest first. */
export const earlierCampaigns: EarlierCampaign[] = [
  {
    project: 'Two classrooms in Mopti',
    name: ['فصول المعلمة هدى', "Ms Huda's classrooms"],
    inNameOf: ['معلمتي هدى', 'My teacher Huda'],
    about: [
      'علّمتنا أن الكتاب يفتح كل باب. نجمع اليوم كلفة فصلين يتعلم فيهما ثمانون طفلًا، وكل مساهمة تقرّبنا من يوم الافتتاح.',
      'She taught us that a book opens every door. Today we collect for two classrooms in which eighty children will learn, and every gift brings the opening day closer.',
    ],
    funded: 0.36,
    phase: 0,
  },
  {
    project: 'A hand-pump well in El Obeid',
    name: ['بئر أمي', "My mother's well"],
    inNameOf: ['أمي الغالية', 'My dear mother'],
    about: [
      'أمي سقتنا حبًا طوال عمرها، ونريد أن تبقى صدقتها جارية. ساهموا معنا في بئر تحمل اسمها.',
      'My mother has given us love all her life, and we want her good to go on. Help us dig a well that carries her name.',
    ],
    funded: 0.82,
    phase: 2,
  },
  {
    project: 'A home for an orphaned family in Mongo',
    name: ['بيت الجد عبد الله', "Grandfather Abdullah's home"],
    inNameOf: ['جدي عبد الله', 'My grandfather Abdullah'],
    about: [
      'كان بيته مفتوحًا لكل محتاج. شكرًا لكل من ساهم في بيت تسكنه اليوم أسرة أيتام.',
      'His home was open to everybody in need. Thank you to all who gave: a family of orphans will live here.',
    ],
    funded: 1,
    phase: 4,
  },
];
