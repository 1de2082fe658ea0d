import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { type PanGestureConfig, usePanGesture } from 'react-native-gesture-handler';
import { glide } from '../../components/motion/motion';
import { isRTL } from '../../platform/layoutDirection';

/** The finger moves this much further than the row. */
const FRICTION = 2;
const MOVE_TIME = 200;

/** Made once for a row: whatever the row shows, its gesture stays the same. */
function createSwipe(width: number) {
  const shift = new Animated.Value(0);
  const open = isRTL ? width : -width;
  let rest = 0;

  const after = (drag: number) => Math.min(Math.max(rest + drag / FRICTION, Math.min(open, 0)), Math.max(open, 0));
  function settle(position: number) {
    rest = position;
    glide(shift, position, MOVE_TIME);
  }
  function cover() {
    rest = 0;
    shift.setValue(0);
  }
  const pan: PanGestureConfig = {
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    runOnJS: true,
    onUpdate: ({ translationX }) => shift.setValue(after(translationX)),
    onDeactivate: ({ translationX }) => settle(Math.abs(after(translationX)) > width / 2 ? open : 0),
  };
  return { shift, cover, pan, uncover: () => settle(open), close: () => settle(0) };
}

/** A drag towards the start of the line, which uncovers so many points at its end. Another line begins covered. */
export function useSwipe(width: number, line: string) {
  const [{ shift, cover, pan, uncover, close }] = useState(() => createSwipe(width));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row of the list is used again for another line
  useLayoutEffect(cover, [line, cover]);
  return { gesture: usePanGesture(pan), shift, uncover, close };
}
