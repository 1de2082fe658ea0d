import type { Run } from '../../store/run';
import { idsIn } from '../giving/giving';
import { mergeGuestBasket, unmergedGuest } from '../session/guest';
import { basketTotals, linesOf } from './basketLines';
import { readBasket } from './basketNow';
import { inTime } from './patience';

/**
 * The service says no as well where it turns the question down, and of a guest's lines that it doesn't know as the
 * donor's yet.
 */
async function ask(run: Run, ids: string): Promise<boolean | undefined> {
  await mergeGuestBasket(run);
  const { IsSuccess, Message } = (await inTime(run, run.api.PayOnlyByCreditCard(ids))) ?? {};
  if (IsSuccess) return true;
  return IsSuccess === false && !Message && !(await unmergedGuest(run)) ? false : undefined;
}

/** Whether these lines need a credit card, as what comes back does: the service says so, or else the basket tells. */
export async function findCardOnly(run: Run, ids: string): Promise<boolean | undefined> {
  const said = await ask(run, ids);
  if (said !== undefined) return said;
  const basket = await readBasket(run);
  const lines = Array.isArray(basket) ? linesOf(basket, idsIn(ids)) : [];
  return lines.length > 0 ? basketTotals(lines).ReccurentAmount > 0 : undefined;
}
