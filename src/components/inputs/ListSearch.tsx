/*
 * Draws a search field as a rounded row with an icon and a text input. It keeps no text of its
 * own: the parent holds it, gets each change through onChangeText and does the filtering.
 */
import { StyleSheet, TextInput } from 'react-native';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Box } from '../../theme/kit';
import { fontOf } from '../../theme/theme';
import { Icon } from '../Icon';

/** Narrows the list under it. */
export const ListSearch = ({ text, onChangeText }: { text: string; onChangeText(text: string): void }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    height={44}
    marginHorizontal="l"
    marginBottom="s"
    paddingHorizontal="xs"
    borderRadius="m"
    backgroundColor="Natural_50"
  >
    <Icon name="search" size={18} />
    <TextInput
      role="searchbox"
      accessibilityLabel={appStrings.projects.search}
      placeholder={appStrings.projects.search}
      value={text}
      onChangeText={onChangeText}
      autoCorrect={false}
      style={styles.field}
    />
  </Box>
);

/**
 * The zero minWidth lets the input shrink inside its row on the web, and the zero outline width
 * removes the browser's focus ring. Text is aligned by layout direction, so an empty field's
 * placeholder also starts on the reading side.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    marginStart: 8,
    fontFamily: fontOf('Regular'),
    fontSize: 16,
    textAlign: isRTL ? 'right' : 'left',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
