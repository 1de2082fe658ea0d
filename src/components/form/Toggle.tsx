import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';

const TRAVEL = isRTL ? -18 : 18;

/** Shows whether something is on. The row around it takes the press and speaks for it. */
export function Toggle({ isOn }: { isOn: boolean }) {
  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    glide(position, isOn ? 1 : 0, 180);
  }, [isOn, position]);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, TRAVEL] });
  return (
    <Box width={44} height={26} justifyContent="center" style={[styles.track, isOn && styles.trackOn]} aria-hidden>
      <MovingView style={[styles.knob, isOn && styles.knobOn, { transform: [{ translateX }] }]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  track: { paddingHorizontal: 3, borderRadius: 13, backgroundColor: Colors.Primary_200 },
  trackOn: { backgroundColor: '#E4A8C8' },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#E6B4CD' },
  knobOn: { backgroundColor: Colors.Primary },
});
