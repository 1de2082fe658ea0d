/** A day as "2027-01-31": such texts sort as the days do. */
export type Day = string;

export interface Period {
  from: Day;
  to: Day;
}

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The day of a moment, where the donor is. */
const dayOf = (time: number | Date): Day => {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
};

/** The charity dates its receipts in Qatar, at UTC+3: west of it, tonight's may be tomorrow's. */
const behindQatar = (time: number) => Math.max(new Date(time).getTimezoneOffset() + 180, 0) * MINUTE;

export const lastThirtyDays = (now = Date.now()): Period => ({
  from: dayOf(now - 30 * DAY),
  to: dayOf(now + behindQatar(now)),
});

/** Writes a day, or the day of a moment as the service names it, as in "DD/MM/YYYY": with the same digits everywhere. */
export function writeDay(day: Day, pattern: string): string {
  const [, year, month, date] = /^(\d{4})-(\d\d)-(\d\d)/.exec(day) ?? [];
  if (!year || !month || !date) return day;
  return pattern.replace('DD', date).replace('MM', month).replace('YYYY', year);
}

/** The days of a month for a calendar whose weeks begin on Sunday; nothing before the first. */
export function daysOfMonth(year: number, month: number): (Day | undefined)[] {
  const first = new Date(Date.UTC(year, month, 1)).getUTCDay();
  const count = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const days = Array.from({ length: count }, (_, index) => dayAt(year, month, index + 1));
  return [...Array.from({ length: first }, () => undefined), ...days];
}

const dayAt = (year: number, month: number, date: number): Day =>
  new Date(Date.UTC(year, month, date)).toISOString().slice(0, 10);
