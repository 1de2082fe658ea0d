import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { BasketInsertRequest } from '../../services/records/basket';
import type { SponsorshipNeed, sponsoredItem } from '../../services/records/commitments';
import type { Id } from '../../services/records/replies';
import { roundMoney } from '../../theme/format';
import { GIFT_MOTIVATOR, type Line, plainLine } from '../giving/giving';

const { sponsorshipsProject } = projectTypesPaidThroughID;

/** Overdue months, as a basket line names them. */
export const ALL_MONTHS = 0;
export const LAST_MONTH = -1;

/** What a donor chooses when paying for persons whom they sponsor already. */
export interface SponsorshipChoices {
  arrears: { months: typeof ALL_MONTHS | typeof LAST_MONTH };
  advance: { months: number };
  /** The same amount for each person. */
  gift: { amount: number };
  /** Of one person, in the order of ticking. */
  needs: { needs: readonly SponsorshipNeed[] };
}
export type SponsorshipPaymentKind = keyof SponsorshipChoices;

/** How many months are due for a person. */
export const overdueMonths = ({ HasLates, Lates }: Pick<sponsoredItem, 'HasLates' | 'Lates'>): number =>
  HasLates ? (Lates?.[0]?.Sub?.length ?? 0) : 0;

export const needsOf = ({ HasNeeds, Needs }: Pick<sponsoredItem, 'HasNeeds' | 'Needs'>): readonly SponsorshipNeed[] =>
  (HasNeeds && Needs) || [];

/** Whom a payment is for. */
export type Persons = readonly [sponsoredItem, ...sponsoredItem[]];

interface PaymentKind<Choice> {
  /** What a person gets of it, in QAR. */
  share(person: sponsoredItem, choice: Choice): number;
  /** The fields of its line, besides those that all lines have. */
  fields(choice: Choice, first: sponsoredItem): Partial<Line>;
  /** What there is to say of each that the line pays for. It is said only where there is just one. */
  each(persons: readonly sponsoredItem[], choice: Choice): Partial<Line>[];
}

const placeOf = ({ ContryId, AccountTypeId }: sponsoredItem) => ({ CountryId: ContryId, AccountTypeId });

/** Of a month. */
const priceOf = ({ DefaultPrice = 0 }: sponsoredItem) => DefaultPrice;

/** A line for months names the price of one; the service knows what they cost together. */
const monthOf = (person: sponsoredItem) => ({ Amount: person.DefaultPrice, ...placeOf(person) });

const kinds: { readonly [Kind in SponsorshipPaymentKind]: PaymentKind<SponsorshipChoices[Kind]> } = {
  arrears: {
    share: (person, { months }) =>
      priceOf(person) * Math.min(overdueMonths(person), months === LAST_MONTH ? 1 : Number.POSITIVE_INFINITY),
    fields: ({ months }) => ({ SponsorshipConditionType: 1, Months: months }),
    each: persons => persons.map(monthOf),
  },
  advance: {
    share: (person, { months }) => priceOf(person) * months,
    fields: ({ months }) => ({ SponsorshipConditionType: 2, Months: String(months) }),
    each: persons => persons.map(monthOf),
  },
  gift: {
    share: (_person, { amount }) => amount,
    fields: ({ amount }) => ({ SponsorshipConditionType: 3, Amount: amount, IsGift: true }),
    each: persons => persons.map(person => ({ motivatorid: GIFT_MOTIVATOR, ...placeOf(person) })),
  },
  needs: {
    share: (_person, { needs }) => needs.reduce((sum, { CostQr = 0 }) => sum + CostQr, 0),
    fields: ({ needs }, { SponsorshipId }) => ({
      ItemId: SponsorshipId,
      PaidThroughId: sponsorshipsProject,
      IsGift: true,
      NeedId: needs.map(({ NeedsDetailsId }) => NeedsDetailsId).join(','),
    }),
    each: (_persons, { needs }) =>
      needs.map(({ CostQr, CountryId, AccountTypeId }) => ({ Amount: CostQr, CountryId, AccountTypeId })),
  },
};

export const shareOf = <Kind extends SponsorshipPaymentKind>(
  kind: Kind,
  person: sponsoredItem,
  choice: SponsorshipChoices[Kind],
): number => roundMoney(kinds[kind].share(person, choice));

/** What a payment costs, as far as the app can tell. */
export const sponsorshipPrice = <Kind extends SponsorshipPaymentKind>(
  kind: Kind,
  persons: readonly sponsoredItem[],
  choice: SponsorshipChoices[Kind],
): number => roundMoney(persons.reduce((sum, person) => sum + kinds[kind].share(person, choice), 0));

/** What a line takes from the session when it is posted. */
interface LineSession {
  isIOS: string;
  currentVersion: string;
  donorId?: Id | null;
}

/** One basket line for all of these persons. */
export function buildSponsorshipLine<Kind extends SponsorshipPaymentKind>(
  kind: Kind,
  persons: Persons,
  choice: SponsorshipChoices[Kind],
  { isIOS, currentVersion, donorId }: LineSession,
): BasketInsertRequest {
  const [first] = persons;
  const { fields, each } = kinds[kind];
  const [only, ...others] = each(persons, choice);
  return {
    ...plainLine({
      ItemId: persons.map(({ SponsorshipId }) => SponsorshipId).join(','),
      PaidThroughId: first.PaidThroughId ?? sponsorshipsProject,
      ...fields(choice, first),
      ...(others.length === 0 && only),
    }),
    IsIOS: isIOS,
    Version: currentVersion,
    DonorId: donorId || 0,
  };
}
