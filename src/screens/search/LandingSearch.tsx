import { Heading } from '../../components/page/Heading';
import { SideScroll } from '../../components/SideScroll';
import { SearchChip } from '../../components/search/SearchChip';
import { TextButton } from '../../components/TextButton';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { SearchText } from './SearchText';
import { DonationSections, Initiatives } from './Shortcuts';
import { reportRepeat } from './searchReports';

interface LandingSearchProps {
  /** Where the search begins, for reports. */
  searchLocation?: string;
}

/** The shortest road to a cause: say it, take one of the last searches or what others look for, or a whole field. */
export default function LandingSearch({ searchLocation }: LandingSearchProps) {
  const { navigate } = useNavigation();
  const show = (searchText: string) => navigate('SearchResults', { searchText, searchLocation });
  return (
    <SearchText
      show={show}
      onRepeat={reportRepeat}
      control={
        <TextButton title={legacyStrings.viewAll} onPress={() => navigate('RecentSearches', { searchLocation })} />
      }
    >
      <Trends onSearch={show} />
      <DonationSections />
      <Initiatives />
    </SearchText>
  );
}

/** What many look for these days; some of it has a page of its own. */
function Trends({ onSearch }: { onSearch: (text: string) => void }) {
  const { openLink } = useNavigation();
  const trends = useAppSelector(({ main }) => main.trendSuggestions);
  return (
    <Box gap="m">
      <Heading paddingHorizontal="l">{legacyStrings.trends}</Heading>
      <SideScroll contentContainerStyle={{ paddingHorizontal: 24, gap: 8 }}>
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
      </SideScroll>
    </Box>
  );
}
