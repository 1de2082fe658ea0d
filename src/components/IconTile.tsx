/*
 * Centres an icon, or the children given in its place, on a square or round ground, with all
 * proportions taken from `size`.
 */
import type { ComponentProps } from 'react';
import type { IconName } from '../assets/icons';
import { Box } from '../theme/kit';
import { Icon } from './Icon';

interface IconTileProps extends ComponentProps<typeof Box> {
  icon: IconName;
  /**
   * Sets three measures: 40 gives an icon of 20 and a corner radius of 10, or 20 when `isRound`.
   */
  size: number;
  color?: ComponentProps<typeof Icon>['color'];
  filled?: boolean;
  isRound?: boolean;
}

/** An icon on a coloured ground, twice as large. */
export const IconTile = ({
  icon,
  size,
  color = 'Primary',
  filled,
  isRound = false,
  style,
  children,
  ...box
}: IconTileProps) => (
  <Box
    width={size}
    height={size}
    alignItems="center"
    justifyContent="center"
    backgroundColor="Primary_100"
    style={[{ borderRadius: isRound ? size / 2 : size / 4 }, style]}
    {...box}
  >
    {children ?? <Icon name={icon} size={size / 2} color={color} filled={filled} />}
  </Box>
);
