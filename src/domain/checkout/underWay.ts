import type { Run } from '../../store/run';
import { cartPropChanged } from '../giving/basket';
import { idsIn } from '../giving/giving';

const KEY = 'linesUnderWay';

/** Once an order has gone to the bank, it can still be paid for this long. */
export const BANK_TIME = 5 * 60_000;
/** So long when the donor pays on a page outside the app. */
export const PAGE_TIME = 10 * 60_000;

const DAY = 24 * 60 * 60_000;

/** Until when each basket line may still be charged, by its id. */
type UnderWay = Record<string, number>;

/** The device remembers it: an app that was closed while paying still knows. */
async function read({ getState, storage }: Run): Promise<UnderWay> {
  const kept = await storage.get(KEY).catch(() => null);
  try {
    return kept ? JSON.parse(kept) : (getState().cart.underWay ?? {});
  } catch {
    return {};
  }
}

async function keep(run: Run, lines: UnderWay): Promise<void> {
  const left = Object.fromEntries(Object.entries(lines).filter(([, until]) => until > Date.now() - DAY));
  run.dispatch(cartPropChanged('underWay', left));
  await run.storage.set(KEY, JSON.stringify(left)).catch(() => undefined);
}

const each = (ids: string, until: number): UnderWay => Object.fromEntries(idsIn(ids).map(id => [id, until]));

/** To be noted before an order leaves the app. */
export const sendOff = async (run: Run, ids: string, time: number): Promise<void> =>
  keep(run, { ...(await read(run)), ...each(ids, Date.now() + time) });

/** It is certain that the order won't be charged any more. */
export const callOff = async (run: Run, ids: string): Promise<void> =>
  keep(run, { ...(await read(run)), ...each(ids, 0) });

/** The same for whatever has been sent off. */
export const callOffAll = (run: Run): Promise<void> => keep(run, {});

/** Whether an order for any of these lines has gone out, and the basket has not told yet what became of it. */
export async function isUnsettled(run: Run, ids: string): Promise<boolean> {
  const lines = await read(run);
  return idsIn(ids).some(id => id in lines);
}

/** Whether such an order may still be charged. A phone's clock that was set back meanwhile makes it no longer. */
export async function isUnderWay(run: Run, ids: string): Promise<boolean> {
  const lines = await read(run);
  const left = Math.max(...idsIn(ids).map(id => (lines[id] ?? 0) - Date.now()));
  return left > 0 && left <= PAGE_TIME;
}
