import { Fragment } from 'react';
import { Skeleton } from '../../components/page/Skeleton';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { DashedLine } from './DashedLine';

const Row = () => (
  <Box flexDirection="row" gap="m" paddingHorizontal="l" paddingVertical="m">
    <Skeleton width={66} height={89} radius={12} />
    <Box flex={1} justifyContent="space-between">
      <Box gap="s">
        <Skeleton width="90%" height={16} />
        <Skeleton width="60%" height={12} />
      </Box>
      <Box flexDirection="row" justifyContent="space-between">
        <Skeleton width={70} height={14} />
        <Skeleton width={60} height={18} />
      </Box>
    </Box>
  </Box>
);

/** Stands for the lines of the basket until they come. */
export function SpinnerCart() {
  useScreenVisits('CartLoading');
  return (
    <Box flex={1} paddingTop="l" accessibilityLabel={appStrings.kit.loading} accessibilityRole="progressbar">
      {[0, 1, 2].map(place => (
        <Fragment key={place}>
          <Row />
          <DashedLine />
        </Fragment>
      ))}
    </Box>
  );
}
