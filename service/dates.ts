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

export const endOfDay = (time: number) => time + DAY - 1;
