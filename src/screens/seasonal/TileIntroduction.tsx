import { pick } from '../../localization/pick';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';

/** What the tile that opened the page says of its cause. */
export const TileIntroduction = ({ tile }: { tile: DonationIcon }) => (
  <Box gap="s">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {pick(tile, 'CategoryName')}
    </Text>
    {tile.Description ? <Text variant="bodyRegular">{tile.Description}</Text> : null}
  </Box>
);
