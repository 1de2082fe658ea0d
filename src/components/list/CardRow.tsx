import type { ComponentProps, ReactNode } from 'react';
import { Box } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { Icon } from '../Icon';
import { Skeleton } from '../page/Skeleton';
import { Touch } from '../Touch';

/** One entry of a list on a card of its own, which leads on. */
export const CardRow = ({
  children,
  ...touch
}: Omit<ComponentProps<typeof Touch>, 'children'> & { children: ReactNode }) => (
  <Touch
    flexDirection="row"
    alignItems="center"
    gap="xs"
    padding="xs"
    borderRadius="card"
    backgroundColor="White"
    style={{ boxShadow: shadows.card }}
    {...touch}
  >
    {children}
    <Icon name="chevronForward" size={18} />
  </Touch>
);

/** Stand for the first cards while they are on their way. */
export const CardRowSkeletons = ({ height }: { height: number }) => (
  <Box paddingHorizontal="l" paddingTop="xs" gap="xs">
    {[0, 1, 2, 3, 4].map(place => (
      <Skeleton key={place} height={height} radius={16} />
    ))}
  </Box>
);
