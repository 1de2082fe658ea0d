import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cleanSearchText, type RecentSearch } from '../../domain/catalogue/recentSearches';
import { suggestionsFor } from '../../domain/catalogue/suggestions';
import { useAppSelector } from '../../hooks/store';
import { legacyStrings } from '../../localization/legacyStrings';
import { device } from '../../platform/device';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Heading } from '../page/Heading';
import { TextButton } from '../TextButton';
import { Touch } from '../Touch';
import { SearchBar } from './SearchBar';
import { SearchChip } from './SearchChip';
import { useRecentSearches } from './useRecentSearches';

interface SearchEntryProps {
  /** The text to begin with. */
  text?: string;
  /** Offers what the charity knows that begins as the donor types. */
  hasSuggestions?: boolean;
  onCancel: () => void;
  /** Typed, spoken or suggested. */
  onSearch: (text: string) => void;
  /** One of the recent searches once more. */
  onRepeat: (text: string) => void;
  /** Stands across from the heading of the recent searches. */
  control: (clear: () => void) => ReactNode;
  /** More ways to a cause, below. */
  children?: ReactNode;
}

const SHOWN = 8;

/** Where donors say what they look for. */
export function SearchEntry({ text, hasSuggestions, onCancel, onSearch, onRepeat, ...page }: SearchEntryProps) {
  const { top } = useSafeAreaInsets();
  const { recent, keep, clear } = useRecentSearches();
  const known = useAppSelector(({ main }) => main.autoCompleteSuggestions);
  const [typed, setTyped] = useState('');
  const suggestions = suggestionsFor(typed, known);

  const search = (wanted: string) =>
    keep(wanted, kept => {
      setTyped('');
      onSearch(kept);
    });
  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        paddingHorizontal="l"
        paddingBottom="s"
        style={{ paddingTop: top + 6 }}
      >
        <SearchBar
          isTextInputEnabled
          text={text}
          placeholderText={legacyStrings.search}
          isAutoComplete={hasSuggestions}
          onTextChangeSuggestions={setTyped}
          showSmallCloseButton={hasSuggestions}
          showMicButton={device.os === 'android'}
          onSearchTextComplete={entered => search(cleanSearchText(entered))}
          style={{ flex: 1 }}
        />
        <TextButton title={legacyStrings.cancel} onPress={onCancel} paddingStart="m" />
      </Box>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingVertical: 16, gap: 24 }}
      >
        {suggestions.length > 0 ? (
          <Box paddingHorizontal="l">
            {suggestions.map(({ Title }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: some read alike
              <Suggestion key={`${place} ${Title}`} title={Title} onPress={() => search(Title)} />
            ))}
          </Box>
        ) : (
          <>
            {recent.length > 0 && (
              <Box paddingHorizontal="l" gap="m">
                <Box flexDirection="row" alignItems="center" justifyContent="space-between">
                  <Heading>{legacyStrings.yourRecentSearch}</Heading>
                  {page.control(clear)}
                </Box>
                <RecentChips recent={recent.slice(0, SHOWN)} onChoose={onRepeat} />
              </Box>
            )}
            {page.children}
          </>
        )}
      </ScrollView>
    </>
  );
}

const Suggestion = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touch
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    minHeight={48}
    gap="xs"
    borderBottomWidth={1}
    borderColor="LightStrock"
  >
    <Icon name="search" size={18} color="Muted" />
    <Text variant="title_3_Regular" flex={1}>
      {title}
    </Text>
    <Icon name="chevronForward" size={16} color="Muted" />
  </Touch>
);

interface RecentChipsProps {
  recent: readonly RecentSearch[];
  onChoose: (text: string) => void;
}

const RecentChips = ({ recent, onChoose }: RecentChipsProps) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s">
    {recent.map(({ text }) => (
      <SearchChip key={text} text={text} onPress={() => onChoose(text)} borderWidth={1} borderColor="Gray_2" />
    ))}
  </Box>
);
