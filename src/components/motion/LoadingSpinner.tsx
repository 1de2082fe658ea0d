import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { appStrings } from '../../localization/strings';
import { type ColorName, Colors } from '../../theme/colors';
import { Looping } from './Looping';

const RADIUS = 36;
const LENGTH = 2 * Math.PI * RADIUS;
const OPENING = 0.15;
const LOOP = 1667;

interface RingProps {
  size: number;
  color: ColorName;
  /** Shares of the ring: where the stroke begins and how much of it there is. */
  from: number;
  part: number;
}

const Ring = ({ size, color, from, part }: RingProps) => (
  <Svg width={size} height={size} viewBox="-86 -86 172 172">
    <Circle
      r={RADIUS}
      fill="none"
      stroke={Colors[color]}
      strokeWidth={9}
      strokeLinecap="round"
      strokeDasharray={[part * LENGTH, LENGTH]}
      transform={`rotate(${360 * from})`}
    />
  </Svg>
);

const turning = { at: [0, 1], rotate: [0, 720] };
const closing = { at: [0, 0.6, 0.75, 0.9, 1], opacity: [0, 0, 1, 1, 0] };

/** An arc that turns, closes into a ring and opens again. */
export const LoadingSpinner = ({ size = 48, color = 'Primary' }: { size?: number; color?: ColorName }) => (
  <View
    accessibilityRole="progressbar"
    accessibilityLabel={appStrings.kit.loading}
    style={{ width: size, height: size }}
  >
    <Looping loop={turning} duration={LOOP}>
      <Ring size={size} color={color} from={0} part={1 - OPENING} />
      <Looping loop={closing} duration={LOOP} style={{ position: 'absolute' }}>
        <Ring size={size} color={color} from={1 - OPENING} part={OPENING} />
      </Looping>
    </Looping>
  </View>
);
