import { expect, test } from 'vitest';
import { refreshPeriod } from './fund';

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
