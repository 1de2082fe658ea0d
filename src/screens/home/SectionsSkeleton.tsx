import { useWindowDimensions } from 'react-native';
import { Skeleton } from '../../components/page/Skeleton';
import { Box } from '../../theme/kit';

/** Stands where sections will be. */
export function SectionsSkeleton() {
  // Leaves room for two tiles in a row: a window 390 wide gives (390 - 64) / 2 = 163.
  const width = (useWindowDimensions().width - 64) / 2;
  return (
    <Box paddingHorizontal="l" gap="xl">
      {[0, 1].map(section => (
        <Box key={section} gap="m">
          <Skeleton width={140} height={20} />
          <Box flexDirection="row" flexWrap="wrap" gap="m">
            {[0, 1, 2, 3].map(tile => (
              <Skeleton key={tile} width={width} height={140} radius={16} />
            ))}
          </Box>
        </Box>
      ))}
    </Box>
  );
}
