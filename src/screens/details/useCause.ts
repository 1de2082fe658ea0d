import { fetchMosque, showCause } from '../../domain/catalogue/details';
import { type DonationKind, DonationType } from '../../domain/common/kinds';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { type ListingItem, requestFor } from './cause';

/** A cause that can be given to, or one that the service doesn't know any more. */
type Cause = { record: ProjectItem; kind: DonationKind } | 'gone';

/**
 * Loads a cause and keeps it. The donation pages read the one cause in the store: whenever this page comes to the
 * front it puts its own there, whatever was opened above it.
 */
export function useCause(item: ListingItem, campaignId: Id | null | undefined) {
  const dispatch = useAppDispatch();
  const request = requestFor(item, campaignId);
  const cause = useLoaded<Cause>(request.join(), async () => {
    const record = await dispatch(fetchMosque(...request));
    const kind = DonationType(record, item.IsPrivateProject);
    if (record && kind) return { record, kind };
    return record && 'gone';
  });
  useScreenFocus(() => {
    if (cause.data && cause.data !== 'gone') dispatch(showCause(cause.data.record));
  });
  return cause;
}
