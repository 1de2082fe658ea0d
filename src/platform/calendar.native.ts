// Expo Go has no other interface to the calendars than this one.
import {
  CalendarAccessLevel,
  createEventAsync,
  EntityTypes,
  getCalendarsAsync,
  getDefaultCalendarAsync,
  getEventsAsync,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { latinDigits } from '../theme/format';
import type { Calendar } from './calendar';

const all = () => getCalendarsAsync(EntityTypes.EVENT);

/** An iPhone without one rejects the question. */
const findDefault = () => getDefaultCalendarAsync().catch(() => undefined);

/** Android marks one for each account, and none where there is only a local one. */
async function findOwn() {
  const own = (await all()).filter(({ accessLevel }) => accessLevel === CalendarAccessLevel.OWNER);
  return own.find(({ isPrimary }) => isPrimary) ?? own[0];
}

/** Arabic Android phones write it in Arabic digits. */
const readDate = (date: string | Date) => new Date(latinDigits(String(date)));

export const phoneCalendar: Calendar = {
  mayUse: async () => (await requestCalendarPermissionsAsync()).granted,
  async eventsBetween(start, end) {
    const ids = (await all()).map(({ id }) => id);
    const events = ids.length > 0 ? await getEventsAsync(ids, start, end) : [];
    return events.map(({ title, startDate, endDate }) => ({
      title,
      start: readDate(startDate),
      end: readDate(endDate),
    }));
  },
  findMain: async () => (await (Platform.OS === 'ios' ? findDefault() : findOwn()))?.id,
  async add(calendarId, { title, start, end, notes, alerts }) {
    await createEventAsync(calendarId, {
      title,
      startDate: start,
      endDate: end,
      notes,
      alarms: alerts.map(minutes => ({ relativeOffset: -minutes })),
    });
  },
};
