import { type FilterOffer, filterOffer } from '../../domain/catalogue/catalogueFilters';
import { type Contents, catalogueOffer } from '../../domain/catalogue/catalogueQuery';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationIcon } from '../../services/records/catalogue';

/** What differs between the causes that many fund together and the projects that one donor funds alone. */
export interface CatalogueKind {
  offerOf(contents: Contents, isMirel?: boolean): FilterOffer;
  /** Where the filter doesn't offer to tell campaigns in somebody's honour apart. */
  showMirelCampaigns?: boolean;
  /** Where marketing finds what the donor looks through. */
  pathOf(category: DonationIcon): string[];
  /** Marketing hears of the first visit only. */
  isToldOnce?: boolean;
}

export const sharedCauses: CatalogueKind = {
  offerOf: catalogueOffer,
  pathOf: ({ PaidThroughId, CategoryNameEn = '' }) => [
    PaidThroughId === projectTypesPaidThroughID.contributionProject ? 'Projects' : CategoryNameEn,
  ],
};

export const privateProjects: CatalogueKind = {
  offerOf: () => filterOffer('privateProjects'),
  showMirelCampaigns: false,
  pathOf: () => ['Private Projects'],
  isToldOnce: true,
};
