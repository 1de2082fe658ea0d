/*
 * Draws a spinner from two arcs of the same ring, a long one that is always visible and a short
 * one that fills its gap. A single looping value drives both the rotation and the opacity of the
 * short arc, so the two stay in step, and no render is needed while it runs.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { appStrings } from '../localization/strings';
import { type ColorName, Colors } from '../theme/colors';
import { useNativeDriver } from './motion';

const RADIUS = 36;
/**
 * The circumference, about 226, which turns shares of the ring into dash lengths.
 */
const LENGTH = 2 * Math.PI * RADIUS;
/**
 * The share left open: the long arc covers 0.85, and the short one starts there, at 306 degrees.
 */
const OPENING = 0.15;
const LOOP = 1667;

interface RingProps {
  size: number;
  color: ColorName;
  /** Shares of the ring: where the stroke begins and how much of it there is. */
  from: number;
  part: number;
}

/**
 * The gap after the dash is a whole circumference, so the dash can't appear twice. The view box is
 * centred on 0, which lets the rotation turn about the middle of the ring.
 */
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

/** An arc that turns, closes into a ring and opens again. */
export function LoadingSpinner({ size = 48, color = 'White' }: { size?: number; color?: ColorName }) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(time, { toValue: 1, duration: LOOP, easing: Easing.linear, useNativeDriver }),
    );
    turning.start();
    return () => turning.stop();
  }, [time]);

  // Two full turns a loop: it ends at the angle where it began, so the restart doesn't jump.
  const rotate = time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '720deg'] });
  // The gap stays open until 0.6, about 1000 ms, is closed from 0.75 to 0.9, and is open again at
  // 1, matching the start of the next loop.
  const closed = time.interpolate({ inputRange: [0, 0.6, 0.75, 0.9, 1], outputRange: [0, 0, 1, 1, 0] });
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel={appStrings.kit.loading}
      style={{ width: size, height: size, transform: [{ rotate }] }}
    >
      <Ring size={size} color={color} from={0} part={1 - OPENING} />
      <Animated.View style={{ position: 'absolute', opacity: closed }}>
        <Ring size={size} color={color} from={1 - OPENING} part={OPENING} />
      </Animated.View>
    </Animated.View>
  );
}
