/*
 * Draws a one-line label that shrinks before its children do; Box props are spread last, so a
 * caller can override the spacing and height, and a `style` of its own replaces the rounded
 * corners.
 */
import type { ComponentProps } from 'react';
import type { ColorName } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

interface ChipProps extends ComponentProps<typeof Box> {
  text: string;
  color?: ColorName;
}

/** A few words on a coloured ground; more may stand after them. */
export const Chip = ({ text, color = 'Black', children, ...box }: ChipProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    minHeight={24}
    maxWidth="100%"
    paddingHorizontal="s"
    gap="ss"
    style={{ borderRadius: 6 }}
    {...box}
  >
    <Text variant="Caption_1_Regular" color={color} numberOfLines={1} flexShrink={1}>
      {text}
    </Text>
    {children}
  </Box>
);
