import { type Design, designStyleCard } from '../../contexts/design';
import { Box } from '../../theme/kit';
import { Skeleton } from '../page/Skeleton';

const TagShapes = () => (
  <Box flexDirection="row" gap="s">
    <Skeleton width={97} height={24} radius={6} />
    <Skeleton width={82} height={24} radius={6} />
  </Box>
);

const ButtonShapes = () => (
  <Box flexDirection="row" justifyContent="space-between" alignItems="center" marginTop="s">
    <Skeleton width={72} height={32} />
    <Skeleton width={110} height={41} radius={12} />
  </Box>
);

/** One card on its way. */
const CardsSkeletonSpinner = () => (
  <Box backgroundColor="White" marginBottom="m" overflow="hidden" borderRadius="card">
    <Skeleton height={156} radius={0} />
    <Box padding="m" gap="xs">
      <TagShapes />
      <Skeleton width={220} height={22} />
      <Skeleton width={130} height={18} />
      <Skeleton height={8} />
      <ButtonShapes />
    </Box>
  </Box>
);

/** One compact row on its way. */
const ListStyleSkeletonSpinner = () => (
  <Box backgroundColor="White" paddingHorizontal="l" paddingVertical="m" marginBottom="ss" gap="xs">
    <Box flexDirection="row" justifyContent="space-between">
      <Skeleton width={180} height={20} />
      <Skeleton width={76} height={16} />
    </Box>
    <TagShapes />
    <Skeleton height={4} />
    <ButtonShapes />
  </Box>
);

/** Stands for the first page of a list. */
export const CardPlaceholders = ({ design }: { design: Design }) =>
  design === designStyleCard ? (
    <Box padding="l">
      <CardsSkeletonSpinner />
      <CardsSkeletonSpinner />
    </Box>
  ) : (
    <Box paddingTop="l">
      <ListStyleSkeletonSpinner />
      <ListStyleSkeletonSpinner />
      <ListStyleSkeletonSpinner />
    </Box>
  );
