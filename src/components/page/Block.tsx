import type { ReactNode } from 'react';
import { Box, Text } from '../../theme/kit';
import { Divider } from './Divider';
import { Heading } from './Heading';

interface BlockProps {
  title?: string;
  /** How many there are, and of what. */
  count?: number;
  unit?: string;
  /** Stands across from the title. */
  end?: ReactNode;
  /** The content reaches the edges of the screen. */
  isWide?: boolean;
  children: ReactNode;
}

/** A part of a long page: a line that parts it from the one above, its title, and what it tells. */
export const Block = ({ title, count, unit, end, isWide = false, children }: BlockProps) => (
  <Box>
    <Divider marginHorizontal="l" marginBottom="l" />
    {title && (
      <Box flexDirection="row" alignItems="center" gap="s" paddingHorizontal="l" marginBottom="m">
        <Heading flex={1}>{title}</Heading>
        {count !== undefined && (
          <Text variant="title_3_Meduim">
            {count}
            <Text variant="Caption_1_Regular" color="Muted">{`  ${unit}`}</Text>
          </Text>
        )}
        {end}
      </Box>
    )}
    <Box paddingHorizontal={isWide ? undefined : 'l'}>{children}</Box>
  </Box>
);
