/*
 * Draws a named icon as one stroked path on a 24 by 24 grid, scaled to `size`. In right-to-left
 * layouts the icons listed in `mirroredIcons` are flipped. The stroke scales too: 1.6 becomes 3.2
 * at size 48.
 */
import Svg, { Path } from 'react-native-svg';
import { type IconName, icons, mirroredIcons } from '../assets/icons';
import { isRTL } from '../platform/layoutDirection';
import { type ColorName, Colors } from '../theme/colors';

interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorName | `#${string}`;
  /** Fills the shape as well. */
  filled?: boolean;
}

/**
 * Names found in `Colors` are looked up; anything else, such as a `#` value, passes through
 * unchanged.
 */
const inkOf = (color: ColorName | `#${string}`): string => (color in Colors ? Colors[color as ColorName] : color);

export const Icon = ({ name, size = 24, color = 'Black', filled = false }: IconProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    style={isRTL && mirroredIcons.has(name) ? { transform: [{ scaleX: -1 }] } : undefined}
  >
    <Path
      d={icons[name]}
      stroke={inkOf(color)}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill={filled ? inkOf(color) : 'none'}
    />
  </Svg>
);
