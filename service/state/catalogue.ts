import { fields } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import { type Item, PAID_THROUGH, remaining } from '../data/items.ts';
import { type Kind, kinds } from '../data/tiles.ts';

/** Everything by which a list of causes can be narrowed; what is left out does not narrow. */
export interface Search {
  kind?: Partial<Kind>;
  paidThroughIds?: number[];
  countryId?: number;
  minPrice?: number;
  maxPrice?: number;
  almostDone?: boolean;
  fewDirhams?: boolean;
  month?: number;
  gender?: string;
  /** True: only campaigns in somebody's honour; false: none of them. */
  mirel?: boolean;
  zakat?: boolean;
  text?: string;
  /** 0 cheapest first, 1 dearest first, 2 nearly complete first, 3 urgent first. */
  sort?: number;
}

const FEW = 500;
/** Offered at the checkout alone. */
const APP_SUPPORT = 1737;
const ALMOST = 0.8;

const kindOf = (item: Item): Kind => {
  if (item.paidThroughId === PAID_THROUGH.sponsorship) return kinds.sponsorships;
  if (item.paidThroughId === PAID_THROUGH.fund) return kinds.funds;
  if (item.paidThroughId === PAID_THROUGH.seasonal) return kinds.seasonal;
  if (item.paidThroughId === PAID_THROUGH.case) return kinds.cases;
  if (item.inNameOf) return kinds.mirel;
  return item.isPrivate ? kinds.private : kinds.shared;
};

/** What a donor would call the price. */
const priceOf = (item: Item) => item.price || item.target;

const progressOf = (item: Item) => (item.target ? item.paid / item.target : 0);
const isAlmostDone = (item: Item) => remaining(item) > 0 && progressOf(item) >= ALMOST;

/** Arabic is searched without its vowel marks and with one alif. */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[\u064b-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .trim();

const SPONSORSHIP = ['كفالة', 'Sponsorship'];

function words(item: Item): string {
  const field = item.field ? fields[item.field].name : [];
  const person = item.sponsored ? [...SPONSORSHIP, ...item.sponsored.kind] : [];
  const urgent = item.caseType ?? [];
  return plain(
    [
      ...item.title,
      ...item.about,
      ...countryOf(item.countryId).name,
      ...field,
      ...person,
      ...urgent,
      item.caseNumber ?? '',
    ].join(' '),
  );
}

/** The field of a project, or who it is that waits for a sponsor. */
const partOf = (item: Item) => (item.field ? fields[item.field].id : item.sponsored?.categoryId);

/** By this type alone, older pages ask for projects that one donor gives whole. */
const WHOLE_PROJECTS = 2;

function sameKind(item: Item, wanted: Partial<Kind>): boolean {
  if (wanted.TypeId === WHOLE_PROJECTS) return item.isPrivate;
  const kind = kindOf(item);
  return (
    (!wanted.TypeId || wanted.TypeId === kind.TypeId) &&
    (!wanted.SubTypeId || wanted.SubTypeId === kind.SubTypeId) &&
    (!wanted.InternalCategory || wanted.InternalCategory === kind.InternalCategory) &&
    (!wanted.DonationTypeId || wanted.DonationTypeId === partOf(item))
  );
}

const matches = (item: Item, search: Search, text: string[]) =>
  item.accountTypeId !== APP_SUPPORT &&
  !item.taken &&
  (!search.kind || sameKind(item, search.kind)) &&
  (!search.paidThroughIds || search.paidThroughIds.includes(item.paidThroughId)) &&
  (!search.countryId || item.countryId === search.countryId) &&
  (!search.minPrice || !priceOf(item) || priceOf(item) >= search.minPrice) &&
  (!search.maxPrice || priceOf(item) <= search.maxPrice) &&
  (!search.almostDone || isAlmostDone(item)) &&
  (!search.fewDirhams || (remaining(item) > 0 && remaining(item) <= FEW)) &&
  (!search.month || item.sponsored?.birthMonth === search.month) &&
  (!search.gender || item.sponsored?.gender.toLowerCase() === search.gender) &&
  (search.mirel === undefined || Boolean(item.inNameOf) === search.mirel) &&
  (!search.zakat || item.zakat) &&
  text.every(word => words(item).includes(word));

const isComplete = (item: Item) => Number(!item.isPrivate && item.target > 0 && remaining(item) === 0);

const orders: Record<number, (a: Item, b: Item) => number> = {
  0: (a, b) => priceOf(a) - priceOf(b),
  1: (a, b) => priceOf(b) - priceOf(a),
  2: (a, b) => progressOf(b) - progressOf(a),
  3: (a, b) => Number(b.urgent) - Number(a.urgent),
};

/** What matches, complete causes last. */
export function find(items: Item[], search: Search): Item[] {
  const text = plain(search.text ?? '')
    .split(/\s+/)
    .filter(Boolean);
  const order = orders[search.sort ?? 0] ?? (() => 0);
  return items
    .filter(item => matches(item, search, text))
    .sort((a, b) => isComplete(a) - isComplete(b) || order(a, b) || a.id - b.id);
}
