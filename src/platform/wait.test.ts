/*
 * Checks the pauses after one to seven failures, with chance held still and a first pause of ten
 * seconds.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { pauseAfter } from './wait';

afterEach(() => void vi.restoreAllMocks());

// The sixth pause would be 10 × 32 = 320 seconds; it is cut to 300 before chance multiplies it by
// 0.5, 1 or 1.5.
test.each([
  ['half as long', 0, [5, 10, 20, 40, 80, 150, 150]],
  ['as long', 0.5, [10, 20, 40, 80, 160, 300, 300]],
  ['half as long again', 1, [15, 30, 60, 120, 240, 450, 450]],
])('each pause is twice the last, up to five minutes, and by chance %s', (_name, chance, seconds) => {
  vi.spyOn(Math, 'random').mockReturnValue(chance);
  expect(seconds.map((_pause, at) => pauseAfter(at + 1, 10_000) / 1000)).toEqual(seconds);
});
