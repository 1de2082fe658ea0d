/*
 * Lays out the bar at the top of a screen: icons or the logo at the start, a one-line title that
 * takes the width left over, and icons at the end. `Header` picks these parts from its props.
 * Given both a title and a `direction`, it wraps the title in `ScrollFade`, which listens to that
 * scroll value and changes only an opacity, so scrolling doesn't render the bar again.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../assets/icons';
import { appStrings } from '../localization/strings';
import type { ColorName } from '../theme/colors';
import { Box, Text } from '../theme/kit';
import type { TextVariant } from '../theme/theme';
import { HeaderLogo } from './HeaderLogo';
import { Icon } from './Icon';
import { IconWithBadge } from './IconWithBadge';
import { MovingView } from './MovingView';
import { glide } from './motion';
import { Touch } from './Touch';

interface IconSide {
  icon?: IconName;
  onPress?: () => void;
  /** What the first icon is called, where it doesn't lead back. */
  label?: string;
  icon2?: IconName;
  onPress2?: () => void;
  label2?: string;
  color?: ColorName;
}

/**
 * `Header` tells the two kinds of start side apart by the mere presence of the `logo` key.
 */
interface LogoSide {
  logo: true;
}

interface RightSide {
  icon1?: IconName;
  onPress1?: () => void;
  label1?: string;
  numberIcon1?: number;
  icon2?: IconName;
  onPress2?: () => void;
  label2?: string;
  numberIcon2?: number;
  /** A dot on the second icon while it has no number. */
  showActivityIndicator?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
}

interface HeaderProps {
  left: IconSide | LogoSide;
  title?: string;
  titleVariant?: TextVariant;
  titleStyle?: StyleProp<TextStyle>;
  right?: RightSide;
  /** How far the screen has scrolled: the title shows beyond `whenDisplay`. Without it the title always shows. */
  direction?: Animated.Value;
  /**
   * Missing or 0, it counts as 90.
   */
  whenDisplay?: number;
}

/**
 * The least width stays even without icons, so the title doesn't spread into the corner.
 */
const StartIcons = ({ icon, onPress, label, icon2, onPress2, label2, color }: IconSide) => (
  <Box flexDirection="row" minWidth={40}>
    {icon && (
      <Touch label={label ?? appStrings.kit.back} onPress={onPress} {...target}>
        <Icon name={icon} color={color} />
      </Touch>
    )}
    {icon2 && (
      <Touch label={label2 ?? appStrings.kit.back} onPress={onPress2} {...target}>
        <Icon name={icon2} color={color} />
      </Touch>
    )}
  </Box>
);

/**
 * `StartIcons` above may use this because it reads it only when it renders, after the whole module
 * has run.
 */
const target = { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' } as const;

const EndIcons = ({ icon1, icon2, ...right }: RightSide) => (
  <Box flexDirection="row" minWidth={40} justifyContent="flex-end">
    {icon1 && (
      <Touch label={right.label1} onPress={right.onPress1} {...target}>
        <IconWithBadge icon={icon1} isNotificationHeader number={right.numberIcon1} />
      </Touch>
    )}
    {icon2 && (
      <Touch label={right.label2} onPress={right.onPress2} {...target} marginStart="ss">
        <IconWithBadge
          icon={icon2}
          isNotificationHeader
          number={right.numberIcon2}
          showActivityIndicator={right.showActivityIndicator}
          indicatorStyle={right.indicatorStyle}
        />
      </Touch>
    )}
  </Box>
);

/** Fades its children in once the screen has scrolled far enough, and out again on the way back. */
function ScrollFade({ offset, beyond, children }: { offset: Animated.Value; beyond: number; children: ReactNode }) {
  // Starts hidden. The listener hears changes only, so the title stays hidden until the first
  // scroll value arrives.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A plain variable is enough: only the listener reads it, and nothing has to be drawn again
    // when it changes.
    let isShown = false;
    const listener = offset.addListener(({ value }) => {
      // The comparison with `beyond` is made first, then matched with the present state, so a fade
      // starts only on a crossing. With `beyond` 90, a value of 120 fades in, 130 does nothing,
      // and 90 itself fades out.
      if (value > beyond === isShown) return;
      isShown = !isShown;
      glide(opacity, isShown ? 1 : 0, 250);
    });
    // Without this, the shared scroll value would keep calling a listener whose title is gone.
    return () => offset.removeListener(listener);
  }, [offset, beyond, opacity]);
  return <MovingView style={{ opacity }}>{children}</MovingView>;
}

/** The bar at the top of a screen. */
export function Header({ left, title, titleVariant, titleStyle, right = {}, direction, whenDisplay }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  // A missing or empty title gives no heading, and then no `ScrollFade` either.
  const heading = title ? (
    <Text
      variant={titleVariant ?? 'title_1_Meduim'}
      textAlign="center"
      numberOfLines={1}
      accessibilityRole="header"
      style={titleStyle}
    >
      {title}
    </Text>
  ) : null;
  // The safe area is a margin outside the fixed height: with an inset of 47 the bar takes 97 in
  // all.
  return (
    <Box flexDirection="row" alignItems="center" height={50} paddingHorizontal="m" style={{ marginTop: top }}>
      {'logo' in left ? <HeaderLogo /> : <StartIcons {...left} />}
      <Box flex={1} paddingHorizontal="ss">
        {direction && heading ? (
          <ScrollFade offset={direction} beyond={whenDisplay || 90}>
            {heading}
          </ScrollFade>
        ) : (
          heading
        )}
      </Box>
      <EndIcons {...right} />
    </Box>
  );
}
