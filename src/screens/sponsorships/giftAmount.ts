import { LEAST_PAYMENT } from '../../localization/leastPayment';
import { latinDigits } from '../../theme/format';

/** The gift that a typed text means: its leading whole number, and never less than the least. NaN where it holds none. */
export function giftAmount(text: string): number {
  const amount = Number.parseInt(latinDigits(text), 10);
  return text === '' || amount < LEAST_PAYMENT ? LEAST_PAYMENT : amount;
}
