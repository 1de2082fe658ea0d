import { roundMoney } from '../../theme/format';

/** Nothing is left to give: neither less nor more than was needed has come in. */
export const isFunded = (paid: number, total: number): boolean => total - paid === 0;

/** Which part of the total has come in; more than 1 when donors gave more than was needed. */
export const fundedShare = (paid: number, total: number): number => (total > 0 ? paid / total : 0);

export const fundedPercent = (paid: number, total: number): number => Math.round(100 * fundedShare(paid, total));

/** What is paid, needed and left, in units of the item; cards show whole units. */
export function fundedUnits(paid: number, total: number, price: number, whole: boolean) {
  const units = (amount: number) => (whole ? Math.round(amount / price) : roundMoney(amount / price));
  return { paid: units(paid), needed: units(total), remaining: units(total - paid) };
}
