/*
 * Draws the guide to giving by voice in two layers: a frame with the skip button, the progress
 * marks and the button that leads on, and inside it pages that each show one entry of `steps`.
 * Frame and page take the same zero-based index but don't share it, so the caller must keep the
 * two in agreement. The frame leaves for `MainPage` by itself, but moving to another step is left
 * to the caller through `onNext`.
 */
import type { ReactNode } from 'react';
import type { Animated } from 'react-native';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DonateButton } from '../../../components/DonateButton';
import { MovingView } from '../../../components/motion/MovingView';
import { LightPage } from '../../../components/page/LightPage';
import { useFoot } from '../../../components/page/useFoot';
import { TextButton } from '../../../components/TextButton';
import { useNavigation } from '../../../hooks/useNavigation';
import { appStrings } from '../../../localization/strings';
import { Colors } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';
import { steps } from './steps';

/** As the pictures are drawn. */
const LARGEST_DISC = 327;

/**
 * Without `nearness` the page stands still at full size and full opacity, which suits a step shown
 * alone.
 */
interface StepPageProps {
  at: number;
  /** The assistant listens for English words. */
  isEnglish: boolean;
  /** How near the page is: 1 in the middle, 0 one page away. */
  nearness?: Animated.AnimatedInterpolation<number>;
}

/** One step: what it looks like on the phone, and what the donor does. */
export function StepPage({ at, isEnglish, nearness }: StepPageProps) {
  // The cast drops `undefined` from the lookup but checks nothing at run time: with four steps
  // `at` must be 0 to 3, and any other value throws here while the entry is taken apart.
  const { title, text, hasPhrase, Picture } = steps[at] as (typeof steps)[number];
  const texts = appStrings.SiriOnboarding;
  const { width } = useWindowDimensions();
  // Keeps 24 free on either side of the disc: a window 360 wide gives 312, while one 430 wide
  // would give 382 and is held at 327. The picture is scaled by the same ratio, since its parts
  // have fixed sizes.
  const disc = Math.min(width - 48, LARGEST_DISC);
  // The picture fades only to half while the disc behind it shrinks to nothing: at a nearness of
  // 0.5 the picture has an opacity of 0.75 and the disc half its size.
  const opacity = nearness?.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  return (
    <Box width={width} height="100%" alignItems="center" justifyContent="center" paddingHorizontal="l" gap="m">
      <Box width={disc} height={disc} alignItems="center" justifyContent="center">
        <MovingView
          style={{
            position: 'absolute',
            width: disc,
            height: disc,
            borderRadius: disc / 2,
            backgroundColor: Colors.Primary_100,
            transform: [{ scale: nearness ?? 1 }],
          }}
        />
        <MovingView aria-hidden style={{ opacity: opacity ?? 1, transform: [{ scale: disc / LARGEST_DISC }] }}>
          <Picture isEnglish={isEnglish} />
        </MovingView>
      </Box>
      <Text variant="large_3_SemiBold" textAlign="center" accessibilityRole="header">
        {texts[title]}
      </Text>
      <Text variant="title_3_Regular" textAlign="center">
        {hasPhrase && texts.say}
        {hasPhrase && <Text variant="title_3_Meduim">{isEnglish ? texts.fromEn : texts.fromAr}</Text>}
        {texts[text]}
      </Text>
    </Box>
  );
}

interface StepFrameProps {
  /** The step in sight. */
  at: number;
  /**
   * Not called on the last step, where the button ends the guide instead, so a caller needn't
   * guard against stepping past the end.
   */
  onNext: () => void;
  children: ReactNode;
}

/** The way out, where the donor is, and the way on. */
export function StepFrame({ at, onNext, children }: StepFrameProps) {
  const { top } = useSafeAreaInsets();
  const paddingBottom = useFoot(24);
  const { navigate } = useNavigation();
  const { next, done } = appStrings.SiriOnboarding;
  // Shared by the skip button and the last step's button, so both ways of ending the guide lead to
  // the same place.
  const finish = () => navigate('MainPage');
  // Follows the length of `steps`, so an added step moves the end by itself. With four steps it's
  // true at index 3, which changes the button's text, its arrow and its action together.
  const isLast = at === steps.length - 1;
  return (
    <LightPage style={{ paddingTop: top, paddingBottom }}>
      <TextButton title={appStrings.authStrings.skip} onPress={finish} alignSelf="flex-end" paddingHorizontal="l" />
      <Box flex={1}>{children}</Box>
      <Box flexDirection="row" alignItems="center" gap="s" paddingHorizontal="l">
        {steps.map(({ title }, place) => (
          <Box
            key={title}
            width={place === at ? 32 : 6}
            height={6}
            backgroundColor={place === at ? 'Primary' : 'Gray_1'}
            style={{ borderRadius: 3 }}
          />
        ))}
        <Box flex={1} />
        <DonateButton
          dimension={{ height: 48, width: 120 }}
          iconForward={!isLast}
          text={{ title: isLast ? done : next }}
          onPress={isLast ? finish : onNext}
        />
      </Box>
    </LightPage>
  );
}
