import { browserStore } from './browserStore';

export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  notes: string;
  /** How many minutes before the start the phone calls attention to it. */
  alerts: readonly number[];
}

/** The calendars of the donor's phone. */
export interface Calendar {
  /** Asks the donor, unless they have answered before. */
  mayUse(): Promise<boolean>;
  /** What any of them holds between two moments. */
  eventsBetween(start: Date, end: Date): Promise<Pick<CalendarEvent, 'title' | 'start' | 'end'>[]>;
  /** The one that the donor writes in; nothing where there is none. */
  findMain(): Promise<string | undefined>;
  add(calendarId: string, event: CalendarEvent): Promise<void>;
}

const EVENTS = 'calendar.events';

type Kept = Omit<CalendarEvent, 'start' | 'end'> & { start: string; end: string };

const kept = (): Kept[] => JSON.parse(browserStore().getItem(EVENTS) ?? '[]');

/** A browser has none: this one keeps what it is told. */
export const phoneCalendar: Calendar = {
  mayUse: async () => true,
  eventsBetween: async (start, end) =>
    kept()
      .map(event => ({ ...event, start: new Date(event.start), end: new Date(event.end) }))
      .filter(event => event.start <= end && event.end >= start),
  findMain: async () => 'browser',
  async add(_calendarId, event) {
    browserStore().setItem(EVENTS, JSON.stringify([...kept(), event]));
  },
};
