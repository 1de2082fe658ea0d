import { ScrollView } from 'react-native';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Heading } from '../../components/page/Heading';
import { SearchChip } from '../../components/search/SearchChip';
import { SearchEntry } from '../../components/search/SearchEntry';
import { TextButton } from '../../components/TextButton';
import { useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { DonationSections, Initiatives } from './Shortcuts';
import { reportSearch } from './searchReports';

interface LandingSearchProps {
  /** Where the search begins, for reports. */
  searchLocation?: string;
}

/** The shortest road to a cause: say it, take one of the last searches or what others look for, or a whole field. */
export default function LandingSearch({ searchLocation }: LandingSearchProps) {
  const { navigate } = useNavigation();
  const leave = useBack('Search');
  useScreenVisits('Search');

  const show = (searchText: string) => navigate('SearchResults', { searchText, searchLocation });
  const search = (text: string) => {
    reportSearch(text);
    show(text);
  };
  const repeat = (text: string) => {
    sessionRecording.logEvent('Search_recent', { Recent_name: text });
    search(text);
  };
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchEntry
        hasSuggestions
        onCancel={leave}
        onSearch={search}
        onRepeat={repeat}
        control={() => (
          <TextButton title={legacyStrings.viewAll} onPress={() => navigate('RecentSearches')} minHeight={44} />
        )}
      >
        <Trends onSearch={show} />
        <DonationSections />
        <Initiatives />
      </SearchEntry>
    </Box>
  );
}

/** What many look for these days; some of it has a page of its own. */
function Trends({ onSearch }: { onSearch: (text: string) => void }) {
  const { openLink } = useNavigation();
  const trends = useAppSelector(({ main }) => main.trendSuggestions);
  return (
    <Box gap="m">
      <Heading paddingHorizontal="l">{legacyStrings.trends}</Heading>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 24, gap: 8 }}
      >
        {trends.map(({ Title, Url }) => (
          <SearchChip
            key={Title}
            text={Title}
            backgroundColor="Primary_100"
            onPress={() => {
              sessionRecording.logEvent('Search_trend', { Trend_name: Title });
              if (Url) openLink(Url);
              else onSearch(Title);
            }}
          />
        ))}
      </ScrollView>
    </Box>
  );
}
