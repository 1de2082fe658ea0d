import type { Run } from '../../store/run';
import type { Refusal, SentOrder } from '../../store/slices/cart';
import { idsIn } from './giving';
import { keptList } from './keptList';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** How long an order can still be paid after it has left the app, by who works on it. */
const lifetimes: Record<SentOrder['by'], number> = { bank: 5 * MINUTE, page: 10 * MINUTE };

const orders = keptList('sentOrders');

/**
 * An app that was closed while paying still knows. An order without a time by the service, or with one that lies ahead,
 * was dated by a wrong clock: it counts as sent now.
 */
async function read(run: Run): Promise<readonly SentOrder[]> {
  const now = run.api.now();
  const isAhead = ({ sentAt = Number.POSITIVE_INFINITY }: SentOrder) => now !== undefined && sentAt > now;
  if ((await orders.read(run)).some(isAhead))
    await orders.change(run, sent => sent.map(order => (isAhead(order) ? { ...order, sentAt: now } : order)));
  return orders.read(run);
}

/** After a day, nobody asks any more what became of an order. */
export function isOfToday({ api }: Run, { sentAt }: SentOrder): boolean {
  const now = api.now();
  return now === undefined || sentAt === undefined || sentAt > now - DAY;
}

async function change(run: Run, to: (sent: readonly SentOrder[]) => SentOrder[]): Promise<void> {
  await read(run);
  await orders.change(run, sent => to(sent).filter(order => isOfToday(run, order)));
}

const isSame = (order: SentOrder) => (other: SentOrder) => other.id === order.id && other.ids === order.ids;

/** To be noted before an order leaves the app, and again whenever the donor has gone on with it: its time begins anew. */
export async function sendOff(run: Run, ids: string, by: SentOrder['by'], id = Math.random()): Promise<SentOrder> {
  const order = { id, ids, by, sentAt: run.api.now() };
  await change(run, orders => [...orders.filter(other => !isSame(order)(other)), order]);
  return order;
}

/** Keeps what the bank has said, until the basket confirms it. */
export const refuse = (run: Run, order: SentOrder, { message, checkoutId }: Refusal): Promise<void> =>
  change(run, orders =>
    orders.map(each => (isSame(order)(each) ? { ...each, refusal: { message, checkoutId } } : each)),
  );

/** Forgets orders that certainly won't be charged any more. */
export const callOff = (run: Run, ended: readonly SentOrder[]): Promise<void> =>
  change(run, orders => orders.filter(order => !ended.some(isSame(order))));

/** The orders that have gone out for any of these lines, and of which the basket has not told yet what became. */
export async function sentFor(run: Run, ids: string): Promise<SentOrder[]> {
  const lines = idsIn(ids);
  return (await read(run)).filter(order => idsIn(order.ids).some(id => lines.includes(id)));
}

/** The orders that a donor has left this phone's app to pay on a page outside it, and that nothing has ended since. */
export const goneToPay = async (run: Run): Promise<SentOrder[]> => (await read(run)).filter(({ by }) => by === 'page');

/** While the service's time isn't known, any order that wasn't refused may still be charged. */
export function mayBeCharged({ api }: Run, { by, sentAt, refusal }: SentOrder): boolean {
  const now = api.now();
  return !refusal && (now === undefined || sentAt === undefined || now < sentAt + lifetimes[by]);
}

/** The orders by which one of these lines may still be charged. */
export const pendingFor = async (run: Run, ids: string): Promise<SentOrder[]> =>
  (await sentFor(run, ids)).filter(order => mayBeCharged(run, order));

/** All lines of the orders by which one of these may still be charged. */
export const linesBeingPaid = async (run: Run, ids: readonly string[]): Promise<string[]> =>
  (await pendingFor(run, ids.join())).flatMap(order => idsIn(order.ids));
