import { type ProductFilterState, refinements } from '../../domain/catalogue/catalogueFilters';
import type { CampaignInfo, CategoryTab } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';

/** Links bring the numbers as texts. */
export interface CampaignCausesParams {
  /** Nothing for a campaign that the charity doesn't know any more. */
  item?: CampaignInfo;
  countryId?: Id;
  mainListIndex?: Id;
  subListIndex?: Id;
}

/** The donor's tab, the part of it, and the filter with which its causes were asked for. */
export interface Asked {
  tab: number;
  part: number;
  filter: ProductFilterState;
  /** The donor has asked for the filter's results since the tab was opened. */
  isRefined?: boolean;
}

const partsOf = (tab: CategoryTab | undefined) => tab?.SubCategoriesDonationItems ?? [];

/** A position that a list doesn't have is its first. */
function placeIn(list: readonly unknown[], position: Id | undefined): number {
  const place = Number.parseInt(String(position), 10);
  return place in list ? place : 0;
}

export function startOf(tabs: readonly CategoryTab[], { mainListIndex, subListIndex }: CampaignCausesParams) {
  const tab = placeIn(tabs, mainListIndex);
  return { tab, part: placeIn(partsOf(tabs[tab]), subListIndex) };
}

/** The fields of the request, in their order there. */
export const causesQuery = (campaignId: Id, tabs: readonly CategoryTab[], { tab, part, filter }: Asked) =>
  [
    campaignId,
    0,
    filter.countryId,
    tabs[tab]?.CategoryTypeId,
    partsOf(tabs[tab])[part]?.SubCategoryTypeId ?? 0,
    null,
    null,
    filter.sortBy,
    false,
    ...refinements(filter),
  ] as const;

export const dividedTab = (tab: CategoryTab) => ({
  title: tab.CategoryName,
  icon: tab.IconPath,
  color: tab.BackgroundColor,
  parts: partsOf(tab).map(({ SubCategoryName }) => ({ title: SubCategoryName })),
});

const UNCOUNTED_CAMPAIGN = 622;

/** How many causes the list tells of; 0 is not told. */
export const countOf = (campaignId: Id, causes: readonly unknown[]): number =>
  Number(campaignId) === UNCOUNTED_CAMPAIGN ? 0 : causes.length;
