/*
 * Checks `headline`, `noteOf` and `isOpen` on plain items, without a store or a screen. Numbers
 * and numeric strings are mixed on purpose of coverage, as both have to count alike.
 */
import { expect, test } from 'vitest';
import type { QuickItem } from '../../domain/giving/ways/quickItem';
import { headline, isOpen, noteOf } from './headline';

/**
 * Both zeros must be present: a missing field becomes NaN, which isn't 0, and the item would no
 * longer count as untouched.
 */
const untouched = { AmountRemaining: 0, PaidAmount: 0 };

test.each<[string, QuickItem, isKnown: boolean, ReturnType<typeof headline>, note?: RegExp]>([
  [
    'a project to be founded',
    { ...untouched, PaidThroughId: 4, IsNew: 1, TypeId: 2, FixedPrice: 2000, minValue: 2000, maxVlue: 10000 },
    false,
    { caption: 'Total amount', amount: 10000 },
    /yourself is 2,000 \(20%/,
  ],
  [
    'arrears of an own project',
    { PaidThroughId: 4, IsNew: '0', AmountRemaining: '700', totalCost: 5000 },
    true,
    { caption: 'Remaining amount', amount: 700 },
    /^Donation amount$/,
  ],
  [
    'a sponsorship',
    { ...untouched, PaidThroughId: 1, FixedPrice: 300, minValue: 300 },
    false,
    { caption: 'The value of the monthly guarantee', amount: 300 },
    /choose between/,
  ],
  ['a product', { PaidThroughId: 3, Amount: 45, ItemTitle: 'A book' }, false, { caption: 'Amount', amount: 45 }],
  [
    'a seasonal meal',
    { PaidThroughId: 6, FixedPrice: 30, AmountRemaining: 90 },
    false,
    { caption: 'Remaining amount', amount: 90 },
    /for one item/,
  ],
])('%s says what it costs', (_what, item, isKnown, expected, note) => {
  // A row without a pattern expects no note at all.
  expect(headline(item, isKnown)).toEqual(expected);
  if (note) expect(noteOf(item)).toMatch(note);
  else expect(noteOf(item)).toBeUndefined();
  expect(isOpen(item)).toBe(false);
});

// The second fund still has a zero `FixedPrice`, so it is `wayOf` that closes it once it has an
// `Amount`.
test('a fund without a price takes any amount', () => {
  const fund = { PaidThroughId: 3, FixedPrice: 0 };
  expect([fund, { ...fund, Amount: 45 }, { PaidThroughId: 7, FixedPrice: 0 }].map(isOpen)).toEqual([
    true,
    false,
    false,
  ]);
});
