import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Loop } from './loop';
import { prefersStillness } from './motion';

export interface LoopingProps {
  loop: Loop;
  /** Of one turn, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const units = { translateX: 'px', translateY: 'px', scale: '', rotate: 'deg' } as const;
const moves = Object.keys(units) as (keyof typeof units)[];

const keyframesOf = ({ at, opacity, ...transforms }: Loop) =>
  Object.fromEntries(
    at.map((place, index) => [
      `${100 * place}%`,
      {
        opacity: opacity?.[index],
        transform: moves
          .flatMap(move => (transforms[move] ? `${move}(${transforms[move][index]}${units[move]})` : []))
          .join(' '),
      },
    ]),
  );

/** The browser's own animations come with style sheets only, never with the style of one element. */
const sheets = new Map<string, ViewStyle>();

function movementOf(loop: Loop, duration: number): ViewStyle {
  const key = JSON.stringify([loop, duration]);
  const known = sheets.get(key);
  if (known) return known;
  const { movement } = StyleSheet.create({
    movement: {
      animationKeyframes: keyframesOf(loop),
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    } as ViewStyle,
  });
  sheets.set(key, movement);
  return movement;
}

/** Moves its children without end. The browser does it by itself: nothing is drawn again. */
export const Looping = ({ loop, duration, style, children }: LoopingProps) => (
  <View pointerEvents="none" style={[style, !prefersStillness() && movementOf(loop, duration)]}>
    {children}
  </View>
);
