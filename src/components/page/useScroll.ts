import { useEffect, useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { glide, useNativeDriver } from '../motion/motion';

/** How far a page has scrolled, for headers that follow it without a new drawing. Give `onScroll` to an Animated list. */
export function useScrollOffset() {
  const [y] = useState(() => new Animated.Value(0));
  const onScroll = useMemo(() => Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver }), [y]);
  return { y, onScroll };
}

/** An opacity that goes to 1 while the page is scrolled beyond an offset, and back to 0 before it. */
export function useFadeBeyond(y: Animated.Value, beyond: number, duration: number): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let isBeyond = false;
    const listener = y.addListener(({ value }) => {
      if (value > beyond === isBeyond) return;
      isBeyond = !isBeyond;
      glide(opacity, isBeyond ? 1 : 0, duration);
    });
    return () => y.removeListener(listener);
  }, [y, beyond, duration, opacity]);
  return opacity;
}
