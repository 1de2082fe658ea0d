import { useState } from 'react';
import {
  type Asked,
  type CausesKind,
  type CausesStart,
  causesQuery,
  startOf,
} from '../../domain/catalogue/campaignCauses';
import { loadCampaignCauses } from '../../domain/catalogue/campaigns';
import { ANY_PRICE, filterOffer, freshFilter } from '../../domain/catalogue/catalogueFilters';
import { useAppDispatch } from '../../hooks/store';
import { usePages } from '../../hooks/usePages';
import type { CategoryTab } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { useProductFilter } from '../search/useProductFilter';

/** The tab, its part and the filter that the donor has chosen, and the causes that they leave. */
export function useCampaignCauses(kind: CausesKind, id: Id, tabs: readonly CategoryTab[], opensAt: CausesStart) {
  const dispatch = useAppDispatch();
  const offerOf = (tab: number) => filterOffer(kind, tabs[tab]?.CategoryTypeId);
  const [start] = useState(() => startOf(tabs, opensAt));
  const [tab, setTab] = useState(start.tab);
  const defaults = { ...ANY_PRICE, countryId: opensAt.countryId || 0, showMirelCampaigns: false };
  const filter = useProductFilter(offerOf(tab), defaults);
  const [asked, ask] = useState<Asked>({ ...start, filter: filter.values });
  const list = usePages(() => dispatch(loadCampaignCauses(...causesQuery(kind, id, tabs, asked))), { identity: asked });

  /** Each tab has a filter of its own; its parts share it, and begin in their usual order. */
  function select(nextTab: number, part: number) {
    const offer = offerOf(nextTab);
    setTab(nextTab);
    if (nextTab !== tab) return ask({ tab: nextTab, part, filter: filter.restart(offer) });
    const { sortBy } = freshFilter(offer, defaults);
    const order = { sortBy, selectedSortBy: undefined };
    filter.change(order);
    ask({ ...asked, part, filter: { ...filter.values, ...order } });
  }
  return {
    tab,
    part: asked.part,
    select,
    filter,
    isFiltered: filter.isMarked || Boolean(asked.isRefined),
    showResults: () => ask({ ...asked, filter: filter.values, isRefined: true }),
    list,
  };
}
