import { fetchMirelDetails } from '../../domain/mirel/ownCampaigns';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { Id } from '../../services/records/replies';

/** One of the donor's campaigns: an answer about another one never comes in its place. */
export function useCampaign(projectId: Id) {
  const dispatch = useAppDispatch();
  const load = async () => {
    const reply = await dispatch(fetchMirelDetails(projectId));
    return reply ? reply.Data?.Project : reply;
  };
  return useLoaded(load, { ages: true });
}
