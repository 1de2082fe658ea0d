/*
 * Draws placeholder shapes with a band of light sliding across them. A single animated value at
 * module level drives every shape, and a count of the mounted ones starts the loop with the first
 * and stops it with the last.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { isRTL } from '../platform/layoutDirection';
import { alpha, Colors } from '../theme/colors';
import { Box } from '../theme/kit';
import { prefersStillness, useNativeDriver } from './motion';

/** One light for all placeholders: it passes over them together, and rests when none is left. */
const light = new Animated.Value(0);
const passing = Animated.loop(
  Animated.timing(light, { toValue: 1, duration: 1400, easing: Easing.linear, useNativeDriver }),
);
const REACH = 400;
/**
 * The band is REACH / 2 wide and starts just outside the leading edge: left to right it travels
 * from -200 to 400, so it clears a shape up to 400 wide. Right to left the signs turn round.
 */
const translateX = light.interpolate({
  inputRange: [0, 1],
  outputRange: isRTL ? [REACH / 2, -REACH] : [-REACH / 2, REACH],
});
let shown = 0;

/**
 * Where the loop is never started, light stays at 0, which leaves the band outside the shape,
 * hidden by its overflow.
 */
function useLight() {
  useEffect(() => {
    shown += 1;
    if (shown === 1 && !prefersStillness()) passing.start();
    return () => {
      shown -= 1;
      if (shown === 0) passing.stop();
    };
  }, []);
}

const shine = [alpha(Colors.White, 0), alpha(Colors.White, 0.7), alpha(Colors.White, 0)] as const;

interface SkeletonProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** Corners; a circle takes half of its size. */
  radius?: number;
}

/** A shape that stands where content will be. */
export function Skeleton({ radius = 8, style, ...box }: SkeletonProps) {
  useLight();
  return (
    <Box aria-hidden backgroundColor="LightStrock" overflow="hidden" style={[{ borderRadius: radius }, style]} {...box}>
      <Animated.View style={[styles.light, { transform: [{ translateX }] }]}>
        <LinearGradient colors={shine} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Box>
  );
}

const styles = StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0, start: 0, width: REACH / 2 } });
