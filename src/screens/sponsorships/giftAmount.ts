import { latinDigits } from '../../theme/format';

const LEAST = 10;

/** The gift that a typed text means: its leading whole number, and never less than the least. NaN where it holds none. */
export function giftAmount(text: string): number {
  const amount = Number.parseInt(latinDigits(text), 10);
  return text === '' || amount < LEAST ? LEAST : amount;
}
