/*
 * Draws placeholders in the outline of a menu: one section with two rows, then one with four
 * tiles. It takes no data and every size is fixed here, so a change to the menu's layout has to be
 * repeated by hand.
 */
import type { ReactNode } from 'react';
import { Divider } from '../../components/page/Divider';
import { Skeleton } from '../../components/page/Skeleton';
import { Box } from '../../theme/kit';

const Row = () => (
  <Box flexDirection="row" alignItems="center" gap="m" minHeight={64}>
    <Skeleton width={40} height={40} radius={10} />
    <Box gap="s">
      <Skeleton width={150} height={14} />
      <Skeleton width={200} height={10} />
    </Box>
  </Box>
);

/**
 * A title bar above whatever it is given. The tiles of the second section start at 40% of the
 * width, so two fit on a line with their gap, a third wraps, and growing fills the rest.
 */
const Section = ({ children }: { children: ReactNode }) => (
  <Box borderBottomWidth={8} borderColor="Gray_3" paddingHorizontal="l" paddingVertical="m">
    <Skeleton width={120} height={20} marginBottom="s" />
    {children}
  </Box>
);

/** Stands for the menu while the donor's figures are on their way. */
export const ProfileSkeleton = () => (
  <>
    <Section>
      <Row />
      <Divider />
      <Row />
    </Section>
    <Section>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {[0, 1, 2, 3].map(place => (
          <Skeleton key={place} flexBasis="40%" flexGrow={1} height={180} radius={16} />
        ))}
      </Box>
    </Section>
  </>
);
