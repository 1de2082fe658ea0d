import type { Run } from '../store/run';
import { isSignedIn } from '../store/selectors';
import { idOf } from './basket';
import { inTime } from './patience';

export const idsIn = (ids: string): string[] => ids.split(',').filter(Boolean);

/** The ids in the donor's or guest's basket as it is now; nothing when the service does not say. */
export async function loadIds(run: Run): Promise<string[] | undefined> {
  const { api, getState } = run;
  const load = isSignedIn(getState()) ? api.GetDonorBasket : api.GetUnregisteredDonorBasket;
  const lines = await inTime(run, load());
  return Array.isArray(lines) ? lines.map(idOf) : undefined;
}

/** Whether all of these are still to be paid. */
export const holdsAll = (basket: readonly string[], ids: string): boolean =>
  idsIn(ids).every(id => basket.includes(id));
