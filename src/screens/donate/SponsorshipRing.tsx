import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { MovingView } from '../../components/motion/MovingView';
import { prefersStillness, useNativeDriver } from '../../components/motion/motion';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { CircularSlider } from './CircularSlider';
import { amountAt, FIRST, highestAmount, R, SIZE, starsFor, stepped } from './ring';

const INTRO = 2000;

/** A light that runs the way of the knob once, and is gone: this ring can be turned. */
function Intro() {
  const [turn] = useState(() => new Animated.Value(0));
  const [isOver, setOver] = useState(prefersStillness);
  useEffect(() => {
    Animated.timing(turn, {
      toValue: 1,
      duration: INTRO,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver,
    }).start();
    const end = setTimeout(() => setOver(true), INTRO);
    return () => clearTimeout(end);
  }, [turn]);
  if (isOver) return null;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  const opacity = turn.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [0, 1, 1, 0] });
  return (
    <MovingView pointerEvents="none" style={[styles.intro, { opacity, transform: [{ rotate }] }]}>
      <Box style={styles.light} />
    </MovingView>
  );
}

const End = ({ amount }: { amount: number }) => (
  <Box width={56} flexShrink={1} alignItems="center" gap="ss">
    <Text variant="title_3_SemiBold" textAlign="center">
      {amount}
    </Text>
    <Box width={16} height={2} backgroundColor="Black" />
  </Box>
);

const Stars = ({ count }: { count: number }) => (
  <Box flexDirection="row" gap="ss" accessibilityRole="image" aria-label={`${count} / 4`}>
    {[1, 2, 3, 4].map(star => (
      <Icon key={star} name="star" size={18} color={star <= count ? 'Alert' : 'Gray_2'} filled={star <= count} />
    ))}
  </Box>
);

interface SponsorshipRingProps {
  /** The price of the sponsorship, a month. */
  amount: number;
  onChange: (monthlyAmount: number, stars: number) => void;
}

/** Invites the donor to give more than the price, up to three times as much. */
export function SponsorshipRing({ amount: price, onChange }: SponsorshipRingProps) {
  const [angle, setAngle] = useState(FIRST);
  const texts = appStrings.addToBasket;
  const chosen = amountAt(price, angle);
  const stars = starsFor(price, chosen);

  function move(next: number) {
    setAngle(next);
    const raised = amountAt(price, next);
    if (raised !== chosen) onChange(raised, starsFor(price, raised));
  }

  return (
    <Box backgroundColor="PrimaryLight" alignItems="center" paddingBottom="l" gap="m" style={styles.panel}>
      <Box
        flexDirection={isRTL ? 'row-reverse' : 'row'}
        alignSelf="stretch"
        alignItems="center"
        justifyContent="center"
        gap="s"
        paddingTop="m"
      >
        <End amount={3 * price} />
        <Box style={styles.card}>
          <Box alignItems="center" gap="ss" paddingBottom="m">
            <Stars count={stars} />
            <Text variant="large_1_SemiBold" color="Primary" textAlign="center">
              {chosen}
            </Text>
            <Text variant="bodyMeduim" textAlign="center">
              {texts.QAR}
            </Text>
            <Text variant="Caption_1_Regular" textAlign="center">
              {texts.MontlyAmount}
            </Text>
          </Box>
          <CircularSlider
            angle={angle}
            onMove={move}
            onStep={by => move(stepped(price, angle, by))}
            label={texts.MontlyAmount}
            value={{ min: price, max: highestAmount(price), now: chosen, text: `${chosen} ${texts.QAR}` }}
          />
          <Intro />
        </Box>
        <End amount={price} />
      </Box>
      <Text variant="bodyRegular" textAlign="center" paddingHorizontal="l">
        {texts.increaseAmountOfMonthlyDonation}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  panel: { borderBottomStartRadius: 24, borderBottomEndRadius: 24 },
  card: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    boxShadow: shadows.raised,
  },
  intro: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  light: {
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'rgba(177,12,95,0.35)',
    transform: [{ translateX: R }],
  },
});
