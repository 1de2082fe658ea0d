import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createReloadClock } from './reloadClock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const MINUTE = 60_000;

test('what is shown is asked for again after ten minutes, counted from the last time, also when the phone’s clock is set back', () => {
  const clock = createReloadClock();
  const after = (time: number) => {
    vi.advanceTimersByTime(time);
    return clock.isDue();
  };
  const almost = 10 * MINUTE - 1;
  expect([after(almost), after(1), after(almost), after(1)]).toEqual([false, true, false, true]);
  vi.advanceTimersByTime(almost);
  clock.restart();
  expect(after(1)).toBe(false);
  vi.setSystemTime(Date.now() - 60 * MINUTE);
  expect(after(almost)).toBe(true);
});
