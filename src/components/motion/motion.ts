import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';

/** Phones move things outside JavaScript; a browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';

let isReduced = false;
const remember = (reduced: boolean) => {
  isReduced = reduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Whether the donor asked the device for less movement. */
export const prefersStillness = (): boolean => isReduced;

/** Moves a value in so many milliseconds, or at once for donors who prefer stillness. */
export function glide(
  value: Animated.Value,
  toValue: number,
  duration: number,
  easing = Easing.inOut(Easing.ease),
  onEnd?: (result: { finished: boolean }) => void,
): Animated.CompositeAnimation {
  const movement = Animated.timing(value, { toValue, duration: isReduced ? 0 : duration, easing, useNativeDriver });
  movement.start(onEnd);
  return movement;
}
