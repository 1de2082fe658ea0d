/*
 * Lists the searches that useRecentSearches keeps, each to be repeated with a tap or removed with
 * its own button, and offers to clear them all while there are any. Repeating one reports it and
 * then navigates to its results. The list is drawn straight from the hook's recent, so no copy of
 * it has to be kept in step here.
 */
import { ScrollView } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { Pause } from '../../components/motion/Pause';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { ClearSearches } from '../../components/search/ClearSearches';
import { useRecentSearches } from '../../components/search/useRecentSearches';
import { Touch } from '../../components/Touch';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { trackScreen } from '../../platform/reports';
import { Box, Text } from '../../theme/kit';
import { reportRepeat, reportSearch } from './searchReports';

interface RecentSearchesProps {
  /** Where the search begins, for reports. */
  searchLocation?: string;
}

/** All that was last searched for on this device, one by one to repeat or to forget. */
export default function RecentSearches({ searchLocation }: RecentSearchesProps) {
  const { navigate } = useNavigation();
  // The rows use the text as their React key, so a text may stand in recent only once; removal
  // goes by id instead.
  const { recent, remove, clear } = useRecentSearches();
  const leave = useBack('Recent_Search');
  useScreenFocus(() =>
    trackScreen({ recording: 'Recent_Search_{language}', analytics: 'Recent_Search', marketing: 'Recent Search' }),
  );
  // Both reports go out before the navigation, and both get the text exactly as it was stored.
  const repeat = (searchText: string) => {
    reportRepeat(searchText);
    reportSearch(searchText);
    // The place where the search began travels on with the text, and is undefined when nobody gave
    // one.
    navigate('SearchResults', { searchText, searchLocation });
  };
  // The count of searches steers three things. At 0 the header loses its clear button and a line
  // says that nothing is recent. The count is also the key of Pause, so going from 3 searches to 2
  // mounts a new one, while a render with the same count keeps the old one.
  return (
    <LightPage>
      <Header
        onBack={leave}
        end={recent.length > 0 && <ClearSearches title={legacyStrings.clearAll} onClear={clear} />}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingVertical: 16 }}>
        <Heading marginBottom="s">{legacyStrings.yourRecentSearch}</Heading>
        {recent.length === 0 && (
          <Text variant="bodyRegular" color="Muted">
            {appStrings.search.nothingRecent}
          </Text>
        )}
        {recent.map(({ id, text }) => (
          <Box key={text} flexDirection="row" alignItems="center" borderBottomWidth={1} borderColor="LightStrock">
            <Touch flex={1} minHeight={52} paddingVertical="s" justifyContent="center" onPress={() => repeat(text)}>
              <Text variant="title_3_Regular">{text}</Text>
            </Touch>
            <IconButton
              icon="close"
              size={16}
              color="Muted"
              label={`${appStrings.kit.clear} ${text}`}
              onPress={() => remove(id)}
            />
          </Box>
        ))}
        {/* The next search has moved under the finger. */}
        <Pause key={recent.length} />
      </ScrollView>
    </LightPage>
  );
}
