/*
 * Pins down the date helpers where they are easiest to break: month lengths, time zones, text that
 * is no date, and the offset of a month's first weekday. Moments are passed in rather than read
 * from the clock, so the results don't depend on the day of the run.
 */
import { expect, test, vi } from 'vitest';
import { monthName, weekdayLetters } from '../../localization/dates';
import { daysOfMonth, lastThirtyDays, writeDay } from './days';

// February's length shows: from 15 March, 30 days back is 13 February in 2023 but 14 February in
// the leap year 2024.
test.each([
  ['2023-03-15', { from: '2023-02-13', to: '2023-03-15' }],
  ['2024-03-15', { from: '2024-02-14', to: '2024-03-15' }],
])('the thirty days before %s', (today, period) => {
  expect(lastThirtyDays(new Date(`${today}T10:00`).getTime())).toEqual(period);
});

// 00:30 in Qatar is still 17:30 on the 14th in New York; adding the 7 hours it lies behind gives
// the 15th. Auckland is ahead, so nothing is added, and 17:00 in Qatar is already the 16th there.
test.each([
  ['America/New_York', '2023-03-15'],
  ['Asia/Qatar', '2023-03-15'],
  ['Asia/Tokyo', '2023-03-15'],
  ['Pacific/Auckland', '2023-03-16'],
])("tonight's receipt is in the default period in %s, too", (zone, to) => {
  vi.stubEnv('TZ', zone);
  expect(lastThirtyDays(Date.parse('2023-03-15T00:30+03:00')).to).toBe('2023-03-15');
  expect(lastThirtyDays(Date.parse('2023-03-15T17:00+03:00')).to).toBe(to);
  vi.unstubAllEnvs();
});

test('a day is written as each reader wants it; what is none stays as it came', () => {
  expect(writeDay('2027-01-31T09:30:00', 'DD/MM/YYYY')).toBe('31/01/2027');
  expect(writeDay('2027-01-31', 'MM/DD/YYYY')).toBe('01/31/2027');
  expect(writeDay('yesterday', 'DD/MM/YYYY')).toBe('yesterday');
});

test('a calendar has every day of the month below its weekday', () => {
  const february = daysOfMonth(2024, 1);
  expect(february.indexOf('2024-02-01')).toBe(4);
  expect(february.at(-1)).toBe('2024-02-29');
  expect([monthName(1), weekdayLetters()[4]]).toEqual(['February', 'T']);
});
