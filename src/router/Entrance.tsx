import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersStillness } from '../components/motion';
import { isRTL } from '../platform/layoutDirection';
import type { Preset } from './presets';

const DURATION = 220;

const sideways = { transform: [{ translateX: isRTL ? -28 : 28 }] };
const upwards = { transform: [{ translateY: 48 }] };

/** Where a screen comes from; the others are simply there. */
const starts: Partial<Record<Preset | 'push', object>> = {
  push: sideways,
  slide: sideways,
  stay: sideways,
  modal: upwards,
  rise: upwards,
  riseAndFall: upwards,
  fade: {},
  quickFade: {},
};

const entranceOf = (start: object) =>
  ({
    animationKeyframes: { '0%': { opacity: 0, ...start }, '100%': { opacity: 1, transform: [] } },
    animationDuration: `${DURATION}ms`,
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

/** A browser shows a route at once; this lets it arrive as on a phone. Only once: not when the donor comes back to it. */
export function Entrance({ preset = 'push', children }: { preset?: Preset | 'push'; children: ReactNode }) {
  const start = prefersStillness() ? undefined : starts[preset];
  const [isArriving, setArriving] = useState(start !== undefined);
  useEffect(() => {
    const end = setTimeout(() => setArriving(false), DURATION);
    return () => clearTimeout(end);
  }, []);
  return <View style={[styles.whole, isArriving && start && entranceOf(start)]}>{children}</View>;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
