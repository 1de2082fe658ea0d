import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { Skeleton } from '../page/Skeleton';

/** Stands where the page of a cause will be. */
export const CauseSkeleton = () => (
  <Box
    flex={1}
    backgroundColor="White"
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={appStrings.kit.loading}
  >
    <Skeleton height={300} radius={0} />
    <Box flex={1} padding="l" gap="xs" alignItems="flex-start">
      <Skeleton height={28} width="60%" />
      <Skeleton height={20} width="40%" />
      <Skeleton height={28} width="30%" />
      <Box flexDirection="row" gap="s" marginTop="xs">
        <Skeleton height={24} width={80} radius={6} />
        <Skeleton height={24} width={110} radius={6} />
        <Skeleton height={24} width={90} radius={6} />
      </Box>
    </Box>
    <Box
      height={124}
      padding="l"
      flexDirection="row"
      justifyContent="space-between"
      borderTopWidth={1}
      borderColor="Gray_2"
      backgroundColor="White"
    >
      <Box gap="s">
        <Skeleton height={17} width={133} />
        <Skeleton height={24} width={100} />
      </Box>
      <Skeleton height={48} width={106} radius={12} />
    </Box>
  </Box>
);
