/*
 * Holds one project together with its donation history and attachments. MOSQUE_FETCH and
 * DETAILS_FETCH both fill projectItem through the same three sets of changes, so the screen state
 * is the same whichever request brought the project. The history and attachment requests have
 * flags of their own but also move pageLoading.
 */
import type { ProjectItem } from '../../services/records/catalogue';
import type { ProjectAttachment, ProjectReceipt } from '../../services/records/commitments';
import { slice } from '../slice';

const initial = {
  projectItem: null as ProjectItem | null,
  pageLoading: true,
  pageLoadingError: false,
  donationHistory: [] as ProjectReceipt[],
  historyLoading: true,
  projectAttachments: [] as ProjectAttachment[],
  attachmentsLoading: true,
};

/**
 * An empty object replaces the previous project while the next one loads, so readers have to cope
 * with {} as well as the initial null.
 */
const started = { projectItem: {}, pageLoading: true, pageLoadingError: false };
const failed = { pageLoadingError: true, pageLoading: false };
const arrived = (projectItem: ProjectItem) => ({ projectItem, pageLoading: false, pageLoadingError: false });

export const project = slice(initial, ({ loads }) => ({
  MOSQUE_FETCH_STARTED: started,
  MOSQUE_FETCH_SUCESS: (_state, { mosque }: { mosque: ProjectItem }) => arrived(mosque),
  MOSQUE_FETCH_FAILED: failed,
  DETAILS_FETCH_STARTED: started,
  DETAILS_FETCH_SUCESS: (_state, { details }: { details: ProjectItem }) => arrived(details),
  DETAILS_FETCH_FAILED: failed,
  ...loads(
    'PROJECT_DONATION_HISTORY',
    { donationHistory: 'donationHistory' },
    { loading: ['pageLoading', 'historyLoading'] },
  ),
  ...loads(
    'PROJECT_ATTACHMENTS',
    { projectAttachments: 'projectAttachments' },
    { loading: ['pageLoading', 'attachmentsLoading'] },
  ),
}));
