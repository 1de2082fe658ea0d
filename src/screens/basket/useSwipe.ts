import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { glide } from '../../components/motion/motion';
import { isRTL } from '../../platform/layoutDirection';

/** The finger moves this much further than the row. */
const FRICTION = 2;
const MOVE_TIME = 200;

/** A drag towards the start of the line, which uncovers so many points at its end. Another line begins covered. */
export function useSwipe(width: number, line: string) {
  const [shift] = useState(() => new Animated.Value(0));
  const rest = useRef(0);
  const open = isRTL ? width : -width;

  const within = (position: number) => Math.min(Math.max(position, Math.min(open, 0)), Math.max(open, 0));
  const settle = (position: number) => {
    rest.current = position;
    glide(shift, position, MOVE_TIME);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row of the list is used again for another line
  useLayoutEffect(() => {
    rest.current = 0;
    shift.setValue(0);
  }, [line, shift]);

  const gesture = usePanGesture({
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    runOnJS: true,
    onUpdate: ({ translationX }) => shift.setValue(within(rest.current + translationX / FRICTION)),
    onDeactivate({ translationX }) {
      const position = within(rest.current + translationX / FRICTION);
      settle(Math.abs(position) > width / 2 ? open : 0);
    },
  });
  return { gesture, shift, close: () => settle(0) };
}
