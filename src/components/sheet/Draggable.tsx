import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { Animated } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useNativeDriver } from '../motion/motion';

export interface DraggableProps {
  /** Moves with the finger, outside JavaScript where the platform can. */
  position: Animated.Value;
  /** Hears where the finger has left it, and its speed in points a second. */
  onRelease: (position: number, speed: number) => void;
  children: ReactNode;
}

/** Lets the donor drag a view up and down. */
export default function Draggable({ position, onRelease, children }: DraggableProps) {
  const start = useRef(0);
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { handlerData: { translationY: position } } }], {
        useNativeDriver,
      }),
    [position],
  );

  // A value that moves outside JavaScript is only known here while somebody listens.
  useEffect(() => {
    const listener = position.addListener(() => undefined);
    return () => position.removeListener(listener);
  }, [position]);

  const drag = usePanGesture({
    useAnimated: true,
    // A list inside takes the finger before: an iPhone's does so after 10 points.
    activeOffsetY: [-16, 16],
    failOffsetX: [-20, 20],
    onActivate() {
      position.stopAnimation(value => {
        start.current = value;
      });
      position.extractOffset();
    },
    onUpdate: follow,
    onDeactivate({ translationY, velocityY }) {
      position.flattenOffset();
      onRelease(start.current + translationY, velocityY);
    },
  });
  return <GestureDetector gesture={drag}>{children}</GestureDetector>;
}
