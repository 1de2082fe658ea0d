/*
 * Shows one short text at a time over the app. Each toast that arrives is announced, faded in,
 * faded out after its time and then removed from the state, which takes the view away.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MovingView } from '../../components/motion/MovingView';
import { glide } from '../../components/motion/motion';
import { announce } from '../../platform/announce';
import { type NativeToast, subscribeNativeToasts } from '../../platform/nativeToast';
import { Text } from '../../theme/kit';

const SHORT = 2000;
const LONG = 3500;
const FADE = 200;

/** The short texts over the app that the system doesn't draw itself. A new one takes the place of the last. */
export function SystemToast() {
  const { bottom } = useSafeAreaInsets();
  const [toast, setToast] = useState<NativeToast>();
  // The initializer makes one animated value for the life of the component; a new one at each
  // render would lose the fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => subscribeNativeToasts(setToast), []);
  useEffect(() => {
    if (!toast) return;
    announce(toast.text);
    const time = toast.long ? LONG : SHORT;
    glide(opacity, 1, FADE);
    const end = setTimeout(() => glide(opacity, 0, FADE), time);
    // Removal waits for the fade: a short toast fades from 2000 ms and goes at 2200, a long one
    // from 3500 and goes at 3700.
    const gone = setTimeout(() => setToast(undefined), time + FADE);
    // Runs when another toast replaces this one, whose timers would otherwise fade out and remove
    // the newcomer too early.
    return () => {
      clearTimeout(end);
      clearTimeout(gone);
    };
  }, [toast, opacity]);

  if (!toast) return null;
  return (
    <MovingView
      pointerEvents="none"
      role="status"
      style={[styles.layer, { opacity, paddingBottom: bottom + 80 }, toast.centred && styles.centred]}
    >
      <Text variant="bodyRegular" color="White" textAlign="center" style={styles.text}>
        {toast.text}
      </Text>
    </MovingView>
  );
}

/**
 * `centred` comes last in the style list, so its zero padding beats the room kept at the bottom.
 * The layer lies one above the 1000 of `OfflineOverlay`.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1001,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 32,
  },
  centred: { justifyContent: 'center', paddingBottom: 0 },
  text: {
    backgroundColor: 'rgba(18,18,18,0.85)',
    borderRadius: 20,
    paddingVertical: 10,
    paddingHorizontal: 18,
    overflow: 'hidden',
  },
});
