/*
 * Sets a block's title at one side and its count with the unit at the other; the title takes the
 * spare width and so pushes the count to the edge.
 */
import { Box, Text } from '../../theme/kit';

interface BlockHeadingProps {
  title: string;
  count: number;
  unit: string;
}

/** "Countries" at one side, "7  Country" at the other. */
export const BlockHeading = ({ title, count, unit }: BlockHeadingProps) => (
  <Box flexDirection="row" alignItems="baseline" paddingHorizontal="l" marginBottom="m">
    <Text variant="title_1_SemiBold" accessibilityRole="header" flex={1}>
      {title}
    </Text>
    <Text variant="title_2_Meduim">
      {count}
      <Text variant="Caption_1_Regular" style={{ color: '#12121280' }}>{`  ${unit}`}</Text>
    </Text>
  </Box>
);
