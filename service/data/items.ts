import { type Both, fill } from '../language.ts';
import {
  type CaseTemplate,
  cases,
  type FieldName,
  type Fund,
  familyNames,
  fields,
  funds,
  names,
  privateProjects,
  type Scene,
  seasonalPieces,
  sharedProjects,
  sponsoredKinds,
  type Template,
} from './causes.ts';
import { type Country, fieldCountries, QATAR, UNRESTRICTED } from './countries.ts';
import { createRandom, type Random } from './random.ts';
import { nameOf, ofWomen, told } from './sponsorships.ts';

export const PAID_THROUGH = { sponsorship: 1, fund: 3, project: 4, seasonal: 6, case: 7 } as const;

/** What can be given to. Amounts are in QAR. */
export interface Item {
  id: number;
  paidThroughId: number;
  accountTypeId: number;
  title: Both;
  about: Both;
  countryId: number;
  scene: Scene;
  picture: number;
  /** Price of one piece, monthly sponsorship amount, or cost of a project that one donor gives whole; else 0. */
  price: number;
  /** What it costs in all; 0 when it is always open. */
  target: number;
  paid: number;
  donors: number;
  zakat: boolean;
  isPrivate: boolean;
  field?: FieldName;
  template?: Template & { id: number };
  caseNumber?: string;
  caseType?: Both;
  inNameOf?: string;
  sponsored?: Sponsored;
  /** Asks for help before the others. */
  urgent: boolean;
  /** Has found a sponsor and waits no longer. */
  taken: boolean;
}

export interface Sponsored {
  categoryId: number;
  kind: Both;
  name: Both;
  gender: 'M' | 'F';
  age: number;
  birthMonth: number;
  fullCoverage: boolean;
}

const FIRST_ID = { shared: 40001, private: 45001, mirel: 48001, case: 70001, sponsorship: 80001 };

const honoured = [
  'موزة بنت سالم',
  'أحمد العلي',
  'أمي الغالية',
  'جدي عبد الله',
  'نورة المري',
  'خالد الكواري',
  'معلمتي هدى',
  'والدي رحمه الله',
];

const base = {
  accountTypeId: 0,
  zakat: false,
  isPrivate: false,
  urgent: false,
  taken: false,
  price: 0,
  target: 0,
  paid: 0,
  donors: 0,
};

/** Most are under way, some have hardly begun, a few are complete. */
function progress(random: Random, target: number) {
  const share = random.next();
  const funded = share > 0.96 ? 1 : share > 0.82 ? 0.9 + random.next() * 0.08 : random.next() * 0.85;
  const paid = funded === 1 ? target : Math.round((target * funded) / 10) * 10;
  return { paid, donors: Math.ceil(paid / random.between(90, 260)) };
}

/** So many projects, one of each template after the other, and in each further round in other places. */
function projects(templates: Template[], count: number, firstId: number, isPrivate: boolean, random: Random): Item[] {
  return Array.from({ length: count }, (_, at): Item => {
    const [round, index] = [Math.floor(at / templates.length), at % templates.length];
    const template = templates[index] as Template;
    const country = fieldCountries[(index * 5 + round * 3) % fieldCountries.length] as Country;
    const { cost, people, step = Math.max(cost * 0.12, 1500) } = template;
    const target = template.unit ? cost : Math.round((cost * (0.9 + random.next() * 0.06) + round * step) / 50) * 50;
    return {
      ...base,
      id: firstId + at,
      paidThroughId: PAID_THROUGH.project,
      accountTypeId: 300 + fields[template.field].id,
      title: fill(template.title, { place: country.places[round % country.places.length] as Both }),
      about: template.about,
      countryId: country.id,
      scene: template.scene,
      picture: firstId + at,
      price: isPrivate ? target : 0,
      target,
      ...(isPrivate ? {} : progress(random, target)),
      zakat: template.field === 'homes' || template.field === 'health',
      isPrivate,
      field: template.field,
      template: {
        ...template,
        id: Math.floor(firstId / 100) * 10 + index,
        people: template.step ? Math.round((people * target) / cost) : people,
      },
    };
  });
}

const mirelCampaigns = (random: Random): Item[] =>
  projects(sharedProjects.slice(0, 8), 16, FIRST_ID.mirel, false, random).map((item, index) => ({
    ...item,
    inNameOf: honoured[index % honoured.length] as string,
  }));

const fund = (entry: Fund, random: Random): Item => ({
  ...base,
  id: entry.accountId,
  accountTypeId: entry.accountId,
  paidThroughId: PAID_THROUGH.fund,
  title: entry.title,
  about: entry.about,
  countryId: entry.countryId ?? UNRESTRICTED,
  scene: entry.scene,
  picture: entry.accountId,
  price: entry.price ?? 0,
  target: entry.target ?? 0,
  ...(entry.target ? progress(random, entry.target) : { donors: random.between(400, 9000) }),
  zakat: entry.zakat ?? false,
});

