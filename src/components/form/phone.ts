import { type CountryCode, isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { Country } from './countries';
import { typedDigits } from './typedDigits';

/** What every phone field accepts, calling code included. */
const PhoneNumberPattern = /^(\+?\d{0,4})?\s?-?\s?(\(?\d{3}\)?)\s?-?\s?(\(?\d{3}\)?)\s?-?\s?(\(?\d{4}\)?)?$/;

/** A phone number as a donor enters it. */
export interface Phone {
  /** ISO code. */
  country: string;
  /** Digits only, "974". */
  callingCode: string;
  /** Digits only, without the calling code. */
  number: string;
}

export const noPhone: Phone = { country: 'QA', callingCode: '974', number: '' };

export const inCountry = (phone: Phone, { iso, callingCode }: Country): Phone => ({
  ...phone,
  country: iso,
  callingCode,
});

export const hasPhoneForm = ({ callingCode, number }: Phone): boolean =>
  PhoneNumberPattern.test(`+${callingCode}${number}`);

/** Whether the numbering plan of the country has such a number. */
export const canExist = ({ callingCode, number }: Phone): boolean => isValidPhoneNumber(`+${callingCode} ${number}`);

/**
 * Reads a number as people note it down. One in international form brings its country along; any other belongs to the
 * country of the field, or else to that of most donors.
 */
export function readPhone(text: string, { country, callingCode }: Phone): Phone {
  const readings = [country, noPhone.country].map(near => parsePhoneNumberFromString(text, near as CountryCode));
  const read = readings.find(reading => reading?.isValid()) ?? readings.find(Boolean);
  if (!read) return { country, callingCode, number: typedDigits(text) };
  return {
    country: read.country ?? read.getPossibleCountries()[0] ?? country,
    callingCode: read.countryCallingCode,
    number: read.isValid() ? read.nationalNumber : read.nationalNumber.replace(/^0+/, ''),
  };
}
