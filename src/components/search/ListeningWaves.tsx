import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { Icon } from '../Icon';
import { MovingView } from '../motion/MovingView';
import { useNativeDriver } from '../motion/motion';

const SIZE = 200;
const CORE = 72;
/** When each ring leaves the microphone, as a share of the whole play. */
const starts = [0, 0.14, 0.28, 0.42, 0.56];
const RING_LIFE = 0.44;

/** Rings that spread from a microphone, once for each time that the app begins to listen. */
export function ListeningWaves({ isPlaying }: { isPlaying: boolean }) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPlaying) return;
    time.setValue(0);
    const play = Animated.timing(time, { toValue: 1, duration: 5000, easing: Easing.linear, useNativeDriver });
    play.start();
    return () => play.stop();
  }, [isPlaying, time]);

  return (
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center" aria-hidden>
      {starts.map(start => {
        const life = { inputRange: [start, start + RING_LIFE], extrapolate: 'clamp' as const };
        const scale = time.interpolate({ ...life, outputRange: [CORE / SIZE, 1] });
        const opacity = time.interpolate({ ...life, outputRange: [0.55, 0] });
        return <MovingView key={start} style={[styles.ring, { opacity, transform: [{ scale }] }]} />;
      })}
      <Box
        width={CORE}
        height={CORE}
        borderRadius="xl"
        backgroundColor="Primary"
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="mic" size={34} color="White" />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.Additional_1,
  },
});
