/*
 * Plays a one-second burst of icons over the page and then calls onEnd. A single animated value
 * running from 0 to 1 drives the fade, the flight and the spin of each piece, so they can't drift
 * apart. The pieces are computed once at load, by arithmetic instead of chance, so each burst
 * looks the same.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '../../components/Icon';
import { MovingView } from '../../components/motion/MovingView';
import { prefersStillness, useNativeDriver } from '../../components/motion/motion';
import type { ColorName } from '../../theme/colors';

const LENGTH = 1000;
const colors: ColorName[] = ['Primary', 'Additional_1', 'Alert', 'Additional_3', 'Additional_2'];

/** Hearts and stars that fly apart from the middle, each its own way. */
const pieces = Array.from({ length: 30 }, (_, index) => {
  // Radians: 2.4 is about 137.5 degrees, so neighbours in the list fly off in widely different
  // directions and the pieces spread without lining up.
  const angle = index * 2.4;
  // A share of the window's width, from 0.3 to about 0.94. Piece 3 gets 21 % 10 = 1, so 0.3 + 1 /
  // 14, about 0.37.
  const reach = 0.3 + ((index * 7) % 10) / 14;
  return {
    icon: index % 2 ? ('heart' as const) : ('star' as const),
    color: colors[index % colors.length] ?? 'Primary',
    size: 16 + ((index * 5) % 4) * 6,
    x: Math.cos(angle) * reach,
    y: Math.sin(angle) * reach * 1.4,
    turn: `${(index % 2 ? 1 : -1) * (60 + index * 6)}deg`,
  };
});

/** A short joy over the whole page. */
export function Celebration({ onEnd }: { onEnd: () => void }) {
  const { width } = useWindowDimensions();
  // Kept in state so that a new render goes on with the same value instead of starting again from
  // 0.
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // When stillness is preferred the value stays at 0, where the opacity is 0 too: nothing is
    // seen, yet onEnd still comes after the same second.
    if (!prefersStillness())
      Animated.timing(time, {
        toValue: 1,
        duration: LENGTH,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }).start();
    // The end hangs on a timer and not on the animation, which may not run. A changed onEnd runs
    // the effect again and restarts the second, so callers should pass a stable function.
    const end = setTimeout(onEnd, LENGTH);
    return () => clearTimeout(end);
  }, [time, onEnd]);

  // Fades in over the first tenth, stays full until 0.7, and is gone at the end.
  const opacity = time.interpolate({ inputRange: [0, 0.1, 0.7, 1], outputRange: [0, 1, 1, 0] });
  // Both ends of an output range need the same form, so a turn such as "60deg" starts from "0deg"
  // and a distance from plain 0.
  const way = (toValue: number | string) =>
    time.interpolate({
      inputRange: [0, 1],
      outputRange: [typeof toValue === 'string' ? '0deg' : 0, toValue] as number[],
    });
  return (
    <MovingView pointerEvents="none" aria-hidden style={[styles.sky, { opacity }]}>
      {pieces.map(({ icon, color, size, x, y, turn }) => (
        <MovingView
          key={turn}
          style={[
            styles.piece,
            { transform: [{ translateX: way(width * x) }, { translateY: way(width * y) }, { rotate: way(turn) }] },
          ]}
        >
          <Icon name={icon} size={size} color={color} filled />
        </MovingView>
      ))}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  // What flies out of the window must not widen the page.
  sky: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  piece: { position: 'absolute' },
});
