import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { isRTL } from '../../platform/layoutDirection';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';
import { pageAfter } from './swipe';

interface TabPagesProps {
  selected: number;
  onSelect: (index: number) => void;
  /** In the order of their tabs. Each is made when it first comes into sight, and keeps its place. */
  children: ReactNode;
}

const TURN = 250;

/** Which way the next page lies. */
const onwards = isRTL ? 1 : -1;

/** The pages of a row of tabs, side by side: a sideways swipe turns them as a tap on a tab does. */
export function TabPages({ selected, onSelect, children }: TabPagesProps) {
  const pages = Children.toArray(children);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [place] = useState(() => new Animated.Value(selected));
  const [isMoving, setMoving] = useState(false);
  const seen = useRef(new Set<number>());
  const rest = useRef(selected);

  const settle = (page: number) =>
    glide(place, page, TURN, undefined, ({ finished }) => {
      if (finished) setMoving(false);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when another one is selected
  useEffect(() => {
    if (rest.current === selected) return;
    rest.current = selected;
    setMoving(true);
    settle(selected);
  }, [selected]);

  const swipe = usePanGesture({
    activeOffsetX: [-20, 20],
    failOffsetY: [-15, 15],
    runOnJS: true,
    onActivate: () => setMoving(true),
    onUpdate({ translationX }) {
      const wanted = selected + (onwards * translationX) / width;
      place.setValue(Math.min(Math.max(wanted, 0), pages.length - 1));
    },
    onDeactivate({ translationX, velocityX }) {
      const next = pageAfter(selected, pages.length, (onwards * translationX) / width, onwards * velocityX);
      if (next === selected) settle(selected);
      else onSelect(next);
    },
  });

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, onwards * width] });
  return (
    // In a browser, the finger still scrolls each page up and down.
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <MovingView
        style={styles.window}
        // Below another page, a browser gives it no width: lists would measure their rows anew, and lose their place.
        onLayout={({ nativeEvent }) => setWidth(now => nativeEvent.layout.width || now)}
      >
        <MovingView style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
          {pages.map((page, index) => {
            const isInSight = index === selected || (isMoving && Math.abs(index - selected) === 1);
            if (isInSight) seen.current.add(index);
            return (
              <MovingView
                // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its tab
                key={index}
                aria-hidden={index !== selected}
                style={[styles.page, { width, start: index * width }, !isInSight && !isMoving && styles.away]}
              >
                {seen.current.has(index) && page}
              </MovingView>
            );
          })}
        </MovingView>
      </MovingView>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0 },
  // In a browser, what can't be seen must not be reached by the Tab key either.
  away: { visibility: 'hidden' } as ViewStyle,
});
