/*
 * Decides which sum of a donation item is shown, under what caption and with what note. `facts`
 * first turns the loosely typed record into booleans, and ordered rule lists then pick the first
 * match, so moving a rule changes the outcome for items that fit several. `isOpen` stands apart
 * and tells whether sums should be offered instead.
 */
import { planFigures } from '../../domain/giving/instalments';
import { type QuickItem, wayOf } from '../../domain/giving/ways/quickItem';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import { amountWithCama } from '../../theme/format';

const { contributionProject, generalProject, seasonalProject, sponsorshipsProject } = projectTypesPaidThroughID;

/** The first that applies. */
const first = <Value>(...rules: readonly (readonly [applies: boolean, value: Value])[]): Value | undefined =>
  rules.find(([applies]) => applies)?.[1];

/**
 * Fields may be numbers or numeric strings, hence `Number` throughout. A missing field becomes NaN
 * and fails each of these comparisons, while null becomes 0 and passes for zero.
 */
const facts = (item: QuickItem, nonEditable: boolean) => {
  const { PaidThroughId, IsNew, AmountRemaining, PaidAmount, Amount, FixedPrice, totalCost } = item;
  const isNew = Number(IsNew) === 1;
  return {
    kind: Number(PaidThroughId),
    isNew,
    isKnown: nonEditable || !isNew,
    isUntouched: Number(AmountRemaining) === 0 && Number(PaidAmount) === 0,
    needs: Number(AmountRemaining) > 0,
    hasUnit: Number(Amount) > 0,
    hasPrice: Number(FixedPrice) > 0,
    hasCost: Number(totalCost) > 0,
  };
};

/** The sum that the donor should know, and what it is called. */
export function headline(item: QuickItem, nonEditable = false): { caption?: string; amount: number } {
  const { kind, isNew, isKnown, isUntouched, needs, hasUnit, hasPrice, hasCost } = facts(item, nonEditable);
  const { totalAmount, sponsorshipAmount, remainingAmount, fastDonation } = legacyStrings;
  // The last rule always applies, so there is a fallback. A product with just an `Amount` of 45 is
  // known, needs nothing and has a unit, so it stops at the `hasUnit` rule.
  const caption = first(
    [isNew && kind === contributionProject, totalAmount],
    [kind === sponsorshipsProject && isKnown && !needs && !hasUnit, appStrings.giving.valueOfMonth],
    [kind === sponsorshipsProject, sponsorshipAmount],
    [!isKnown && isUntouched, totalAmount],
    [needs, remainingAmount],
    [hasUnit, appStrings.addToBasket.Amount],
    [true, item.ItemTitle || fastDonation],
  );
  // The first match ends the search even if its field is missing, and the sum is then 0. An
  // untouched contribution project with a price of 2000 and a `maxVlue` of 10000 shows 10000,
  // whatever its `totalCost`.
  const amount = first(
    [hasPrice && isUntouched && kind === contributionProject, item.maxVlue],
    [kind === contributionProject && isNew, item.totalCost],
    [kind === generalProject && hasPrice, item.FixedPrice],
    [kind === sponsorshipsProject, item.minValue],
    [isKnown && !needs && hasUnit, item.Amount],
    [!isKnown && hasCost, item.totalCost],
    [true, item.AmountRemaining],
  );
  return { caption, amount: Number(amount) || 0 };
}

const leastToFound = (amount: number) => {
  const { donationAmountNotLessThanTwentyPercentText1: before, donationAmountNotLessThanTwentyPercentText2: after } =
    legacyStrings;
  // Rounds up so that the sum named is not below the minimum: 2000.4 becomes 2001.
  return `${before} ${amountWithCama(Math.ceil(amount))} ${after}`.trim().replace(/\s+/g, ' ');
};

/** What the donor should know of the amount. */
export function noteOf(item: QuickItem): string | undefined {
  const { kind, isNew, hasPrice, needs } = facts(item, false);
  // The values are worked out before `first` looks at the conditions, so `leastToFound` and
  // `planFigures` also run with NaN for items that lack these fields.
  return first(
    [kind === sponsorshipsProject, appStrings.giving.chooseBetween],
    [isNew && Number(item.TypeId) === 2, leastToFound(Number(item.minValue))],
    [isNew && Number(item.IsProject) === 2, leastToFound(planFigures(Number(item.totalCost)).deposit)],
    [kind === seasonalProject && hasPrice, legacyStrings.donationAmountForOne],
    [needs, legacyStrings.donationAmount],
  );
}

/** Any sum will do: the donor is offered a few. */
export const isOpen = (item: QuickItem): boolean =>
  wayOf(item) === 'free' &&
  Number(item.PaidThroughId) === generalProject &&
  [item.FixedPrice, item.Amount].map(Number).includes(0);
