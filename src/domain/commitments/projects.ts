import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type {
  MyProjectDetailsRecord,
  MyProjectRecord,
  ProjectFilter,
  ProjectProgressPhase,
} from '../../services/records/commitments';
import type { DataReply } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import { pagedList } from '../../store/pagedList';
import type { Call } from '../../store/request';
import { act } from '../../store/run';

const { contributionProject, generalProject } = projectTypesPaidThroughID;

type ProjectsQuery = [
  pageNumber: number,
  projectStatus?: ProjectFilter,
  orderBy?: 'desc' | 'asc',
  search?: string,
  restarts?: boolean,
];

/** One of the donor's two lists of projects, from page 1 on. */
const projectPages = (
  types: Stem,
  call: Call<ProjectsQuery, DataReply<MyProjectRecord[]>>,
  rows: 'myProjects' | 'myContributionProjects',
  restart: 'clearPreviousProjectsData' | 'clearPreviousContributionsData',
) =>
  pagedList(types, call, ({ Data }) => ({ [rows]: Data }), {
    pageAt: 0,
    firstPage: 1,
    restartAt: 4,
    started: ([pageNumber, _status, _order, _search, restarts = false]) => ({ pageNumber, [restart]: restarts }),
  });

export const fetchMyProjects = projectPages(
  'MYPROJECTS_FETCH',
  ({ api }) =>
    (page, status, order, search) =>
      api.GetDonorPrivateProjects(page, status, order, search),
  'myProjects',
  'clearPreviousProjectsData',
);
export const fetchDonorContributionProjects = projectPages(
  'DONOR_CONTRIBUTION_PROJECTS_FETCH',
  ({ api }) =>
    (page, status, order, search) =>
      api.GetDonorContributionProjects(page, status, order, search),
  'myContributionProjects',
  'clearPreviousContributionsData',
);

export const loadProjectDetails = act(({ api }, { ItemId, ContryId }: MyProjectRecord) =>
  api.GetDonationDetails2(ItemId, contributionProject, true, ContryId ?? null, 0, true),
);

/** Phase by phase, what has been done. */
export const loadProjectTrack = act(({ api }, { ItemId }: MyProjectRecord) => api.MyProjectDetailsTrack(ItemId));

/** The item with which the page for quick donations takes what is left to pay. The project's details know more of it. */
export function arrearsOf(project: MyProjectRecord, details?: MyProjectDetailsRecord) {
  const { PaidThroughId, AccountTypeId } = details ?? project;
  const { ItemId, ContryId, AmountRemaining, AmountPaid, DefaultPrice, FurnishingCost } = project;
  return {
    ItemId: PaidThroughId === generalProject ? AccountTypeId : ItemId,
    PaidThroughId,
    AccountTypeId,
    CountryId: ContryId,
    IsNew: '0',
    CampaignId: 0,
    ItemTitle: details?.AccountName ?? '',
    ItemDiscription: '',
    AmountRemaining,
    PaidAmount: AmountPaid,
    FixedPrice: DefaultPrice,
    minValue: DefaultPrice,
    maxVlue: -1,
    MobileDBId: details ? '' : 0,
    ...(details && { TypeId: 0, FurnishingCost }),
  };
}

/** What has been sent from each phase that was worked on. */
export const loadProjectPhases = act(({ api }, { ItemId }: MyProjectRecord) => api.GetProjectsProgress2(ItemId));

export interface PhaseFile {
  address: string;
  isFilm: boolean;
  /** What it is, in the charity's words. */
  caption?: string;
}

/** An address may go on behind the file's ending. */
const isVideo = (address: string) => address.slice(address.lastIndexOf('.')).startsWith('.mp4');

/** The pictures and videos of one phase. */
export const filesOf = ({ Details }: ProjectProgressPhase): PhaseFile[] =>
  (Details ?? []).flatMap(({ $ref, AttachmentPath, AttachmentFile: address, AttachmentType: caption }) =>
    $ref || !AttachmentPath || !address ? [] : { address, isFilm: isVideo(address), caption },
  );
