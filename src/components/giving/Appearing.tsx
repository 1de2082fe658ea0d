/*
 * Runs one animated value from 0 to 1 on mount and derives both opacity and height from it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';

/** Fades in upwards when it comes. */
export function Appearing({ children }: { children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(progress, 1, 250);
  }, [progress]);
  // Halfway, at 0.5, the children stand 8 below their place.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return <MovingView style={{ opacity: progress, transform: [{ translateY }] }}>{children}</MovingView>;
}
