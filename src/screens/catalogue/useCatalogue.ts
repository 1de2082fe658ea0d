import { useEffect, useState } from 'react';
import { useProductFilter } from '../../components/search/useProductFilter';
import { type CountryRow, pricesOf } from '../../domain/catalogue/catalogueFilters';
import {
  type CatalogueInputs,
  type Contents,
  isSet,
  menuTabsOf,
  openingContents,
  type ProjectCardsPageParams,
} from '../../domain/catalogue/catalogueQuery';
import { fetchCountries } from '../../domain/catalogue/lookUps';
import { useAppDispatch } from '../../hooks/store';
import { pick } from '../../localization/pick';
import { marketing } from '../../platform/marketing';
import { sessionRecording } from '../../platform/sessionRecording';
import type { MenuCategory, PaidThroughId } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { CatalogueKind } from './catalogueKinds';
import { useCatalogueList } from './useCatalogueList';

const FUNDRAISING = 100;

interface Listed extends Omit<ProjectCardsPageParams, 'title'> {
  /** The donor picks a project for a new campaign that raises its cost. */
  isFundraising?: boolean;
}

/** What the donor has chosen in a catalogue, and the causes that it leaves. */
export function useCatalogue(
  kind: CatalogueKind,
  { category, countryId, almostDone, fewDirham, isMirel, isSubMirel, isFundraising = false }: Listed,
) {
  const tabs = menuTabsOf(category);
  const [contents, setContents] = useState<Contents>(() => openingContents(category));
  const [selectedTab, setSelectedTab] = useState<Id>(0);
  const [txtSearch, setTxtSearch] = useState<string>();
  const { showMirelCampaigns } = kind;
  const filter = useProductFilter(kind.offerOf(contents, isMirel), {
    countryId: countryId || 0,
    showMirelCampaigns,
    ...pricesOf(category),
  });
  const inputs: CatalogueInputs = {
    contents,
    isTabbed: tabs.length > 0,
    filter: filter.values,
    txtSearch,
    almostDone: isSet(almostDone),
    fewDirhams: isSet(fewDirham),
    isFundraising: isFundraising || category.IsNew === FUNDRAISING,
    isSubMirel,
  };
  const { list, total, ask } = useCatalogueList(inputs);
  const categoryName = pick(category, 'CategoryName');

  function selectTab(tab: MenuCategory) {
    sessionRecording.logEvent('tabs in donation list', { tabName: tab.Name, CategoryName: categoryName });
    setSelectedTab(tab.DonationTypeId ?? 0);
    setContents(tab);
    ask({ ...inputs, contents: tab }, 'tab');
    marketing.visitList([...kind.pathOf(category), tab.Name]);
  }

  function refine(text = txtSearch) {
    ask({ ...inputs, txtSearch: text }, 'refined');
    if (text) sessionRecording.logEvent('Search list', { searchText: text, category: categoryName });
  }

  function search(text: string) {
    if (text === txtSearch) return;
    setTxtSearch(text);
    refine(text);
  }

  return {
    tabs: isFundraising ? tabs.filter(({ IsHaveMirel }) => IsHaveMirel) : tabs,
    selectedTab,
    selectTab,
    txtSearch,
    search,
    filter,
    isFiltered: filter.isMarked || isSet(almostDone),
    showResults: () => refine(),
    countries: useCountries(list.rows[0]?.PaidThroughId, list.rows),
    list,
    total,
  };
}

/**
 * Where there is something of this kind to give to, asked again with every page. The list keeps its own: in the store,
 * the countries of a page that opens over it take their place.
 */
function useCountries(paidThroughId: PaidThroughId | undefined, items: readonly unknown[]) {
  const dispatch = useAppDispatch();
  const [countries, setCountries] = useState<readonly CountryRow[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page asks anew
  useEffect(() => {
    if (paidThroughId !== undefined)
      void dispatch(fetchCountries(paidThroughId)).then(found => found && setCountries(found));
  }, [paidThroughId, items, dispatch]);
  return countries;
}
