/*
 * Lays a stage's text and a dot on a coloured ribbon. It is placed absolutely, 12 from the top and
 * the start edge of whatever box holds it, so it takes no room from the picture there.
 */
import { inkOn } from '../../components/list/tabColors';
import { type ColorName, Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/** How far a project has come, on the corner of its picture. */
export function StageRibbon({ text, ground }: { text: string; ground: ColorName }) {
  const ink = inkOn(Colors[ground]);
  return (
    <Box
      position="absolute"
      top={12}
      start={12}
      flexDirection="row"
      alignItems="center"
      minHeight={28}
      gap="s"
      paddingHorizontal="xs"
      backgroundColor={ground}
      borderRadius="card"
    >
      <Box width={8} height={8} backgroundColor={ink} borderRadius="s" />
      <Text variant="Caption_1_Meduim" color={ink}>
        {text}
      </Text>
    </Box>
  );
}
