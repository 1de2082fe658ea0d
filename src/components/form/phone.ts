import { isValidPhoneNumber } from 'libphonenumber-js/min';
import type { Country } from './countries';

/** What every phone field accepts, calling code included. */
export const PhoneNumberPattern = /^(\+?\d{0,4})?\s?-?\s?(\(?\d{3}\)?)\s?-?\s?(\(?\d{3}\)?)\s?-?\s?(\(?\d{4}\)?)?$/;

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
