import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logo } from '../../components/Logo';
import { Looping } from '../../components/motion/Looping';
import type { Loop } from '../../components/motion/loop';
import { appStrings } from '../../localization/strings';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

const LOGO = 112;
const RING = 132;
const PERIOD = 4800;
const SMALLEST = 0.85;
const GROWTH = 2;
/** How far of its way a ring has come when it is seen best. */
const PEAK = 0.15;

/** A ring grows and fades once in a period. `start`, from 0 to 1, is where in the period it begins. */
function ripple(start: number): Loop {
  const last = Math.max(0, start - 0.001);
  const at = start > 0 ? [0, last, start, start + PEAK, 1] : [0, PEAK, 1];
  const progress = at.map((time, index) => (start > 0 && index < 2 ? time + 1 - start : time - start));
  const opacity = (way: number) => (way < PEAK ? (0.9 * way) / PEAK : (0.9 * (1 - way)) / (1 - PEAK));
  return { at, opacity: progress.map(opacity), scale: progress.map(way => SMALLEST + GROWTH * way) };
}

const ripples = [0, 1 / 3, 2 / 3].map(ripple);

/** The mark stands where the system's own launch screen has it; a donation draws circles around it, as a drop in water. */
export function LaunchPicture({ children }: { children?: ReactNode }) {
  useEffect(hideLaunchScreen, []);
  return (
    <Box flex={1} backgroundColor="White" alignItems="center" justifyContent="center" overflow="hidden">
      {ripples.map(loop => (
        <Looping key={loop.at.join()} loop={loop} duration={PERIOD} style={styles.centre}>
          <View style={styles.ring} />
        </Looping>
      ))}
      <View role="img" aria-label={appStrings.kit.charity}>
        <Logo size={LOGO} />
      </View>
      <Text variant="large_3_SemiBold" color="Secondary" style={styles.name} aria-hidden>
        {appStrings.kit.charity}
      </Text>
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  centre: { position: 'absolute' },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    backgroundColor: Colors.PrimaryLight,
    borderWidth: 1,
    borderColor: Colors.Primary_200,
  },
  name: { position: 'absolute', top: '50%', marginTop: LOGO / 2 + 16 },
});
