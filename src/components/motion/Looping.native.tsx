import { useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { LoopingProps } from './Looping';
import type { Loop } from './loop';
import { prefersStillness, useNativeDriver } from './motion';

const moves = ['translateX', 'translateY', 'scale', 'rotate'] as const;

function styleOf(time: Animated.Value, { at, opacity, ...transforms }: Loop) {
  const follow = (values: readonly number[], unit?: string) =>
    time.interpolate({
      inputRange: [...at],
      outputRange: values.map(value => (unit ? value + unit : value)) as number[],
    }) as unknown as number;
  return {
    opacity: opacity && follow(opacity),
    transform: moves.flatMap(move =>
      transforms[move] ? [{ [move]: follow(transforms[move], move === 'rotate' ? 'deg' : undefined) }] : [],
    ) as never,
  };
}

/** Moves its children while their screen is in front, outside JavaScript. */
export function Looping({ loop, duration, style, children }: LoopingProps) {
  const [time] = useState(() => new Animated.Value(0));
  const moving = useMemo(() => styleOf(time, loop), [time, loop]);
  useScreenFocus(() => {
    if (prefersStillness()) return;
    const turning = Animated.loop(
      Animated.timing(time, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }),
    );
    turning.start();
    return () => turning.stop();
  });
  return (
    <Animated.View pointerEvents="none" style={[style, moving]}>
      {children}
    </Animated.View>
  );
}
