import type { ComponentProps } from 'react';
import { Box, Text } from '../theme/kit';

/** How much waits behind something. */
export const CountBadge = ({ count, ...box }: { count: number } & ComponentProps<typeof Box>) => (
  <Box
    minWidth={22}
    minHeight={20}
    paddingHorizontal="ss"
    alignItems="center"
    justifyContent="center"
    backgroundColor="Primary"
    style={{ borderRadius: 10 }}
    {...box}
  >
    <Text variant="Caption_2_Meduim" color="White" lineHeight={14}>
      {count}
    </Text>
  </Box>
);
