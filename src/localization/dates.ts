import { isRTL } from '../platform/layoutDirection';

/** Writes a moment of the service, an ISO text, as donors read it; nothing for one that can't be read. */
const writer = (arabic: string, english: string, parts: Intl.DateTimeFormatOptions) => {
  const format = new Intl.DateTimeFormat(isRTL ? arabic : english, parts);
  return (moment: string): string => {
    const date = new Date(moment);
    return Number.isNaN(date.getTime()) ? '' : format.format(date);
  };
};

/** "05 January" */
export const dayAndMonth = writer('ar-SA-u-ca-gregory', 'en-GB', { day: '2-digit', month: 'long' });

/** "03:45 PM" */
export const timeOfDay = writer('ar-SA', 'en-US', { hour: '2-digit', minute: '2-digit', hour12: true });
