import { flags } from './refused';

/** What the donor wants to be told of. */
const wish = /OptIn$/;
/** Prices, costs, what has been paid and what remains. */
const sum = /Amount|Price|Cost|Deposit|Payments$|^(Paid|Remaining|Collected|Total)$/;
const number = /^-?\d+(\.\d+)?$/;

/** The service writes some flags and sums as texts: beyond this, the same field has the same type in all answers. */
export function typed(name: string, text: string): string | number | boolean {
  if ((flags.has(name) || wish.test(name)) && /^(true|false)$/i.test(text)) return text.toLowerCase() === 'true';
  return number.test(text) && sum.test(name) ? Number(text) : text;
}
