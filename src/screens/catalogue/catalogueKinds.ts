import { type FilterOffer, filterOffer } from '../../domain/catalogue/catalogueFilters';
import {
  fetchDonationPrivateProjectsTotalCount,
  fetchDonationProjectsTotalCount,
  fetchPrivateProjectsList,
  fetchProjectsList,
  initialisePrivateProjectList,
  initialiseProjectList,
} from '../../domain/catalogue/catalogueLists';
import { type Contents, catalogueOffer } from '../../domain/catalogue/catalogueQuery';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationIcon, DonationItem } from '../../services/records/catalogue';
import type { Projects } from '../../store/slices/projects';

/** What the store holds of a catalogue. */
export interface Held {
  rows: readonly DonationItem[];
  /** How many pages have come. */
  pages: number;
  total: number;
  isLoading: boolean;
  hasFailed: boolean;
  isFinished: boolean;
}

/** What differs between the causes that many fund together and the projects that one donor funds alone. */
export interface CatalogueKind {
  clear: typeof initialiseProjectList;
  loadPage: typeof fetchProjectsList;
  count: typeof fetchDonationProjectsTotalCount;
  read(projects: Projects): Held;
  offerOf(contents: Contents, isMirel?: boolean): FilterOffer;
  /** Where the filter doesn't offer to tell campaigns in somebody's honour apart. */
  showMirelCampaigns?: boolean;
  /** Where marketing finds what the donor looks through. */
  pathOf(category: DonationIcon): string[];
  /** Marketing hears of the first visit only. */
  isToldOnce?: boolean;
}

export const sharedCauses: CatalogueKind = {
  clear: initialiseProjectList,
  loadPage: fetchProjectsList,
  count: fetchDonationProjectsTotalCount,
  read: projects => ({
    rows: projects.projectsList,
    pages: projects.pageIndex,
    total: projects.totalCount,
    isLoading: projects.loadingLatestData,
    hasFailed: projects.hasFailed,
    isFinished: projects.finished,
  }),
  offerOf: catalogueOffer,
  pathOf: ({ PaidThroughId, CategoryNameEn = '' }) => [
    PaidThroughId === projectTypesPaidThroughID.contributionProject ? 'Projects' : CategoryNameEn,
  ],
};

export const privateProjects: CatalogueKind = {
  clear: initialisePrivateProjectList,
  loadPage: fetchPrivateProjectsList,
  count: fetchDonationPrivateProjectsTotalCount,
  read: projects => ({
    rows: projects.privateProjectList,
    pages: projects.pageIndexPrivate,
    total: projects.totalCountPrivate,
    isLoading: projects.loadingLatestDataPrivate,
    hasFailed: projects.hasFailedPrivate,
    isFinished: projects.finishedPrivate,
  }),
  offerOf: () => filterOffer('privateProjects'),
  showMirelCampaigns: false,
  pathOf: () => ['Private Projects'],
  isToldOnce: true,
};
