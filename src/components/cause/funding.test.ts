import { expect, it } from 'vitest';
import { fundedPercent, fundedUnits, isFunded } from './funding';

it.each([
  [2500, 10000, 25, false],
  [125, 1000, 13, false],
  [10000, 10000, 100, true],
  [12000, 10000, 120, false],
  [0, 0, 0, true],
])('%d of %d is %d %%', (paid, total, percent, funded) => {
  expect(fundedPercent(paid, total)).toBe(percent);
  expect(isFunded(paid, total)).toBe(funded);
});

it('counts in units of the item', () => {
  expect(fundedUnits(1500, 5000, 500, true)).toEqual({ paid: 3, needed: 10, remaining: 7 });
  expect(fundedUnits(700, 5000, 300, true)).toEqual({ paid: 2, needed: 17, remaining: 14 });
  expect(fundedUnits(700, 5000, 300, false)).toEqual({ paid: 2.33, needed: 16.67, remaining: 14.33 });
});
