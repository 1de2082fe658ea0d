import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { ClearSearches } from '../../components/search/ClearSearches';
import { SearchEntry } from '../../components/search/SearchEntry';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { reportSearch } from './searchReports';

/** Takes the text for a search that has its place already; `show` opens its results. */
export function SearchText({ show }: { show: (searchText: string) => void }) {
  const leave = useBack('Search');
  useScreenVisits('Search');
  const search = (text: string) => {
    show(text);
    reportSearch(text);
  };
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchEntry
        hasSuggestions
        onCancel={leave}
        onSearch={search}
        onRepeat={search}
        control={clear => <ClearSearches title={legacyStrings.clear} onClear={clear} />}
      />
    </Box>
  );
}
