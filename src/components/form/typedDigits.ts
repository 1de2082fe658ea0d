import { latinDigits, onlyDigit } from '../../theme/format';

/** A longer amount is a slip of the finger, and no sum that anybody gives by phone. */
const AMOUNT_DIGITS = 9;

/** The digits of a typed text, whatever keyboard wrote them. */
export const typedDigits = (text: string): string => latinDigits(text).replace(/\D/g, '');

/** A comma before three digits, in either script, groups them; any other stands for the decimal point. */
const GROUPING = /[,٬،](?=\d{3}(?!\d))/g;
/** Ends a word, not a number. */
const FULL_STOP = /[.٫,٬،](?!\d)/g;
const DECIMAL_POINT = /[.٫,٬،]/;

/** The whole number that a donor typed; 0 when there is none. What follows a decimal point is no part of it. */
export function typedAmount(text: string, round: (amount: number) => number = Math.trunc): number {
  const plain = latinDigits(text).replace(GROUPING, '').replace(FULL_STOP, '');
  const [whole = '', fraction = ''] = plain.split(DECIMAL_POINT).map(typedDigits);
  return round(onlyDigit(whole.slice(0, AMOUNT_DIGITS)) + Number(`0.${fraction}0`));
}
