import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersStillness } from '../components/motion/motion';
import { isRTL } from '../platform/layoutDirection';
import type { Preset } from './presets';

const DURATION = 220;

const from = (transform: string) =>
  ({
    animationKeyframes: { '0%': { opacity: 0, transform }, '100%': { opacity: 1, transform: 'none' } },
    animationDuration: `${DURATION}ms`,
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

const styles = StyleSheet.create({
  whole: { flex: 1 },
  sideways: from(`translateX(${isRTL ? -28 : 28}px)`),
  upwards: from('translateY(48px)'),
  inPlace: from('none'),
});

/** How a screen comes; the others are simply there. */
const arrivals: Partial<Record<Preset | 'push', ViewStyle>> = {
  push: styles.sideways,
  slide: styles.sideways,
  stay: styles.sideways,
  modal: styles.upwards,
  rise: styles.upwards,
  riseAndFall: styles.upwards,
  fade: styles.inPlace,
  quickFade: styles.inPlace,
};

/** A browser shows a route at once; this lets it arrive as on a phone. Only once: not when the donor comes back to it. */
export function Entrance({ preset = 'push', children }: { preset?: Preset | 'push'; children: ReactNode }) {
  const [isArriving, setArriving] = useState(!prefersStillness());
  useEffect(() => {
    const end = setTimeout(() => setArriving(false), DURATION);
    return () => clearTimeout(end);
  }, []);
  return <View style={[styles.whole, isArriving && arrivals[preset]]}>{children}</View>;
}
