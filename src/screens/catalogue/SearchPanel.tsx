import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../../components/page/Heading';
import { SearchBar } from '../../components/search/SearchBar';
import { CoveringPanel } from '../../components/sheet/CoveringPanel';
import { TextButton } from '../../components/TextButton';
import { Touch } from '../../components/Touch';
import {
  cleanSearchText,
  clearRecentSearches,
  loadRecentSearches,
  type RecentSearch,
  saveRecentSearch,
} from '../../domain/catalogue/recentSearches';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { Box, Text } from '../../theme/kit';

interface SearchPanelProps {
  isOpen: boolean;
  onClose: () => void;
  txtSearch?: string;
  onSearch: (text: string) => void;
}

const SHOWN = 8;

/** Takes the text that narrows a list, and offers the last ones again. */
export function SearchPanel({ isOpen, onClose, txtSearch, onSearch }: SearchPanelProps) {
  const { top } = useSafeAreaInsets();
  const [recent, setRecent] = useState<RecentSearch[]>([]);
  const texts = appStrings.projects;

  useScreenFocus(() => {
    loadRecentSearches().then(setRecent);
  });

  const search = (text: string) => {
    onClose();
    onSearch(text);
  };
  const submit = async (typed: string) => {
    const text = cleanSearchText(typed);
    const searches = await saveRecentSearch(text);
    if (!searches) return;
    setRecent(searches);
    search(text);
  };
  const clear = async () => {
    if (await clearRecentSearches()) setRecent([]);
  };

  return (
    <CoveringPanel isOpen={isOpen} onClose={onClose} from="start">
      <Box flexDirection="row" alignItems="center" paddingHorizontal="l" style={{ paddingTop: top + 6 }}>
        <SearchBar
          isTextInputEnabled
          text={txtSearch}
          placeholderText={texts.search}
          showSmallCloseButton={false}
          showMicButton={device.os === 'android'}
          onSearchTextComplete={submit}
          style={{ flex: 1 }}
        />
        <TextButton title={texts.cancel} onPress={onClose} paddingStart="m" />
      </Box>
      {recent.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={{ padding: 24 }}>
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginBottom="m">
            <Heading>{texts.yourRecentSearch}</Heading>
            <TextButton icon="trash" title={texts.clear} onPress={clear} />
          </Box>
          <Box flexDirection="row" flexWrap="wrap" gap="s">
            {recent.slice(0, SHOWN).map(({ text }) => (
              <Touch
                key={text}
                onPress={() => search(text)}
                height={40}
                maxWidth="100%"
                justifyContent="center"
                paddingHorizontal="m"
                borderWidth={1}
                borderColor="Gray_2"
                borderRadius="l"
              >
                <Text variant="bodyRegular" numberOfLines={1}>
                  {text}
                </Text>
              </Touch>
            ))}
          </Box>
        </ScrollView>
      )}
    </CoveringPanel>
  );
}
