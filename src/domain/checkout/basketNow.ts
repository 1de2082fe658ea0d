import type { BasketLine } from '../../services/records/basket';
import type { Run } from '../../store/run';
import { hasSessionEnded } from '../../store/selectors';
import { roundMoney } from '../../theme/format';
import { loadBasket } from '../giving/basket';
import { type Charge, idsIn } from '../giving/giving';
import { basketTotals, linesOf } from './basketLines';
import { inTime } from './patience';

/** The donor's or guest's basket as it is now; nothing when the service does not say. */
export async function readBasket(run: Run): Promise<BasketLine[] | 'signedOut' | undefined> {
  const basket = await inTime(run, loadBasket(run));
  return basket ?? (hasSessionEnded(run.getState()) ? 'signedOut' : undefined);
}

/**
 * How much of an order is still to be paid. A payment takes all of its lines out of the basket, or none; others may
 * have completed a cause since, or changed what it costs.
 */
export function leftOf({ ids, amount }: Charge, basket: readonly BasketLine[]): 'all' | 'some' | 'none' {
  const ordered = idsIn(ids);
  const left = linesOf(basket, ordered);
  if (left.length === 0) return 'none';
  const isWhole = left.length === ordered.length && basketTotals(left).amount === roundMoney(amount);
  return isWhole ? 'all' : 'some';
}
