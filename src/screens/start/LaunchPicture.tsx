import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Logo } from '../../components/Logo';
import { glide, prefersStillness, useNativeDriver } from '../../components/motion';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

const LOGO = 112;
const RING = 132;
const RINGS = [0, 1, 2];
const PERIOD = 4800;

/** One value runs through the picture; each ring follows it a third of the way behind the one before. */
function useRipples() {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return time.setValue(0.2);
    const loop = Animated.loop(
      Animated.timing(time, { toValue: 1, duration: PERIOD, easing: Easing.linear, useNativeDriver }),
    );
    loop.start();
    return () => loop.stop();
  }, [time]);
  return time;
}

function Ring({ time, place }: { time: Animated.Value; place: number }) {
  const progress = Animated.modulo(Animated.add(time, place / RINGS.length), 1);
  const opacity = progress.interpolate({ inputRange: [0, 0.15, 1], outputRange: [0, 0.9, 0] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.85, 2.9] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale }] }]} />;
}

/** The mark stands where the system's own launch screen has it; a gift draws circles around it, as a drop in water. */
export function LaunchPicture({ children }: { children?: ReactNode }) {
  const time = useRipples();
  const [appearance] = useState(() => new Animated.Value(0));
  useEffect(() => void glide(appearance, 1, 700), [appearance]);

  return (
    <Box flex={1} backgroundColor="White" alignItems="center" justifyContent="center" overflow="hidden">
      <Animated.View style={[StyleSheet.absoluteFill, styles.centre, { opacity: appearance }]} aria-hidden>
        {RINGS.map(place => (
          <Ring key={place} time={time} place={place} />
        ))}
      </Animated.View>
      <View role="img" aria-label="Halvera">
        <Logo size={LOGO} />
      </View>
      <Animated.View style={[styles.name, { opacity: appearance }]} aria-hidden>
        <Text variant="large_3_SemiBold" color="Secondary" textAlign="center" style={styles.letters}>
          Halvera
        </Text>
      </Animated.View>
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    backgroundColor: Colors.PrimaryLight,
    borderWidth: 1,
    borderColor: Colors.Primary_200,
  },
  name: { position: 'absolute', top: '50%', marginTop: LOGO / 2 + 20 },
  letters: { letterSpacing: 0.5 },
});
