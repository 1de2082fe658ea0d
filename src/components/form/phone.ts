import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { latinDigits } from '../../theme/format';
import { type Country, countryOf } from './countries';
import { typedDigits } from './typedDigits';

/** What stands in a phone field. */
export interface Phone {
  /** ISO code of the country that the field shows: the number's own. */
  country: string;
  /** As they were typed, maybe with a 0 or a calling code before them: `dialled` tells what goes out. */
  digits: string;
  /** Where the next number is from, if it doesn't say: the country that the donor has chosen, or else that of most. */
  home: string;
}

export const noPhone: Phone = { country: 'QA', digits: '', home: 'QA' };

export const inCountry = (phone: Phone, { iso }: Country): Phone => ({ ...phone, country: iso, home: iso });

/** The number that a text names, from the given country unless it says otherwise. */
function find(text: string, country: string) {
  const read = parsePhoneNumberFromString(text, country as CountryCode);
  if (!read?.country || read.isValid()) return read;
  // Some were kept with their calling code twice.
  const inner = parsePhoneNumberFromString(read.nationalNumber, read.country);
  return inner?.isValid() ? inner : read;
}

/** Whether the numbering plan of the country has such a number. */
export const canExist = ({ digits, country }: Phone): boolean => find(digits, country)?.isValid() ?? false;

/** The number as the service takes it, with its country beside it. */
export function dialled({ digits, country }: Phone): { mobile: string; callingCode: string } {
  const found = find(digits, country);
  if (found?.isValid()) return { mobile: found.nationalNumber, callingCode: found.countryCallingCode };
  return { mobile: digits, callingCode: countryOf(country).callingCode };
}

/**
 * Reads a whole number as people note it down. One in international form brings its country along; any other belongs to
 * the field's home, or else to the country of most donors.
 */
export function readPhone(text: string, { home }: Phone = noPhone): Phone {
  const readings = [home, noPhone.home].map(near => find(text, near));
  const read = readings.find(reading => reading?.isValid()) ?? readings.find(Boolean);
  if (!read?.country) return { country: home, digits: typedDigits(text), home };
  return { country: read.country, digits: read.nationalNumber, home };
}

/** A number that names its country begins so. A "+" is kept like this: in Arabic it would stand behind the number. */
const ABROAD = '00';

/** Fewer new characters at once are typed; a phone that is busy tells of several together. */
const PASTED = 5;

/** How much of a text wasn't there before. */
function countNew(text: string, before: string): number {
  const longest = Math.min(text.length, before.length);
  let start = 0;
  while (start < longest && text[start] === before[start]) start++;
  let end = 0;
  while (end < longest - start && text.at(-1 - end) === before.at(-1 - end)) end++;
  return text.length - start - end;
}

/**
 * What a field holds once its text has changed. What comes at once is read as a whole number, and so is one that names
 * its country, as soon as it is there. What else is typed stays as it is, since half a number looks like another
 * country's.
 */
export function edited(phone: Phone, text: string): Phone {
  if (countNew(text, phone.digits) >= PASTED) return readPhone(text, phone);
  const digits = typedDigits(latinDigits(text).replace(/^\D*\+/, ABROAD));
  const abroad = digits.startsWith(ABROAD) ? `+${digits.slice(ABROAD.length)}` : '';
  if (find(abroad, phone.home)?.isValid()) return readPhone(abroad, phone);
  // The country that came with a number leaves with it, also when the next one is typed over it.
  const isAnother = digits.length < 2 && phone.digits.length !== 2;
  return { ...phone, digits, country: isAnother ? phone.home : phone.country };
}
