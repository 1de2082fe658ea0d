/*
 * Drives the clock with a made-up phone time and uptime, moved separately.
 */
import { expect, test } from 'vitest';
import { createClock } from './clock';

test('time goes on when the phone’s clock is set back, and follows it over a sleep', () => {
  let [phone, uptime] = [1_000_000, 500];
  const clock = createClock(
    () => phone,
    () => uptime,
  );
  const pass = (byPhone: number, awake: number) => {
    phone += byPhone;
    uptime += awake;
    return clock();
  };
  // Set back by an hour over 2000 ms awake, the clock still gains exactly 2000.
  expect([clock(), pass(1000, 1000), pass(-3_600_000, 2000), pass(1000, 1000)]).toEqual([
    1_000_000, 1_001_000, 1_003_000, 1_004_000,
  ]);
  expect(pass(7_200_000, 1000)).toBe(phone);
});
