import type { BasketLine } from '../../services/records/basket';
import type { SelectedLine } from '../../store/slices/cart';
import { canBePaid, idOf, sumOf } from '../giving/basket';
import { SUPPORT_ACCOUNT } from '../giving/giving';
import { isWithinGuestMaximum, needsAccount } from '../giving/needsAccount';

/** The checkout adds such a line, the basket never keeps it. */
export const isSupport = ({ AccountTypeId }: SelectedLine) => Number(AccountTypeId) === SUPPORT_ACCOUNT;

/** The lines that the service knows: one without an id was only just posted, and comes with the next load. */
export const knownLines = (lines: readonly SelectedLine[]): BasketLine[] =>
  lines.filter((line): line is BasketLine => 'BasketId' in line && Boolean(line.BasketId));

/** The lines of these ids that are still in the basket, in the order of the ids. */
export const linesOf = (lines: readonly BasketLine[], ids: readonly string[]): BasketLine[] =>
  ids.flatMap(id => lines.find(line => idOf(line) === id) ?? []);

const inPeriod =
  (period: number) =>
  ({ DonationPeriodTypeId }: BasketLine) =>
    Number(DonationPeriodTypeId) === period;

/** Which lines each total counts. Unavailable lines count in all of them but the amount to pay. */
const counted = {
  amount: canBePaid,
  ReccurentAmount: ({ IsRecurrent }) => Boolean(IsRecurrent),
  OneTimePayement: ({ IsRecurrent }) => !IsRecurrent,
  DailyPayement: inPeriod(3),
  WeeklyPayement: inPeriod(4),
  MonthlyPayement: inPeriod(5),
  EvryFridayPayement: inPeriod(6),
} satisfies Record<string, (line: BasketLine) => boolean>;

type BasketTotals = Record<keyof typeof counted, number>;

export const basketTotals = (lines: readonly BasketLine[]): BasketTotals =>
  Object.fromEntries(
    Object.entries(counted).map(([total, counts]) => [total, sumOf(lines.filter(counts))]),
  ) as BasketTotals;

/** Ids as the service takes them: a comma before each. */
export const joinIds = (lines: readonly BasketLine[]): string => lines.map(line => `,${idOf(line)}`).join('');

/** Whether a guest may pay for these lines without signing in. While the service names no maximum, there is none. */
export const mayGuestPay = (lines: readonly BasketLine[], maximum = Number.POSITIVE_INFINITY): boolean =>
  !lines.some(needsAccount) && isWithinGuestMaximum(basketTotals(lines).amount, maximum);

/** What the checkout needs to know of the lines that the donor pays for. */
export function checkoutOf(lines: readonly BasketLine[]) {
  const paid = lines.filter(canBePaid);
  return { ...basketTotals(paid), ids: joinIds(paid), withDetails: true, fromCart: true, dataCart: paid };
}
