import { showRefusal } from '../../domain/common/toasts';
import { appStrings } from '../../localization/strings';
import { type Calendar, type CalendarEvent, phoneCalendar } from '../../platform/calendar';
import { openAppSettings } from '../../platform/links';
import { settings } from '../../settings';
import { actHere } from '../../store/visit';
import { type CalendarReminder, calendarData } from './calendarData';

const FRIDAY = 5;
const WEEK = 7 * 24 * 60 * 60 * 1000;

/** The same occasion some years later: what is on a Friday stays on one, all else keeps its date. */
function yearsOn(date: string, years: number): Date {
  const moment = new Date(date);
  if (moment.getUTCDay() === FRIDAY) return new Date(moment.getTime() + years * 52 * WEEK);
  moment.setUTCFullYear(moment.getUTCFullYear() + years);
  return moment;
}

/** A reminder at its next time: one that has begun calls nobody any more. */
function eventAfter(now: Date, { titleAr, startDate, endDate, notesAr, alarms }: CalendarReminder): CalendarEvent {
  let years = 0;
  while (yearsOn(startDate, years) <= now) years++;
  return {
    title: titleAr,
    start: yearsOn(startDate, years),
    end: yearsOn(endDate, years),
    notes: notesAr,
    alerts: alarms.map(({ date }) => -date),
  };
}

type Place = Pick<CalendarEvent, 'title' | 'start' | 'end'>;

const isThere = (event: Place, known: readonly Place[]) =>
  known.some(({ title, start, end }) => title === event.title && start <= event.end && end >= event.start);

/** How many of the reminders that no calendar holds yet could not be written; nothing without a calendar for them. */
async function writeMissing(
  calendar: Calendar,
  reminders: readonly CalendarReminder[],
  now: Date,
): Promise<number | undefined> {
  const events = reminders.map(reminder => eventAfter(now, reminder));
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

/** Writes the coming year of donations into the donor's calendar, however often it is pressed, and tells what came of it. */
export const takeReminders = actHere(
  (run, calendar: Calendar = phoneCalendar, now: Date = new Date(), reminders: typeof calendarData = calendarData) =>
    run.turns.alone('calendar', async () => {
      const texts = appStrings.season;
      try {
        if (!(await calendar.mayUse())) return await openAppSettings();
        run.sessionRecording.logEvent('Add to my calender');
        const missing = await writeMissing(calendar, reminders, now);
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
