/*
 * Labels two sums and draws the bar beneath them from the same numbers. The bar's total is worked
 * out rather than passed in: 240 paid and 760 remaining make 1,000.
 */
import { legacyStrings } from '../../localization/legacyStrings';
import { Box, Text } from '../../theme/kit';
import { Money } from '../Money';
import { FundingBar } from './FundingBar';

interface PaidAndRemainingProps {
  /**
   * Counts as 0 when missing, so the bar stays empty and the total equals what remains.
   */
  paid?: number;
  remaining: number;
}

/** What has been paid and what is still to come, at either end of a bar. */
export const PaidAndRemaining = ({ paid = 0, remaining }: PaidAndRemainingProps) => (
  <Box>
    <Box flexDirection="row" justifyContent="space-between" gap="s">
      <Box>
        <Text variant="Caption_1_Regular" color="Muted">
          {legacyStrings.paid}
        </Text>
        <Money amount={paid} variant="title_3_Meduim" small="Caption_1_Regular" />
      </Box>
      <Box alignItems="flex-end">
        <Text variant="Caption_1_Regular" color="Muted">
          {legacyStrings.remaining}
        </Text>
        <Money amount={remaining} variant="title_3_Meduim" small="Caption_1_Regular" />
      </Box>
    </Box>
    <FundingBar paid={paid} total={paid + remaining} height={8} />
  </Box>
);
