/*
 * Translates a `Loop` into keyframes and puts them on a view as an endless linear animation. When
 * `prefersStillness` answers true, the children are drawn without it. The view takes no presses
 * itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Loop } from './loop';
import { prefersStillness } from './motion';

export interface LoopingProps {
  loop: Loop;
  /** Of one turn, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The order matters: scaling comes last, so it doesn't stretch the distances moved.
 */
const moves = ['translateX', 'translateY', 'scale'] as const;

/**
 * Each list runs parallel to `at`. With `at` [0, 0.5, 1] and `translateY` [0, -8, 0], the key
 * `50%` gets a `translateY` of -8.
 */
const keyframesOf = ({ at, opacity, ...transforms }: Loop) =>
  Object.fromEntries(
    at.map((place, index) => [
      `${100 * place}%`,
      {
        opacity: opacity?.[index],
        transform: moves.flatMap(move => (transforms[move] ? [{ [move]: transforms[move][index] }] : [])),
      },
    ]),
  );

/** Moves its children without end. The browser does it by itself: nothing is drawn again. */
export const Looping = ({ loop, duration, style, children }: LoopingProps) => {
  const movement = {
    animationKeyframes: keyframesOf(loop),
    animationDuration: `${duration}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  };
  return (
    <View pointerEvents="none" style={[style, !prefersStillness() && (movement as ViewStyle)]}>
      {children}
    </View>
  );
};
