import { expect, test } from 'vitest';
import { nextLook, refreshPeriod } from './fund';

test.each([
  ['5', 300_000],
  ['5.9', 300_000],
  [2, 120_000],
  [35_791, 35_791 * 60_000],
  [35_792, undefined],
  ['0', undefined],
  [-1, undefined],
  ['abc', undefined],
  [undefined, undefined],
])('figures with a period of %s are never asked for without pause', (minutes, period) => {
  expect(refreshPeriod(minutes)).toBe(period);
});

test.each([
  [1, 0, 1, 1],
  [1, 1, 1, 3],
  [1, 2, 2, 6],
  [60, 9, 60, 60],
])('figures for every %i min are asked for after %i failures in %i to %i min', (period, failures, least, most) => {
  const minutes = nextLook(period * 60_000, failures) / 60_000;
  expect(minutes).toBeGreaterThanOrEqual(least);
  expect(minutes).toBeLessThanOrEqual(most);
});
