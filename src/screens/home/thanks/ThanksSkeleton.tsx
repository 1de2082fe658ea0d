import { Skeleton } from '../../../components/page/Skeleton';
import { appStrings } from '../../../localization/strings';
import { Box } from '../../../theme/kit';

/** Stands where the first screenful will be. */
export const ThanksSkeleton = () => (
  <Box
    flex={1}
    padding="l"
    paddingTop="m"
    gap="l"
    overflow="hidden"
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={appStrings.kit.loading}
  >
    <Skeleton width={160} height={24} />
    <Box flexDirection="row" gap="xs">
      <Skeleton width={210} height={180} radius={16} />
      <Skeleton width={210} height={180} radius={16} />
    </Box>
    <Skeleton height={92} radius={16} />
    <Skeleton height={180} radius={24} />
    <Skeleton width="50%" height={22} />
    <Box flexDirection="row" alignItems="center" gap="xs">
      <Skeleton width={61} height={61} radius={16} />
      <Box gap="s">
        <Skeleton width={170} height={15} />
        <Skeleton width={100} height={15} />
        <Skeleton width={70} height={15} />
      </Box>
    </Box>
  </Box>
);
