/*
 * Checks how typed text becomes a whole amount and how a search text finds countries, with Latin
 * and Arabic digits alike.
 */
import { expect, test } from 'vitest';
import { findCountries } from './countries';
import { typedAmount } from './typedDigits';

// A comma groups only before exactly three digits: "1,000" is 1000, but "12,5" is cut at its comma
// to 12. The point in "ر.ق 50" has no digit behind it and is dropped. Of thirteen digits the first
// nine count.
test.each([
  ['12.5', 12],
  ['12.50', 12],
  ['١٢٫٥٠', 12],
  ['12,5', 12],
  ['0.75', 0],
  ['1,000', 1000],
  ['1,234,567.80', 1234567],
  ['١٬٠٠٠', 1000],
  ['ر.ق 50', 50],
  ['٢٥٠', 250],
  ['۲۵۰', 250],
  ['-50', 50],
  ['007', 7],
  ['abc', 0],
  ['', 0],
  ['1234567890123', 123456789],
])('the amount typed as "%s" is %d', (text, amount) => {
  expect(typedAmount(text)).toBe(amount);
});

// The rounding sees the fraction: 12 + 0.50 goes up to 13, 12 + 0.000 stays 12.
test.each([
  ['12.5', 13],
  ['12.00', 12],
  ['12.', 12],
])('where nothing of a sum may be lost, "%s" is %d', (text, amount) => {
  expect(typedAmount(text, Math.ceil)).toBe(amount);
});

test.each([
  ['qat', ['QA']],
  ['+974', ['QA']],
  ['٩٧٤', ['QA']],
  ['00966', ['SA']],
  ['no such place', []],
])('looking for "%s" finds the country by name or calling code', (text, found) => {
  expect(findCountries(text).map(({ iso }) => iso)).toEqual(found);
});
