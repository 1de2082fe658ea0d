import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text, useTheme } from '../../theme/kit';
import { Touch } from '../Touch';

const LINES = 3;

/** A text of which three lines show until the donor wants more. */
export function ReadMore({ text }: { text: string }) {
  const { textVariants } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const [isLong, setLong] = useState(false);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setLong(nativeEvent.layout.height > (LINES + 0.5) * textVariants.bodyRegular.lineHeight);
  return (
    <Box>
      <Text variant="bodyRegular" numberOfLines={isOpen ? undefined : LINES}>
        {text}
      </Text>
      <Box position="absolute" start={0} end={0} opacity={0} pointerEvents="none" aria-hidden onLayout={measure}>
        <Text variant="bodyRegular">{text}</Text>
      </Box>
      {isLong && (
        <Touch onPress={() => setOpen(!isOpen)} alignSelf="flex-start" paddingVertical="s" aria-expanded={isOpen}>
          <Text variant="bodyMeduim" color="Primary">
            {isOpen ? appStrings.componentsStrings.showLess : appStrings.componentsStrings.readMore}
          </Text>
        </Touch>
      )}
    </Box>
  );
}
