import type { Run } from '../../../store/run';
import type { WaitingDonation } from '../../../store/slices/cart';
import { idsIn } from '../giving';
import { keptList } from '../keptList';
import { type Attempt, hasLine, isHeld, lineIdsOf } from './attempt';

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

type Line = Parameters<typeof lineIdsOf>[0];

function isAmong(lines: readonly Line[], line: Line): boolean {
  const ids = lines.flatMap(lineIdsOf);
  return lineIdsOf(line).some(id => ids.includes(id));
}

/** Adds to a page's attempt what has come back unpaid from others, and gives all that was remembered for the same. */
export async function takeUp(run: Run, attempt: Attempt, purposes: readonly string[]): Promise<WaitingDonation[]> {
  const waiting = await donations.read(run);
  const known = waiting.flatMap(({ lines }) => lines);
  // Another page may have left it in the basket for good.
  attempt.entries = attempt.entries.filter(entry => !entry.isWaiting || isAmong(known, entry));
  const takenUp = waiting.filter(isFor(purposes));
  for (const { amount, ...line } of takenUp.flatMap(({ lines }) => lines))
    if (!isAmong(attempt.entries, line))
      attempt.entries = [...attempt.entries, { ...line, mark: { amount }, isWaiting: true }];
  return takenUp;
}

/**
 * Before an attempt leads on: to pay, or to a basket where it stays for good. It takes the place of what it has taken up;
 * what a slower press has put in since waits, too.
 */
export async function leadOn(
  run: Run,
  attempt: Attempt,
  { purposes, takenUp, toPay = false }: { purposes: readonly string[]; takenUp: WaitingDonation[]; toPay?: boolean },
): Promise<void> {
  // Another day couldn't tell whether the basket still holds what no answer has named.
  const held = attempt.entries.filter(isHeld).filter(hasLine);
  for (const entry of held) entry.isWaiting = toPay;
  const lines = held.map(({ key, mark, reply, isFound, productId }) => ({
    key,
    amount: mark.amount,
    reply,
    isFound,
    productId,
  }));
  await donations.change(run, waiting => [
    ...waiting.filter(donation => !takenUp.includes(donation)).slice(1 - MOST),
    ...(toPay && lines.length > 0 ? [{ purposes, lines }] : []),
  ]);
}

/** Somebody comes for the money: whatever is in the basket stays there. */
export const forgetWaiting = (run: Run): Promise<void> => donations.change(run, () => []);

/** What has been paid waits no more: the same again is another donation. */
export function forgetPaid(run: Run, ids: string): Promise<void> {
  const paid = idsIn(ids);
  return donations.change(run, waiting =>
    waiting.filter(({ lines }) => !lines.flatMap(lineIdsOf).every(id => paid.includes(id))),
  );
}
