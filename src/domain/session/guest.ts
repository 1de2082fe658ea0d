import type { BasketInsertReply } from '../../services/records/basket';
import type { Run } from '../../store/run';
import { donorIdOf, isGuest } from '../../store/selectors';
import { getNewTempDonorId, keepGuestId, loginPropChanged } from './session';

const hasOwner = ({ getState }: Run) => !isGuest(getState()) || Boolean(getState().auth.tempDonorId);

/**
 * A guest's basket is filed under their id, and without one it belongs to nobody. Gets one if need be; false when there
 * is none to be had.
 */
export async function ensureBasketOwner(run: Run): Promise<boolean> {
  if (!hasOwner(run)) await run.turns.alone('guest id', () => run.dispatch(getNewTempDonorId()));
  return hasOwner(run);
}

/** Nothing was ever put into this guest's basket. */
export const isBasketNew = ({ getState }: Run) => isGuest(getState()) && Boolean(getState().auth.isBasketNew);

/**
 * Posts to the basket. The service may file a guest's line under another id than the session's; kept beside a donor who
 * has signed in meanwhile, that id brings the line into the donor's basket later.
 */
export async function postToBasket<Reply extends Pick<BasketInsertReply, 'TempDonorId'>>(
  run: Run,
  post: () => Promise<Reply | null | undefined>,
): Promise<Reply | null | undefined> {
  const { dispatch, getState } = run;
  const wasGuest = isGuest(getState());
  if (isBasketNew(run)) dispatch(loginPropChanged('isBasketNew', false));
  const reply = await post();
  const guestId = wasGuest && reply?.TempDonorId ? String(reply.TempDonorId) : undefined;
  if (guestId && (!isGuest(getState()) || guestId !== String(getState().auth.tempDonorId))) {
    dispatch(loginPropChanged('tempDonorId', guestId));
    await keepGuestId(run, guestId);
  }
  return reply;
}

/**
 * A guest id still kept beside a donor means that the guest's lines never reached the donor's basket. A device that
 * can't be read stops nobody from paying.
 */
export const unmergedGuest = async ({ getState, storage }: Run): Promise<string | null> =>
  isGuest(getState()) ? null : storage.get('tempDonorId').catch(() => null);

/** Merges what a sign-in could not. */
export async function mergeAgain(run: Run): Promise<void> {
  const guestId = await unmergedGuest(run);
  const donorId = donorIdOf(run.getState());
  if (donorId && guestId) await run.api.MergeDonorBasket(guestId, donorId);
}

/** The turn of whoever puts two baskets in order that have become one: nobody reads or pays it before. */
export const TIDYING = 'joined baskets';

export async function mergeGuestBasket(run: Run): Promise<void> {
  await run.turns.ended(TIDYING);
  await mergeAgain(run);
}
