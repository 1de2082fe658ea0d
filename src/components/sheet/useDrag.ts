import { useEffect, useMemo, useRef } from 'react';
import { Animated } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useNativeDriver } from '../motion/motion';

/**
 * A vertical drag that moves `position` with the finger, outside JavaScript where the platform can. `onRelease` hears
 * where the finger has left it, and its speed in points a second.
 */
export function useDrag(position: Animated.Value, onRelease: (position: number, speed: number) => void) {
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

  return usePanGesture({
    useAnimated: true,
    activeOffsetY: [-8, 8],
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
}
