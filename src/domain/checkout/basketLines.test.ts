import { expect, test } from 'vitest';
import type { BasketLine } from '../../services/records/basket';
import { basketTotals, checkoutOf, joinIds, knownLines, linesOf, mayGuestPay } from './basketLines';

const line = (BasketId: number, Amount: number, changes: Partial<BasketLine> = {}): BasketLine => ({
  BasketId,
  Amount,
  PaidThroughId: 3,
  IsAvailable: true,
  IsRecurrent: false,
  DonationPeriodTypeId: 0,
  ...changes,
});
const monthly = { IsRecurrent: true, DonationPeriodTypeId: 5 };

test('the checkout lists and sums only what is paid', () => {
  const lines = [line(12, 100), line(34, 50, { ...monthly, IsAvailable: false }), line(56, 20, monthly)];
  expect(checkoutOf(lines)).toMatchObject({
    amount: 120,
    ids: ',12,56',
    OneTimePayement: 100,
    ReccurentAmount: 20,
    MonthlyPayement: 20,
    dataCart: [lines[0], lines[2]],
  });
});

test('sums have no binary fractions, and an empty choice is worth nothing', () => {
  expect(basketTotals([line(1, 0.1), line(2, 0.2), line(3, 1.005)]).amount).toBe(1.31);
  expect(checkoutOf([])).toMatchObject({ amount: 0, ids: '', ReccurentAmount: 0 });
});

test('a line whose price the service leaves out takes nothing from the others', () => {
  const { Amount: _price, ...unpriced } = line(2, 0);
  expect(checkoutOf([line(1, 100), unpriced as BasketLine, line(3, 20)])).toMatchObject({ amount: 120, ids: ',1,2,3' });
});

test('a chosen line that has left the basket is out; a posted one without an id is not in yet', () => {
  const posted = { ItemId: 7, PaidThroughId: 3, Amount: 40 };
  const lines = knownLines([line(1, 10), posted as never, line(3, 30)]);
  expect(joinIds(lines)).toBe(',1,3');
  expect(linesOf(lines, ['3', '2', '1']).map(({ BasketId }) => BasketId)).toEqual([3, 1]);
});

test.each<[string, BasketLine[], number | undefined, boolean]>([
  ['exactly the maximum', [line(1, 60), line(2, 40)], 100, true],
  ['more than the maximum', [line(1, 60), line(2, 40.01)], 100, false],
  ['no maximum is set', [line(1, 100_000)], undefined, true],
  ['a monthly donation', [line(1, 10, monthly)], 100, false],
  [
    'a new project that is complete already',
    [line(1, 10, { PaidThroughId: 4, IsNew: '1', IsAvailable: false })],
    100,
    false,
  ],
  ['a new sponsorship', [line(1, 10, { PaidThroughId: 1, IsNew: '1' })], 100, false],
  ['a share of a project', [line(1, 10, { PaidThroughId: 4, IsNew: '0' })], 100, true],
  ['nothing chosen', [], 100, true],
])('a guest pays without an account: %s', (_case, lines, maximum, may) => {
  expect(mayGuestPay(lines, maximum)).toBe(may);
});
