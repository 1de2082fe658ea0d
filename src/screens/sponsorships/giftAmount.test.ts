/*
 * Pins down how typed gifts are read: "1,000" parses as 1, so becomes 10.
 */
import { expect, test } from 'vitest';
import { giftAmount } from './giftAmount';

test.each([
  ['75', 75],
  ['٧٥', 75],
  ['5', 10],
  ['', 10],
  ['-40', 10],
  ['25.7', 25],
  ['1,000', 10],
  ['.', Number.NaN],
])('the gift typed as "%s" is %d', (text, amount) => {
  expect(giftAmount(text)).toBe(amount);
});
