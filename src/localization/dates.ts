import { isRTL } from '../platform/layoutDirection';

/** The digits are those of all other figures, also on iPhones, which choose them by the country alone. */
const ARABIC = 'ar-AE-u-nu-latn';

/** Writes a moment of the service, an ISO text, as donors read it; nothing for one that can't be read. */
const writer = (english: string, parts: Intl.DateTimeFormatOptions) => {
  const format = new Intl.DateTimeFormat(isRTL ? ARABIC : english, parts);
  return (moment: string): string => {
    const date = new Date(moment);
    return Number.isNaN(date.getTime()) ? '' : format.format(date);
  };
};

const inWords = (parts: Intl.DateTimeFormatOptions) => {
  const format = new Intl.DateTimeFormat(isRTL ? ARABIC : 'en-GB', { ...parts, timeZone: 'UTC' });
  return (date: number) => format.format(date);
};

/** "January" for 0. */
export const monthName = (month: number): string => inWords({ month: 'long' })(Date.UTC(2027, month, 1));

/** Of a week that begins on Sunday, as the first of August 2027 is one. */
export const weekdayLetters = (): string[] =>
  Array.from({ length: 7 }, (_, index) => Date.UTC(2027, 7, 1 + index)).map(inWords({ weekday: 'narrow' }));

/** "05 January" */
export const dayAndMonth = writer('en-GB', { day: '2-digit', month: 'long' });

/** "03:45 PM" */
export const timeOfDay = writer('en-US', { hour: '2-digit', minute: '2-digit', hour12: true });
