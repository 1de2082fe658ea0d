/*
 * Cuts a text to a few lines and offers a button only when something is hidden. An invisible,
 * uncut copy lies over the text across its full width and reports the true height, which the cut
 * text can't tell.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { theme } from '../../theme/theme';
import { TextButton } from '../TextButton';

/** A text of which a few lines show until the donor wants more. */
export function ReadMore({ text, lines = 3 }: { text: string; lines?: number }) {
  const [isOpen, setOpen] = useState(false);
  const [isLong, setLong] = useState(false);
  // Half a line of tolerance absorbs rounding. With 3 lines of height 24 the limit is 84: three
  // lines (72) get no button, four (96) do.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setLong(nativeEvent.layout.height > (lines + 0.5) * theme.textVariants.bodyRegular.lineHeight);
  return (
    <Box>
      <Text variant="bodyRegular" numberOfLines={isOpen ? undefined : lines}>
        {text}
      </Text>
      <Box position="absolute" start={0} end={0} opacity={0} pointerEvents="none" aria-hidden onLayout={measure}>
        <Text variant="bodyRegular">{text}</Text>
      </Box>
      {isLong && (
        <TextButton
          title={isOpen ? appStrings.componentsStrings.showLess : appStrings.componentsStrings.readMore}
          onPress={() => setOpen(!isOpen)}
          alignSelf="flex-start"
          aria-expanded={isOpen}
        />
      )}
    </Box>
  );
}
