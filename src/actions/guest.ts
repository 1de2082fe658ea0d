import type { BasketInsertReply } from '../services/records/basket';
import type { Run } from '../store/run';
import { getNewTempDonorId, loginPropChanged } from './session';

const hasOwner = ({ getState }: Run) => {
  const { donorId, tempDonorId } = getState().auth;
  return Boolean(donorId || tempDonorId);
};

/**
 * A guest's basket is filed under their id, and without one it belongs to nobody. Gets one if need be; false when there
 * is none to be had.
 */
export async function ensureBasketOwner(run: Run): Promise<boolean> {
  if (!hasOwner(run)) await run.dispatch(getNewTempDonorId());
  return hasOwner(run);
}

/**
 * The service may have filed a line under another guest id than the one it was sent with. Kept beside a donor who has
 * signed in meanwhile, the id brings the line into the donor's basket later.
 */
export async function adoptGuestId(
  { dispatch, getState, storage }: Run,
  { TempDonorId }: Pick<BasketInsertReply, 'TempDonorId'>,
): Promise<void> {
  if (!TempDonorId) return;
  const tempDonorId = String(TempDonorId);
  const { auth } = getState();
  if (!auth.donorId && String(auth.tempDonorId) === tempDonorId) return;
  await storage.set('tempDonorId', tempDonorId);
  dispatch(loginPropChanged('tempDonorId', tempDonorId));
}

/** A guest id still kept beside a donor means that the guest's lines never reached the donor's basket. */
export async function mergeGuestBasket({ api, getState, storage }: Run): Promise<void> {
  const { donorId } = getState().auth;
  const guestId = donorId && (await storage.get('tempDonorId'));
  if (donorId && guestId) await api.MergeDonorBasket(guestId, donorId);
}
