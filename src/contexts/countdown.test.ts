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
