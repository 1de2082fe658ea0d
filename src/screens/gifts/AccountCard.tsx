/*
 * Draws the coloured card of a gift account and takes its text and corner icon colour from the
 * ground, so that they go together.
 */
import type { ComponentProps } from 'react';
import { Icon } from '../../components/Icon';
import { inkOn } from '../../components/list/tabColors';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import type { GeneralGiftAccount } from '../../services/records/gifts';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/**
 * Box props are spread last, so a caller can override the height or padding. A `style` replaces
 * the whole inner one, ground colour included.
 */
type AccountCardProps = Pick<GeneralGiftAccount, 'Name' | 'IconColor' | 'MobileNewIcon'> & ComponentProps<typeof Box>;

/** What a gift is made of: its name on its colour, with a gift that looks in from the corner. */
export function AccountCard({ Name, IconColor, MobileNewIcon, ...box }: AccountCardProps) {
  // `||` also replaces an empty colour string.
  const ground = IconColor || Colors.Additional_3;
  const ink = inkOn(ground);
  return (
    <Box
      height={148}
      padding="m"
      justifyContent="space-between"
      borderRadius="card"
      overflow="hidden"
      style={{ backgroundColor: ground }}
      {...box}
    >
      <Text variant="title_3_SemiBold" color={ink} numberOfLines={2}>
        {Name}
      </Text>
      <SvgSupportedImage source={MobileNewIcon} style={{ width: 44, height: 44 }} />
      <Box position="absolute" bottom={-14} end={-14} opacity={0.3}>
        <Icon name="gift" size={76} color={ink} />
      </Box>
    </Box>
  );
}
