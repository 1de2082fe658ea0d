import { useState } from 'react';
import { useProductFilter } from '../../components/search/useProductFilter';
import { loadCampaignCauses } from '../../domain/catalogue/campaigns';
import { ANY_PRICE, filterOffer, freshFilter } from '../../domain/catalogue/catalogueFilters';
import { useAppDispatch } from '../../hooks/store';
import { usePages } from '../../hooks/usePages';
import type { CategoryTab } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { type Asked, type CampaignCausesParams, causesQuery, startOf } from './campaignCauses';

/** The tab, its part and the filter that the donor has chosen, and the causes that they leave. */
export function useCampaignCauses(campaignId: Id, tabs: readonly CategoryTab[], params: CampaignCausesParams) {
  const dispatch = useAppDispatch();
  const offerOf = (tab: number) => filterOffer('campaignCauses', tabs[tab]?.CategoryTypeId);
  const [start] = useState(() => startOf(tabs, params));
  const [tab, setTab] = useState(start.tab);
  const defaults = { ...ANY_PRICE, countryId: params.countryId || 0, showMirelCampaigns: false };
  const filter = useProductFilter(offerOf(tab), defaults);
  const [asked, ask] = useState<Asked>({ ...start, filter: filter.values });
  const list = usePages(asked, () => dispatch(loadCampaignCauses(...causesQuery(campaignId, tabs, asked))));

  /** Another tab begins with a fresh filter; the parts of one share theirs, and begin in their usual order. */
  function select(nextTab: number, part: number) {
    if (nextTab !== tab) {
      setTab(nextTab);
      return ask({ tab: nextTab, part, filter: filter.restart(offerOf(nextTab)) });
    }
    const { sortBy } = freshFilter(filter.offer, defaults);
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
