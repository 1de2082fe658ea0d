/*
 * Draws the quick giving button with a heart that pulses in a loop. The hook owns the animated
 * scale and runs its loop from mount to unmount, and the button only binds the value to the heart.
 * A press goes straight to the caller.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { prefersStillness, useNativeDriver } from '../motion';
import { Touch } from '../Touch';

/** A heart that beats twice, then rests. */
function useHeartbeat() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // With motion unwanted the scale stays 1, and there is no loop to clean up.
    if (prefersStillness()) return;
    const to = (toValue: number, duration: number) =>
      Animated.timing(scale, { toValue, duration, easing: Easing.out(Easing.quad), useNativeDriver });
    const beat = [to(1.18, 140), to(1, 180)];
    // One beat is 140 + 180 = 320 ms, so a round is two beats and the 1400 ms rest, 2040 ms in
    // all.
    const beats = Animated.loop(Animated.sequence([...beat, ...beat, Animated.delay(1400)]));
    beats.start();
    // Without this the endless loop would go on after the button is gone.
    return () => beats.stop();
  }, [scale]);
  return scale;
}

/** Floats over a list of people in need: the shortest way to give. */
export function FastDonationButton({ onPress }: { onPress: () => void }) {
  const scale = useHeartbeat();
  return (
    <Touch
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      padding="ss"
      backgroundColor="Primary"
      style={{ borderRadius: 16, boxShadow: '0 4px 16px #B10C5F55' }}
    >
      <Box
        width={44}
        height={44}
        alignItems="center"
        justifyContent="center"
        borderRadius="m"
        backgroundColor="White"
        aria-hidden
      >
        <Animated.View style={{ transform: [{ scale }] }}>
          <Icon name="heart" size={26} color="Primary" filled />
        </Animated.View>
      </Box>
      <Text variant="bodyMeduim" color="White" marginHorizontal="xs">
        {appStrings.campain.FastDonation}
      </Text>
    </Touch>
  );
}
