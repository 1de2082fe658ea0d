import type { Run } from '../../store/run';
import type { Refusal, SentOrder } from '../../store/slices/cart';
import { cartPropChanged } from '../giving/basket';
import { idsIn } from '../giving/giving';

const KEY = 'sentOrders';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** How long an order can still be paid after it has left the app, by who works on it. */
const lifetimes: Record<SentOrder['by'], number> = { bank: 5 * MINUTE, page: 10 * MINUTE };

const known = ({ getState }: Run) => getState().cart.sentOrders;
const learn = (run: Run, orders: readonly SentOrder[]) => run.dispatch(cartPropChanged('sentOrders', orders));

function parse(kept: string | null): SentOrder[] {
  try {
    return JSON.parse(kept ?? '[]');
  } catch {
    return [];
  }
}

/** The device remembers them: an app that was closed while paying still knows. */
async function read(run: Run): Promise<readonly SentOrder[]> {
  const kept = known(run) ? null : await run.storage.get(KEY).catch(() => null);
  if (!known(run)) learn(run, parse(kept));
  return known(run) ?? [];
}

async function change(run: Run, to: (orders: readonly SentOrder[]) => SentOrder[]): Promise<void> {
  await read(run);
  const orders = to(known(run) ?? []).filter(({ until }) => until > Date.now() - DAY);
  learn(run, orders);
  await run.storage.set(KEY, JSON.stringify(orders)).catch(() => undefined);
}

/** To be noted before an order leaves the app. */
export async function sendOff(run: Run, ids: string, by: SentOrder['by']): Promise<SentOrder> {
  const order = { ids, by, until: Date.now() + lifetimes[by] };
  await change(run, orders => [...orders, order]);
  return order;
}

/** Keeps what the bank has said, until the basket confirms it. */
export const refuse = (run: Run, order: SentOrder, { message, checkoutId }: Refusal): Promise<void> =>
  change(run, orders =>
    orders.map(each => (each === order ? { ...order, until: Date.now(), refusal: { message, checkoutId } } : each)),
  );

/** It is certain that these won't be charged any more. */
export const callOff = (run: Run, ended: readonly SentOrder[]): Promise<void> =>
  change(run, orders => orders.filter(order => !ended.includes(order)));

/** The orders that have gone out for any of these lines, and of which the basket has not told yet what became. */
export async function sentFor(run: Run, ids: string): Promise<SentOrder[]> {
  const lines = idsIn(ids);
  return (await read(run)).filter(order => idsIn(order.ids).some(id => lines.includes(id)));
}

/** A phone's clock that was set back meanwhile makes it no longer. */
export function mayBeCharged({ until, by }: SentOrder): boolean {
  const left = until - Date.now();
  return left > 0 && left <= lifetimes[by];
}
