import { fetchMosque, showCause } from '../../domain/catalogue/details';
import { DonationType } from '../../domain/common/kinds';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { Id } from '../../services/records/replies';
import { type ListingItem, requestFor } from './cause';

/**
 * Loads a cause and keeps it. The donation pages read the one cause in the store: whenever this page comes to the
 * front it puts its own there, whatever was opened above it.
 */
export function useCause(item: ListingItem, campaignId: Id | null | undefined) {
  const dispatch = useAppDispatch();
  const request = requestFor(item, campaignId);
  const cause = useLoaded(request.join(), async () => {
    const record = await dispatch(fetchMosque(...request));
    const kind = DonationType(record, item.IsPrivateProject);
    return record && kind ? { record, kind } : undefined;
  });
  useScreenFocus(() => {
    if (cause.data) dispatch(showCause(cause.data.record));
  });
  return cause;
}
