/*
 * Joins four separate loads for one project into a single object: details and track through
 * useLoaded, receipts and media through usePages. Views can take just their part of the FollowUp
 * type, as Receipts does.
 */
import { getProjectAttachments, getProjectDonationHistory } from '../../domain/catalogue/details';
import { loadProjectDetails, loadProjectTrack } from '../../domain/commitments/projects';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { usePages } from '../../hooks/usePages';
import type { MyProjectRecord } from '../../services/records/commitments';

/** All that the charity knows of one project of the donor's. Each part comes, or fails, by itself. */
export function useFollowUp(project: MyProjectRecord) {
  const dispatch = useAppDispatch();
  // The two paged loads go by this id as a string, while the other two take the whole record.
  const id = String(project.ItemId);
  return {
    details: useLoaded(() => dispatch(loadProjectDetails(project))),
    track: useLoaded(() => dispatch(loadProjectTrack(project))),
    receipts: usePages(() => dispatch(getProjectDonationHistory(id)).then(reply => reply?.Data)),
    media: usePages(() => dispatch(getProjectAttachments(id))),
  };
}

export type FollowUp = ReturnType<typeof useFollowUp>;
