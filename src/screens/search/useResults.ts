import { useState } from 'react';
import { useProductFilter } from '../../components/search/useProductFilter';
import { ANY_PRICE, filterOffer } from '../../domain/catalogue/catalogueFilters';
import { usePages } from '../../hooks/usePages';
import { webServices } from '../../services/client';
import type { DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { SearchTabs } from '../../services/records/search';
import { cardsRequest, PAGE_SIZE, type Query, type ResultsPage, tabsOf } from './resultsPages';

interface Search {
  page: ResultsPage;
  searchText?: string;
  countryId?: Id;
}

/** The tab, its part and the filter that the donor has chosen, and the causes that they leave. */
export function useResults({ page, searchText, countryId = 0 }: Search, found: SearchTabs) {
  const tabs = tabsOf(page, found);
  const offerOf = (tab: number) => filterOffer('search', tabs[tab]?.MainCategoryId);
  const [tab, setTab] = useState(0);
  const { showMirelCampaigns } = page;
  const filter = useProductFilter(offerOf(tab), { ...ANY_PRICE, countryId, showMirelCampaigns });
  const [query, ask] = useState<Query>({ part: 0, filter: filter.values, isFiltered: false });

  const category = tabs[tab];
  const isOverview = Boolean(page.hasOverview) && tab === 0;
  const request = (at: number) => !isOverview && category && cardsRequest(searchText, category, query, at);
  // All pages of a list repeat the query of its first, whatever the donor chooses in the filter meanwhile.
  const list = usePages<DonationItem>(
    async at => {
      const fields = request(at);
      return fields ? webServices.getSearchResults(...fields) : [];
    },
    { identity: String(request(0)), pageSize: PAGE_SIZE },
  );

  const shown = { ...query, tab, rows: list.rows.length, hasCountries: Boolean(found.Countries?.length) };
  return {
    tabs,
    tab,
    part: query.part,
    isOverview,
    /** Another tab begins with a fresh filter; the parts of one share theirs. */
    select(nextTab: number, part: number) {
      if (nextTab === tab) return ask({ ...query, part, filter: filter.values });
      setTab(nextTab);
      ask({ part, filter: filter.restart(offerOf(nextTab)), isFiltered: false });
    },
    filter,
    showResults: () => ask({ ...query, filter: filter.values, isFiltered: true }),
    canFilter: page.canFilter(shown),
    isMarked: page.isMarked(filter.values, shown),
    list,
  };
}
