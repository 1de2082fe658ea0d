import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type ViewStyle } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text, TextInput } from '../../theme/kit';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { Touch } from '../Touch';
import { VoiceSearch } from './VoiceSearch';

/** The screen has slid in by then. */
const FOCUS_DELAY = 700;
const SHORTEST_SUGGESTED = 2;

interface SearchBarProps {
  /** The text to begin with. */
  text?: string;
  placeholderText?: string;
  /** Holds a text field; otherwise the bar only looks like one. */
  isTextInputEnabled?: boolean;
  /** False: the field only shows its text. */
  typingEnabled?: boolean;
  /** A tap on the bar, anywhere but on its buttons and on a field that can be written in. */
  onPress?: () => void;
  onSearchTextComplete?: (text: string) => void;
  /** Reports every change to `onTextChangeSuggestions`: the text from its second character on, before that none. */
  isAutoComplete?: boolean;
  onTextChangeSuggestions?: (text: string) => void;
  /** A round button that leaves the search. */
  showClearTextButton?: boolean;
  onPressClearSearch?: () => void;
  /** A small button that empties the field. */
  showSmallCloseButton?: boolean;
  showMicButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SearchBar({
  text: initialText = '',
  placeholderText,
  isTextInputEnabled = false,
  typingEnabled = true,
  onPress,
  onSearchTextComplete,
  isAutoComplete = false,
  onTextChangeSuggestions,
  showClearTextButton = false,
  onPressClearSearch,
  showSmallCloseButton = true,
  showMicButton = false,
  style,
}: SearchBarProps) {
  const [text, setText] = useState(initialText);
  const field = useRef<TextInputInstance>(null);
  const { search } = appStrings.AllSections;

  useFocusEffect(
    useCallback(() => {
      if (!typingEnabled) return;
      const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
      return () => clearTimeout(timer);
    }, [typingEnabled]),
  );

  const type = (typed: string) => {
    setText(typed);
    if (isAutoComplete) onTextChangeSuggestions?.(typed.length < SHORTEST_SUGGESTED ? '' : typed);
  };
  const clear = () => {
    setText('');
    onTextChangeSuggestions?.('');
  };

  return (
    <Box style={[styles.bar, style]}>
      <Icon name="search" size={16} color="Muted" />
      {onPress ? (
        <Touch onPress={onPress} flex={1} height="100%" justifyContent="center" marginHorizontal="s">
          <Text variant="title_3_Regular" color={text ? 'Black' : 'Muted'} numberOfLines={1}>
            {text || search}
          </Text>
        </Touch>
      ) : isTextInputEnabled ? (
        <TextInput
          ref={field}
          role="searchbox"
          accessibilityLabel={placeholderText || search}
          value={text}
          onChangeText={type}
          onSubmitEditing={() => onSearchTextComplete?.(text)}
          editable={typingEnabled}
          placeholder={placeholderText}
          autoCapitalize="none"
          style={[styles.field, !typingEnabled && styles.fixed]}
        />
      ) : (
        <Text variant="title_3_Regular" flex={1} color="Muted" marginHorizontal="s">
          {search}
        </Text>
      )}
      {showClearTextButton && (
        <IconButton icon="closeCircle" size={22} label={appStrings.kit.close} onPress={onPressClearSearch} />
      )}
      {showSmallCloseButton && text !== '' && (
        <IconButton icon="close" size={16} color="Muted" label={appStrings.kit.clear} onPress={clear} />
      )}
      {showMicButton && <VoiceSearch text={text} setText={type} onSearch={onSearchTextComplete} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingStart: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.Gray_2,
    backgroundColor: Colors.White,
  },
  field: { flex: 1, alignSelf: 'stretch', marginHorizontal: 8 },
  fixed: { pointerEvents: 'none' },
});
