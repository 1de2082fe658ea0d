import { within } from '../../platform/wait';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { BasketLine } from '../../services/records/basket';
import { act, type Run } from '../../store/run';
import { itemIdOf } from '../common/item';
import { isBasketNew, mergeAgain, TIDYING, unmergedGuest } from '../session/guest';
import { idOf } from './basket';
import { linesBeingPaid } from './sentOrders';

/*
 * Nobody sponsors a person twice, and the service refuses to put one into a basket again. But it can't know that a guest
 * is a donor whose own basket holds the person already: a sign-in would leave both lines there, each paid every month.
 */

/** Neither a sign-in nor the basket waits longer for one answer. Without it, all stays as it is. */
const PATIENCE = 5_000;

const inTime = <Answer>(run: Run, answer: Promise<Answer>) => within(run.wait(PATIENCE), answer);

/** Of somebody new: gifts and months for a person who is sponsored already are paid besides. */
const isSponsorship = ({ PaidThroughId, IsNew, IsGift }: BasketLine) =>
  Number(PaidThroughId) === projectTypesPaidThroughID.sponsorshipsProject && Number(IsNew) === 1 && !IsGift;

const sponsorshipsIn = (lines: readonly BasketLine[] | undefined) =>
  Array.isArray(lines) ? lines.filter(isSponsorship) : [];

/** To be noted before the baskets are joined: afterwards nobody can tell whose line is whose. */
export async function guestSponsorships(run: Run): Promise<BasketLine[]> {
  if (!run.getState().auth.tempDonorId || isBasketNew(run)) return [];
  return sponsorshipsIn(await inTime(run, run.api.GetUnregisteredDonorBasket()));
}

const isForSame = (one: BasketLine, other: BasketLine) =>
  Boolean(itemIdOf(one)) && one.ItemId === other.ItemId && one.PaidForId === other.PaidForId;

/** The donor's earlier lines for people whom they have chosen again as a guest, if both lines are there. */
function doublesIn(basket: readonly BasketLine[], chosen: readonly BasketLine[]): BasketLine[] {
  const ids = chosen.map(idOf);
  const isLast = (line: BasketLine) => ids.includes(idOf(line));
  const last = basket.filter(line => isLast(line) && line.IsAvailable);
  return basket.filter(line => !isLast(line) && last.some(other => isForSame(line, other)));
}

/** True once nothing is left to do: the basket tells, whatever became of the answers before. */
async function tidy(run: Run, chosen: readonly BasketLine[]): Promise<boolean> {
  await inTime(run, mergeAgain(run));
  const basket = (await unmergedGuest(run)) ? undefined : await inTime(run, run.api.GetDonorBasket());
  if (!basket) return false;
  const doubles = doublesIn(sponsorshipsIn(basket), chosen).map(idOf);
  const charged = await linesBeingPaid(run, doubles);
  const free = doubles.filter(id => !charged.includes(id));
  if (free.length === 0) return true;
  const reply = await inTime(run, run.api.DeleteFromBasket(free.map(id => `,${id}`).join('')));
  return Boolean(reply?.Result);
}

const PAUSE = 1_000;

/**
 * Once the baskets are joined, what was chosen last takes the place of what waited. Whatever may still be charged stays.
 * The service may turn everybody away for some seconds, and later nobody looks for doubles any more.
 */
export const sponsorOnce = act(async (run, chosen: readonly BasketLine[]): Promise<void> => {
  if (chosen.length === 0) return;
  let isLate = false;
  void run.wait(PATIENCE).then(() => {
    isLate = true;
  });
  await run.turns.alone(TIDYING, async () => {
    while (!(await tidy(run, chosen)) && !isLate) await run.wait(PAUSE);
  });
});
