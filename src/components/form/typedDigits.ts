import { latinDigits, onlyDigit } from '../../theme/format';

/** A longer amount is a slip of the finger, and no sum that anybody gives by phone. */
const AMOUNT_DIGITS = 9;

/** The digits of a typed text, whatever keyboard wrote them. */
export const typedDigits = (text: string): string => latinDigits(text).replace(/\D/g, '');

/** The whole number of riyals that a donor typed; 0 when there is none. */
export const typedAmount = (text: string): number => onlyDigit(typedDigits(text).slice(0, AMOUNT_DIGITS));
