import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { alpha, Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { Looping } from '../motion/Looping';

const REACH = 400;

/** A light that passes over all placeholders of a page together. */
const passing = { at: [0, 1], translateX: isRTL ? [REACH / 2, -REACH] : [-REACH / 2, REACH] };

const shine = [alpha(Colors.White, 0), alpha(Colors.White, 0.7), alpha(Colors.White, 0)] as const;

interface SkeletonProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** Corners; a circle takes half of its size. */
  radius?: number;
}

/** A shape that stands where content will be. */
export const Skeleton = ({ radius = 8, style, ...box }: SkeletonProps) => (
  <Box aria-hidden backgroundColor="LightStrock" overflow="hidden" style={[{ borderRadius: radius }, style]} {...box}>
    <Looping loop={passing} duration={1400} style={styles.light}>
      <LinearGradient colors={shine} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
    </Looping>
  </Box>
);

const styles = StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0, start: 0, width: REACH / 2 } });
