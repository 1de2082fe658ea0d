import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { roundMoney } from '../../theme/format';

const { contributionProject, generalProject, seasonalProject, sponsorshipsProject } = projectTypesPaidThroughID;

/** A cause with the fields that only the older pages read. */
export interface OlderCause extends DonationItem {
  TypeId?: Id;
  /** "False" is a text, too. */
  IsFixed?: boolean | string;
  NewTitleAr?: string;
  NewTitleEn?: string;
  ShareLinkEn?: string;
  FurnishingCost?: number | string;
}

const is = (value: unknown, number: number) => Number(value) === number;

export const isGeneral = ({ PaidThroughId }: OlderCause): boolean => PaidThroughId === generalProject;
export const isSponsorship = ({ PaidThroughId }: OlderCause): boolean => PaidThroughId === sponsorshipsProject;
/** One piece has a price: there is nothing more to know before giving. */
export const isFixed = (cause: OlderCause): boolean =>
  isGeneral(cause) && Boolean(cause.IsFixed) && cause.IsFixed !== 'False';
export const hasInstalments = ({ PaidThroughId }: OlderCause, typeId: Id | undefined): boolean =>
  PaidThroughId === contributionProject && is(typeId, 2);

/** What a card tells about money: a label, and an amount of QAR. */
export type Figure = readonly [label: string, amount: number];

const told = (figures: (Figure | false | undefined)[]): Figure[] =>
  figures.filter((figure): figure is Figure => Boolean(figure));
const above0 = (label: string, amount = 0): Figure | false => amount > 0 && [label, amount];

/** Of a cause among those of a campaign. */
export function campaignFigures(cause: OlderCause): Figure[] {
  const { TypeId, DefaultPrice, AmountRemaining, AmountPaid } = cause;
  const texts = legacyStrings;
  if (isGeneral(cause)) return told([above0(texts.shareValue, DefaultPrice)]);
  const isPerson = is(TypeId, 3);
  const label = isPerson ? texts.cost : texts.projectValue;
  const cost = is(TypeId, 1)
    ? above0(texts.remainingAmount, AmountRemaining)
    : above0(label, isPerson ? DefaultPrice : cause.TotalCost) || above0(label, AmountPaid);
  return told([cost, above0(texts.unitPrice, DefaultPrice)]);
}

/** Of a cause that was looked for. */
export function foundFigures({
  PaidThroughId,
  AmountPaid = 0,
  AmountRemaining = 0,
  DefaultPrice,
}: OlderCause): Figure[] {
  const total = PaidThroughId === seasonalProject ? 0 : roundMoney(AmountPaid + AmountRemaining);
  return told([above0(appStrings.older.totalCost, total || DefaultPrice)]);
}

const REMAINING_TOLD = 326;

/** A category in which the donor gives a part of what remains. */
export const isByRemaining = (category: OlderCategory): boolean => is(category.ParentCategoryId, REMAINING_TOLD);

/** Links bring the numbers as texts. */
export interface OlderCategory {
  TypeId?: Id;
  SubTypeId?: Id;
  DonationTypeId?: Id;
  InternalCategory?: Id;
  ParentCategoryId?: Id;
}

/** The total that a category's list tells, and sorts by. */
const totalOf = (cause: OlderCause, { TypeId }: OlderCategory): number | undefined =>
  is(TypeId, 1) || is(TypeId, 3) ? cause.DefaultPrice : cause.TotalCost;

/** Of a cause in the list of its category. */
export function categoryFigures(cause: OlderCause, category: OlderCategory): Figure[] {
  const { cost, totalAmount, remainingAmount } = legacyStrings;
  const { IsNew, AmountRemaining } = cause;
  const isPerson = is(category.TypeId, 3);
  const remaining = is(IsNew, 0) && above0(isPerson ? cost : remainingAmount, AmountRemaining);
  return told([
    is(IsNew, 1) && above0(isPerson ? cost : totalAmount, totalOf(cause, category)),
    remaining,
    isByRemaining(category) && !remaining && [remainingAmount, AmountRemaining ?? 0],
  ]);
}

/** Cheapest or dearest first; a price that isn't known counts as 0. */
export function byPrice<Cause extends OlderCause>(
  causes: readonly Cause[],
  category: OlderCategory,
  isRising: boolean,
) {
  const prices = (cause: Cause) => [totalOf(cause, category), cause.DefaultPrice, cause.AmountRemaining];
  const difference = (one: Cause, other: Cause) => {
    const others = prices(other);
    return prices(one).reduce<number>((found, price, at) => found || (price ?? 0) - (others[at] ?? 0), 0);
  };
  return [...causes].sort((one, other) => (isRising ? difference(one, other) : difference(other, one)));
}

/** Who the donor wants to sponsor, by the service's ids. */
export interface People {
  kind?: Id;
  country?: Id;
  gender?: Id;
}

/** The search for them; nothing while it would leave nobody out. */
export function peopleQuery({ kind = 0, country, gender = 0 }: People, generalCountry: Id = 0) {
  const choices = [kind, country ?? generalCountry, gender] as const;
  return choices.some(id => Number(id) > 0) ? ([3, 1, ...choices] as const) : undefined;
}

/** What causes are looked for by, as the service numbers it. */
export interface CauseSearch {
  categoryId?: Id;
  /** 2 projects, 3 sponsorships. */
  typeId: Id;
  subtypeId?: Id;
  countryId?: Id;
}

/** The filters of the search, in the order of its request. */
export const filtersOf = ({ categoryId = 0, typeId, subtypeId = 0, countryId = 0 }: CauseSearch) =>
  [categoryId, typeId, subtypeId, 0, 0, countryId, 0, 0] as const;

const filterNames = 'CategoryId TypeId SubTypeId DonationTypeId InternalCategory CountryId MinPrice MaxPrice'.split(
  ' ',
);

/** The search by which a donor has found a cause, for the charity's records. */
export const recordedSearch = (filters: ReturnType<typeof filtersOf>, language: string): string =>
  [
    `User/GetDonorDonationListSearchNew?DonorId=0&LanguageId=${language}`,
    ...filterNames.map((name, at) => `${name}=${filters[at]}`),
  ].join('&');

const FIRST_PART = 0.2;

/** What the quick donation wants to know of a cause. Of a project it asks for a fifth at least. */
export function quickRecord(cause: OlderCause, typeId: Id | undefined, campaignId: Id = 0) {
  const { AmountRemaining = 0, AmountPaid = 0, DefaultPrice } = cause;
  const isProject = is(typeId, 2);
  const most = isProject ? cause.TotalCost || AmountRemaining + AmountPaid : -1;
  const least = isProject ? roundMoney(FIRST_PART * most) : DefaultPrice;
  return {
    ItemId: isGeneral(cause) ? cause.AccountTypeId : cause.ItemId,
    PaidThroughId: cause.PaidThroughId,
    TypeId: typeId,
    CountryId: cause.ContryId,
    AccountTypeId: cause.AccountTypeId,
    IsNew: cause.IsNew,
    CampaignId: campaignId,
    ItemTitle: pick(cause, 'NewTitle') ?? pick(cause, 'Title'),
    ItemDiscription: pick(cause, 'Description'),
    AmountRemaining: isProject ? 0 : AmountRemaining,
    PaidAmount: isProject ? 0 : AmountPaid,
    FixedPrice: least,
    minValue: least,
    maxVlue: most,
    MobileDBId: '',
    FurnishingCost: cause.FurnishingCost,
  };
}
