/*
 * Shows what a search has found inside the results frame: tabs, a filter sheet, and either an
 * overview with a section for each category or one list of cards. The useResults hook turns the
 * found tabs into the chosen tab, the list and the filter, and its select and showResults go back
 * to the tabs and the sheet. Seeing all of a section navigates on with that one category and the
 * countries found.
 */
import { ScrollView } from 'react-native';
import { usePaymentChoice } from '../../components/cause/usePaymentChoice';
import { CardList } from '../../components/list/CardList';
import { TwoLevelTabs } from '../../components/list/TwoLevelTabs';
import { ProductFilterSheet } from '../../components/search/ProductFilterSheet';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { SearchTabs } from '../../services/records/search';
import { Box } from '../../theme/kit';
import { ResultsFrame, type ResultsFrameProps } from './ResultsFrame';
import { countryRows, dividedTab } from './resultsPages';
import { SectionView } from './SectionView';
import { useResults } from './useResults';

/**
 * The frame's filter and children are left out because Found makes both itself.
 */
interface FoundProps extends Omit<ResultsFrameProps, 'filter' | 'children'> {
  found: SearchTabs;
}

/** What a search has found: the best of each category, or one category page after page. */
export function Found({ found, ...search }: FoundProps) {
  const { page, countryId, searchText } = search;
  // Whatever isn't named here stays in icon; canFilter and isMarked are read from it for the
  // filter button.
  const { tabs, tab, part, select, isOverview, list, filter, showResults, ...icon } = useResults(search, found);
  const filterSheet = useSheet();
  const payment = usePaymentChoice();
  // A name that was passed in wins over one looked up among the found countries. Ids are compared
  // as strings, so 12 and '12' match.
  const countryName =
    search.countryName || found.Countries?.find(({ Id }) => String(Id) === String(countryId))?.Name || '';

  function openFilter() {
    sessionRecording.logEvent('filter_modal_open', { pageName: inLanguage(`${page.name}_{language}`) });
    filterSheet.open();
  }
  // The overview needs at least two tabs. With exactly one, an overview page hides the tabs and
  // shows the cards at once. The tabs count as loading only while the list has no rows, so
  // fetching a further page leaves them as they are.
  return (
    <ResultsFrame
      {...search}
      countryName={countryName}
      filter={icon.canFilter ? { isMarked: icon.isMarked, onOpen: openFilter } : undefined}
    >
      {!(isOverview && tabs.length === 1) && (
        <TwoLevelTabs
          tabs={tabs.map(dividedTab)}
          tab={tab}
          part={part}
          onSelect={select}
          showTitle={page.isReentered}
          isLoading={list.isLoading && list.rows.length === 0}
        />
      )}
      <Box flex={1}>
        {isOverview && tabs.length > 1 ? (
          <Overview found={found} searchText={searchText ?? ''} />
        ) : (
          <CardList list={list} onChoosePayment={page.givesAtOnce ? undefined : payment.ask} />
        )}
      </Box>
      <ProductFilterSheet
        {...filterSheet.props}
        filter={filter}
        countries={countryRows(found.Countries)}
        fixedCountry={page.staysInCountry ? countryName : undefined}
        onShowResults={showResults}
      />
      {payment.sheet}
    </ResultsFrame>
  );
}

/** A section for each category; each leads to all that was found there. */
function Overview({ found, searchText }: { found: SearchTabs; searchText: string }) {
  const { navigate } = useNavigation();
  // These names match the props of CategoryResults, which builds its own found from them instead
  // of asking the service for the tabs again.
  const seeAll = { searchText, countries: found.Countries };
  return (
    <ScrollView contentContainerStyle={{ gap: 8, paddingTop: 8, paddingBottom: 40 }}>
      {found.Data?.map(category => (
        <SectionView
          key={category.MainCategoryId}
          category={category}
          onSeeAll={() => navigate('SearchResultsByCategory', { tabItem: category, ...seeAll })}
        />
      ))}
    </ScrollView>
  );
}