const seasonal = (random: Random): Item[] =>
  seasonalPieces.flatMap((entry, kind) =>
    [0, 4, 9, 13, 17].map((step, index): Item => {
      const country = fieldCountries[(kind + step) % fieldCountries.length] as Country;
      const price = Math.round(((entry.price as number) * (0.8 + index * 0.15)) / 5) * 5;
      const target = price * 2000;
      return {
        ...base,
        id: entry.accountId + index * 10,
        accountTypeId: entry.accountId,
        paidThroughId: PAID_THROUGH.seasonal,
        title: fill(entry.title, { country: country.name }),
        about: entry.about,
        countryId: country.id,
        scene: entry.scene,
        picture: kind * 5 + index,
        price,
        target,
        paid: price * random.between(200, 1900),
        donors: random.between(150, 1600),
      };
    }),
  );

const urgentCases = (random: Random): Item[] =>
  Array.from({ length: 40 }, (_, at): Item => {
    const entry = cases[at % cases.length] as CaseTemplate;
    const dearer = Math.floor(at / cases.length) * 0.45;
    const target = Math.round((entry.cost * (0.85 + random.next() * 0.1 + dearer)) / 50) * 50;
    const id = FIRST_ID.case + at;
    return {
      ...base,
      id,
      accountTypeId: 1240,
      paidThroughId: PAID_THROUGH.case,
      title: entry.title,
      about: entry.about,
      countryId: QATAR,
      scene: entry.scene,
      picture: id,
      target,
      ...progress(random, target),
      zakat: true,
      caseNumber: String(2300 + Math.floor(at / 8) * 17 + (at % 8) * 3),
      caseType: entry.type,
      urgent: (at % 8) % 3 === 0,
    };
  });

function sponsorships(random: Random): Item[] {
  const people = (count: 'count' | 'helped') =>
    sponsoredKinds.flatMap(kind => Array.from({ length: kind[count] }, () => kind));
  const waiting = people('count');
  return [...waiting, ...people('helped')].map((kind, index): Item => {
    // In no order of the lists do boys or girls, or those of an age, come all at once.
    const gender = [...'MFFMMF'][index % 6] as Sponsored['gender'];
    const [youngest, oldest] = kind.ages;
    // Ten first names and nine families: nobody is called like another.
    const turn = Math.floor(index / 2);
    const first = names[gender][turn % 10] as Both;
    const family = familyNames[(turn + (gender === 'F' ? 4 : 0)) % familyNames.length] as Both;
    const country = fieldCountries[(index * 7) % fieldCountries.length] as Country;
    const price = kind.amount + (index % 4) * 25;
    const name = nameOf(kind.categoryId, [`${first[0]} ${family[0]}`, `${first[1]} ${family[1]}`]);
    return {
      ...base,
      id: FIRST_ID.sponsorship + index,
      accountTypeId: 200 + kind.categoryId,
      paidThroughId: PAID_THROUGH.sponsorship,
      title: name,
      about: fill(told(kind.categoryId, gender).wish, { name }),
      countryId: country.id,
      scene: kind.categoryId === 2 ? 'family' : 'orphans',
      picture: index,
      price,
      target: price,
      sponsored: {
        categoryId: kind.categoryId,
        kind: gender === 'F' ? [ofWomen[kind.categoryId] ?? kind.name[0], kind.name[1]] : kind.name,
        name,
        gender,
        age: youngest + (((index + 1) * 5) % (oldest - youngest + 1)),
        birthMonth: random.between(1, 12),
        fullCoverage: kind.categoryId === 1 && index % 9 === 0,
      },
      urgent: index % 5 === 0,
      taken: index >= waiting.length,
    };
  });
}

/** Everything that the charity collects for, as it stands on the first day. */
export function createItems(): Item[] {
  const random = createRandom(1448);
  return [
    ...projects(sharedProjects, 143, FIRST_ID.shared, false, random),
    ...projects(privateProjects, 70, FIRST_ID.private, true, random),
    ...mirelCampaigns(random),
    ...funds.map(entry => fund(entry, random)),
    ...seasonal(random),
    ...urgentCases(random),
    ...sponsorships(random),
  ];
}

type Pictured = Pick<Item, 'scene' | 'picture'> & Partial<Pick<Item, 'countryId'>>;

/** A photograph of an item, as large as a page; the service draws it when it is asked for. */
export const photoAddress = ({ scene, countryId = UNRESTRICTED, picture }: Pictured) =>
  `@/pictures/${scene}-${countryId}-${picture}.png`;

/** A photograph of an item in the format of a card. */
export const pictureAddress = ({ scene, countryId = UNRESTRICTED, picture }: Pictured) =>
  `@/pictures/card-${scene}-${countryId}-${picture}.png`;

export const remaining = ({ target, paid }: Item) => Math.max(target - paid, 0);
