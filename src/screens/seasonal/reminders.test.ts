import { beforeEach, describe, expect, test } from 'vitest';
import { browserStore } from '../../platform/browserStore';
import { type Calendar, phoneCalendar } from '../../platform/calendar';
import { createTestStore } from '../../store/testStore';
import { calendarData } from './calendarData';
import { takeReminders } from './reminders';

beforeEach(() => browserStore().removeItem('calendar.events'));

const whole = { start: new Date('2024-01-01'), end: new Date('2026-01-01') };
const titles = async () => (await phoneCalendar.eventsBetween(whole.start, whole.end)).map(({ title }) => title);

async function press(calendar: Partial<Calendar> = {}, times = 1) {
  const store = createTestStore({ stack: ['MainPage', 'CalendarSubscribe'] });
  const presses = Array.from({ length: times }, () => store.dispatch(takeReminders({ ...phoneCalendar, ...calendar })));
  await Promise.all(presses);
  return { page: store.routes().at(-1)?.name, told: store.toasts.map(({ type }) => type) };
}

const taken = { page: 'CalendarIntegrateSuccess', told: [] };
const unfinished = { page: 'CalendarSubscribe', told: ['error'] };
const refuses = async () => {
  throw new Error('The calendar is closed');
};

describe('a year of donations in the calendar', () => {
  test('each stands there once, however often it is asked for', async () => {
    expect(await press({}, 2)).toEqual(taken);
    expect(await press()).toEqual(taken);
    expect(await titles()).toEqual(calendarData.map(({ titleAr }) => titleAr));
  });

  test('the same title on another day is another event', async () => {
    const { titleAr: title } = calendarData[0] as (typeof calendarData)[0];
    const start = new Date('2024-07-13T08:00:00Z');
    await phoneCalendar.add('', { title, start, end: start, notes: '', alerts: [] });
    await press();
    expect(await titles()).toHaveLength(calendarData.length + 1);
  });

  test('what was not taken is told, and comes with the next press', async () => {
    let left = 40;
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
    expect(await press({ mayUse: async () => false, eventsBetween: refuses })).toEqual({
      page: 'CalendarSubscribe',
      told: [],
    });
  });
});
