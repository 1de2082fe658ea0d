import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createCountdown } from './countdown';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('counts a minute down once, whoever starts it again meanwhile', () => {
  const countdown = createCountdown();
  countdown.start(60);
  expect(countdown.left()).toBe(60);
  vi.advanceTimersByTime(1000);
  countdown.start(30);
  expect(countdown.left()).toBe(59);
  vi.advanceTimersByTime(58_000);
  expect(countdown.left()).toBe(1);
  vi.advanceTimersByTime(1000);
  expect(countdown.left()).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
});

test('a stop and a new start give one countdown at the normal pace', () => {
  const countdown = createCountdown();
  countdown.start(60);
  countdown.stop();
  expect(countdown.left()).toBe(0);
  countdown.start(60);
  vi.advanceTimersByTime(2000);
  expect(countdown.left()).toBe(58);
});

test('goes on while the phone stands still, and is not held up by a clock that is put back', () => {
  const countdown = createCountdown();
  countdown.start(60);
  vi.setSystemTime(Date.now() + 40_000);
  vi.advanceTimersByTime(1000);
  expect(countdown.left()).toBe(19);
  vi.setSystemTime(Date.now() - 3_600_000);
  vi.advanceTimersByTime(9000);
  expect(countdown.left()).toBe(10);
  vi.setSystemTime(Date.now() + 7_200_000);
  vi.advanceTimersByTime(1000);
  expect([countdown.left(), vi.getTimerCount()]).toEqual([0, 0]);
});
