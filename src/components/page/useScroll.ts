import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollViewInstance } from 'react-native';
import { glide } from '../motion/motion';

/** Tells whenever a page scrolls past an offset, in either direction. Pages begin at 0. */
function usePassing(y: Animated.Value, beyond: number, pass: (isBeyond: boolean) => void): void {
  const passLatest = useEffectEvent(pass);
  useEffect(() => {
    let isBeyond = beyond < 0;
    const listener = y.addListener(({ value }) => {
      if (value > beyond === isBeyond) return;
      isBeyond = !isBeyond;
      passLatest(isBeyond);
    });
    return () => y.removeListener(listener);
  }, [y, beyond]);
}

/** An opacity that goes to 1 while the page is scrolled beyond an offset, and back to 0 before it. */
export function useFadeBeyond(y: Animated.Value, beyond: number, duration: number): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(beyond < 0 ? 1 : 0));
  usePassing(y, beyond, isBeyond => glide(opacity, isBeyond ? 1 : 0, duration));
  return opacity;
}

export function useIsBeyond(y: Animated.Value, beyond: number): boolean {
  const [isBeyond, setBeyond] = useState(beyond < 0);
  usePassing(y, beyond, setBeyond);
  return isBeyond;
}

/**
 * Scrolls to the end of a page, or no further than an offset, once there is a reason to: as soon as what was drawn with
 * it lets that be seen.
 */
export function useShownEnd(reason: unknown, furthest?: number) {
  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (!reason) return;
    const soon = setTimeout(() => {
      if (furthest === undefined) scroll.current?.scrollToEnd();
      else scroll.current?.scrollTo({ y: furthest });
    }, 50);
    return () => clearTimeout(soon);
  }, [reason, furthest]);
  return scroll;
}
