import type { Run } from '../../store/run';
import { idOf, loadBasket } from '../giving/basket';
import { idsIn } from '../giving/giving';
import { inTime } from './patience';

/** The ids in the donor's or guest's basket as it is now; nothing when the service does not say. */
export async function loadIds(run: Run): Promise<string[] | undefined> {
  const lines = await inTime(run, loadBasket(run));
  return Array.isArray(lines) ? lines.map(idOf) : undefined;
}

export type Left = 'all' | 'some' | 'none';

/** How much of an order is still to be paid. A payment takes all of its lines out of the basket, or none. */
export function leftOf(ids: string, basket: readonly string[]): Left {
  const ordered = idsIn(ids);
  const left = ordered.filter(id => basket.includes(id));
  if (left.length === ordered.length) return 'all';
  return left.length ? 'some' : 'none';
}
