/*
 * Drives takeReminders against phoneCalendar, with a test store that keeps routes and toasts. The
 * tests go through press, which reports the page reached and the toasts shown, and then read the
 * calendar back. Written events outlast a press, so a second one in the same test meets what the
 * first left there; between tests they are cleared.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { browserStore } from '../../platform/browserStore';
import { type Calendar, phoneCalendar } from '../../platform/calendar';
import { createTestStore } from '../../store/testStore';
import { calendarData } from './calendarData';
import { takeReminders } from './reminders';

beforeEach(() => browserStore().removeItem('calendar.events'));

const today = new Date('2026-07-31T12:00:00Z');
const written = () => phoneCalendar.eventsBetween(new Date('2024-01-01'), new Date('2040-01-01'));
const titles = async () => (await written()).map(({ title }) => title);

/**
 * The presses are dispatched together before they are awaited, so two of them compete for the same
 * turn in one store. Where days is left out, takeReminders falls back to calendarData.
 */
async function press(calendar: Partial<Calendar> = {}, times = 1, ...more: [now?: Date, days?: typeof calendarData]) {
  const store = createTestStore({ stack: ['MainPage', 'CalendarSubscribe'] });
  const [now = today, days] = more;
  const presses = Array.from({ length: times }, () =>
    store.dispatch(takeReminders({ ...phoneCalendar, ...calendar }, now, days)),
  );
  await Promise.all(presses);
  return { page: store.routes().at(-1)?.name, told: store.toasts.map(({ type }) => type) };
}

const taken = { page: 'CalendarIntegrateSuccess', told: [] };
const unfinished = { page: 'CalendarSubscribe', told: ['error'] };
/**
 * Being async it rejects instead of throwing: a plain throw from add would leave the map in
 * writeMissing before Promise.allSettled could count it.
 */
const refuses = async () => {
  throw new Error('The calendar is closed');
};

describe('a year of donations in the calendar', () => {
  test('each stands there once, however often it is asked for', async () => {
    expect(await press({}, 2)).toEqual(taken);
    expect(await press()).toEqual(taken);
    expect(await titles()).toEqual(calendarData.map(({ titleAr }) => titleAr));
  });

  // Fridays move by 52 weeks a year: 2024-07-12 plus 3 × 364 days is 2027-07-09. The weekday of
  // the first date decides, so Thursday 2025-06-05 keeps its date though that is a Friday in 2026.
  // In 2027 a leap day rolls over to 1 March.
  test.each([
    ['on a Friday long ago', '2024-07-12', '2026-07-31T12:00', '2027-07-09'],
    ['that begins in an hour', '2024-07-12', '2026-07-10T07:00', '2026-07-10'],
    ['that has just begun', '2024-07-12', '2026-07-10T08:30', '2027-07-09'],
    ['on another day', '2024-12-03', '2026-07-31T12:00', '2026-12-03'],
    ['whose date falls on a Friday this time', '2025-06-05', '2026-01-01T00:00', '2026-06-05'],
    ['on a leap day, in a common year', '2024-02-29', '2026-07-31T12:00', '2027-03-01'],
    ['on a leap day, in a leap year', '2024-02-29', '2027-07-31T12:00', '2028-02-29'],
  ])('a reminder %s is written for its next time', async (_which, day, now, next) => {
    const [first] = calendarData as [(typeof calendarData)[0]];
    const reminder = { ...first, startDate: `${day}T08:00:00.000Z`, endDate: `${day}T09:00:00.000Z` };
    await press({}, 1, new Date(`${now}Z`), [reminder]);
    expect(await written()).toMatchObject([
      { start: new Date(`${next}T08:00:00Z`), end: new Date(`${next}T09:00:00Z`) },
    ]);
  });

  test('a press some months later adds only what is over since', async () => {
    await press();
    await press({}, 1, new Date('2026-09-30T12:00:00Z'));
    // Titles repeat once a second year is written, so the start is joined to them; 75 entries and
    // 75 distinct ones mean that nothing came twice.
    const times = (await written()).map(({ title, start }) => `${title} ${start.toISOString()}`);
    const over = times.filter(time => / 2026-0[89]/.test(time));
    expect([over.length, times.length, new Set(times).size]).toEqual([10, 75, 75]);
  });

  test('the same title on another day is another event', async () => {
    const { titleAr: title } = calendarData[0] as (typeof calendarData)[0];
    const start = new Date('2027-07-10T08:00:00Z');
    // An equal title is not enough for isThere, the times must overlap too.
    await phoneCalendar.add('', { title, start, end: start, notes: '', alerts: [] });
    await press();
    expect(await titles()).toHaveLength(calendarData.length + 1);
  });

  test('what was not taken is told, and comes with the next press', async () => {
    let left = 40;
    // The first 40 calls write and the others reject; what was written stays, and the next press
    // adds the rest.
    const add: Calendar['add'] = (...event) => (left-- > 0 ? phoneCalendar.add(...event) : refuses());
    expect(await press({ add })).toEqual(unfinished);
    expect(await titles()).toHaveLength(40);
    expect(await press()).toEqual(taken);
    expect(await titles()).toHaveLength(calendarData.length);
  });

  test.each<[string, Partial<Calendar>]>([
    ['no calendar to write in', { findMain: async () => undefined }],
    ['calendars that can’t be read', { eventsBetween: refuses }],
  ])('%s: the donor hears it, and nothing is written', async (_what, calendar) => {
    expect(await press(calendar)).toEqual(unfinished);
    expect(await titles()).toEqual([]);
  });

  test('without leave nothing is read or written', async () => {
    // Reading would reject and raise an error toast, so an empty told shows that the calendar was
    // not reached.
    expect(await press({ mayUse: async () => false, eventsBetween: refuses })).toEqual({
      page: 'CalendarSubscribe',
      told: [],
    });
  });
});
