import { fetchKafalaty } from '../../domain/commitments/sponsorships';
import type { Pages } from '../../hooks/pages';
import { useAppDispatch } from '../../hooks/store';
import { usePages } from '../../hooks/usePages';
import type { sponsoredItem } from '../../services/records/commitments';

/** The donor's sponsorships. What is due may have changed whenever the donor comes back: nothing older is shown for long. */
export function useSponsorships(isOverdueOnly: boolean, isNeedsOnly: boolean): Pages<sponsoredItem> {
  const dispatch = useAppDispatch();
  const list = usePages(() => dispatch(fetchKafalaty(isOverdueOnly, isNeedsOnly)), { ages: true });
  return list.hasFailed ? { ...list, rows: [] } : list;
}
