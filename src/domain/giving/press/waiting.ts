import type { Run } from '../../../store/run';
import type { WaitingDonation } from '../../../store/slices/cart';
import { keptList } from '../keptList';
import { type Attempt, isHeld, linesOf } from './attempt';

/*
 * Who turns back from paying may come again on another page or day. What waits for them in the basket is remembered by
 * what it is for and for whom: the next press for the same goes on from there, and nobody gives twice.
 */

const donations = keptList('waitingDonations');

/** As many as a donor may still have in mind. */
const MOST = 20;

const isFor =
  (purposes: readonly string[]) =>
  ({ purposes: own }: WaitingDonation): boolean =>
    own.some(purpose => purposes.includes(purpose));

/** Adds to a page's attempt what has come back unpaid from others. */
export async function takeUp(run: Run, attempt: Attempt, purposes: readonly string[]): Promise<void> {
  const waiting = await donations.read(run);
  const known = waiting.flatMap(({ lines }) => lines.flatMap(linesOf));
  // Another page may have left it in the basket for good.
  const own = attempt.entries.filter(entry => !entry.isWaiting || linesOf(entry).some(id => known.includes(id)));
  const ids = own.flatMap(linesOf);
  const others = waiting
    .filter(isFor(purposes))
    .flatMap(({ lines }) => lines)
    .filter(line => !linesOf(line).some(id => ids.includes(id)));
  attempt.entries = [
    ...own,
    ...others.map(({ amount, ...line }) => ({ ...line, mark: { amount }, isWaiting: true as const })),
  ];
}

/** Before an attempt leads on: to pay, or to a basket where it stays for good. */
export async function leadOn(run: Run, attempt: Attempt, purposes: readonly string[], toPay = false): Promise<void> {
  const held = attempt.entries.filter(isHeld);
  for (const entry of held) entry.isWaiting = toPay;
  const lines = held.map(({ key, mark, reply, isFound, productId }) => ({
    key,
    amount: mark.amount,
    reply,
    isFound,
    productId,
  }));
  await donations.change(run, waiting => [
    ...waiting.filter(donation => !isFor(purposes)(donation)).slice(1 - MOST),
    ...(toPay && purposes.length > 0 ? [{ purposes, lines }] : []),
  ]);
}

/** Somebody comes for the money: whatever is in the basket stays there. */
export const forgetWaiting = (run: Run): Promise<void> => donations.change(run, () => []);
