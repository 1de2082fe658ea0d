export const DAY = 24 * 60 * 60 * 1000;

export const daysAgo = (now: number, days: number) => now - days * DAY;

/** 2027-01-31T09:30:00 */
export const isoDate = (time: number) => new Date(time).toISOString().slice(0, 19);

/** 31/01/2027 */
export const shortDate = (time: number) => new Date(time).toISOString().slice(0, 10).split('-').reverse().join('/');

/** Reads the month-first dates that the app sends; nothing when there is none. */
export function readDate(text: string | undefined): number | undefined {
  const [, month, day, year] = /^(\d+)\/(\d+)\/(\d+)$/.exec(text ?? '') ?? [];
  return year ? Date.UTC(Number(year), Number(month) - 1, Number(day)) : undefined;
}

/** The 14th of the month, as many birthdays ago as the person is old. */
export function birthDate(now: number, { age, birthMonth }: { age: number; birthMonth: number }) {
  const today = new Date(now);
  const isAhead = Date.UTC(today.getUTCFullYear(), birthMonth - 1, 14) > now;
  return Date.UTC(today.getUTCFullYear() - age - (isAhead ? 1 : 0), birthMonth - 1, 14);
}

export const endOfDay = (time: number) => time + DAY - 1;
