import { showRefusal } from '../../domain/common/toasts';
import { appStrings } from '../../localization/strings';
import { type Calendar, type CalendarEvent, phoneCalendar } from '../../platform/calendar';
import { openAppSettings } from '../../platform/links';
import { settings } from '../../settings';
import { actHere } from '../../store/visit';
import { type CalendarReminder, calendarData } from './calendarData';

const eventOf = ({ titleAr, startDate, endDate, notesAr, alarms }: CalendarReminder): CalendarEvent => ({
  title: titleAr,
  start: new Date(startDate),
  end: new Date(endDate),
  notes: notesAr,
  alerts: alarms.map(({ date }) => -date),
});

type Place = Pick<CalendarEvent, 'title' | 'start' | 'end'>;

const isThere = (event: Place, known: readonly Place[]) =>
  known.some(({ title, start, end }) => title === event.title && start <= event.end && end >= event.start);

/** How many of the reminders that no calendar holds yet could not be written; nothing without a calendar for them. */
async function writeMissing(calendar: Calendar, reminders: readonly CalendarReminder[]): Promise<number | undefined> {
  const events = reminders.map(eventOf);
  const first = new Date(Math.min(...events.map(({ start }) => start.getTime())));
  const last = new Date(Math.max(...events.map(({ end }) => end.getTime())));
  const known = await calendar.eventsBetween(first, last);
  const missing = events.filter(event => !isThere(event, known));
  if (missing.length === 0) return 0;

  const main = await calendar.findMain();
  if (!main) return undefined;
  const written = await Promise.allSettled(missing.map(event => calendar.add(main, event)));
  return written.filter(({ status }) => status === 'rejected').length;
}

/** Writes a year of donations into the donor's calendar, however often it is pressed, and tells what came of it. */
export const takeReminders = actHere(
  (run, calendar: Calendar = phoneCalendar, reminders: readonly CalendarReminder[] = calendarData) =>
    run.turns.alone('calendar', async () => {
      const texts = appStrings.season;
      try {
        if (!(await calendar.mayUse())) return await openAppSettings();
        run.sessionRecording.logEvent('Add to my calender');
        const missing = await writeMissing(calendar, reminders);
        if (missing === 0) run.navigation.navigate('CalendarIntegrateSuccess');
        else if (missing) showRefusal(run, texts.remindersMissingText, texts.remindersMissing);
        else showRefusal(run, texts.noCalendarText, texts.noCalendar);
      } catch {
        showRefusal(run, texts.calendarClosedText, texts.calendarClosed);
      }
    }),
);

/** The schedule, as donors pass it on. */
export function sharedSchedule() {
  const name = appStrings.Recommendation.DonationplanningCalendar;
  return { ArName: name, EnName: name, ShareLink: `${settings.shortLinksUrl}cal` };
}
