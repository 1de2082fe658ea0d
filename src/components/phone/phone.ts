import type { Country } from '../inputs/countries';
import { PhoneNumberPattern } from '../inputs/phoneNumber';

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

/** National numbers by calling code, with the "0" that some countries dial before them. */
const plans: Partial<Record<string, RegExp>> = {
  1: /^[2-9]\d{9}$/,
  20: /^0?\d{8,10}$/,
  44: /^0?\d{9,10}$/,
  90: /^0?\d{10}$/,
  91: /^0?\d{10}$/,
  92: /^0?\d{9,10}$/,
  962: /^0?\d{8,9}$/,
  965: /^\d{8}$/,
  966: /^0?\d{9}$/,
  968: /^\d{8}$/,
  970: /^0?\d{8,9}$/,
  971: /^0?\d{8,9}$/,
  973: /^\d{8}$/,
  974: /^[3-7]\d{7}$/,
};

/** The longest international number has 15 digits. */
const anyNumber = ({ callingCode, number }: Phone) => number.length >= 4 && callingCode.length + number.length <= 15;

/** Whether the country can have such a number. */
export const canExist = (phone: Phone): boolean => plans[phone.callingCode]?.test(phone.number) ?? anyNumber(phone);
