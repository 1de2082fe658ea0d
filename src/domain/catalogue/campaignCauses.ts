import type { CategoryTab } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { withGaps } from '../../services/withoutNulls';
import { type ProductFilterState, refinements } from './catalogueFilters';

/** Where a list of causes opens. Links bring the numbers as texts. */
export interface CausesStart {
  countryId?: Id;
  mainListIndex?: Id;
  subListIndex?: Id;
}

export type CausesKind = 'campaignCauses' | 'convoy';

/** Campaigns and their convoys differ a little in how they are asked for. */
const ways: Record<CausesKind, { undivided?: 0; almostDone: false | null }> = {
  campaignCauses: { undivided: 0, almostDone: false },
  convoy: { almostDone: null },
};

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
  const entry = withGaps(list)[Number.parseInt(String(position), 10)];
  return Math.max(list.indexOf(entry), 0);
}

export function startOf(tabs: readonly CategoryTab[], { mainListIndex, subListIndex }: CausesStart) {
  const tab = placeIn(tabs, mainListIndex);
  return { tab, part: placeIn(partsOf(tabs[tab]), subListIndex) };
}

/** The fields of the request, in their order there. */
export function causesQuery(kind: CausesKind, campaignId: Id, tabs: readonly CategoryTab[], asked: Asked) {
  const { undivided, almostDone } = ways[kind];
  const tab = tabs[asked.tab];
  return [
    campaignId,
    0,
    asked.filter.countryId,
    tab && (tab.CategoryTypeId ?? null),
    partsOf(tab)[asked.part]?.SubCategoryTypeId ?? undivided,
    null,
    null,
    asked.filter.sortBy,
    almostDone,
    ...refinements(asked.filter),
  ] as const;
}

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
