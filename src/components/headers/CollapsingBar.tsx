/*
 * Lays a header bar over a page and fades it in as the page scrolls. The page's animated offset y
 * goes through useFadeBeyond twice, once for the white ground and once for the title, with
 * thresholds taken from the header's shape. The back button and the page's own buttons share the
 * fade of the ground, so icons and background change together.
 */
import { type Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import type { ColorName } from '../../theme/colors';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { IconWithBadge } from '../IconWithBadge';
import { MovingView } from '../MovingView';
import { Touch } from '../Touch';
import { type HeaderShape, MIN_HEADER_HEIGHT } from './scrollHeader';
import { useFadeBeyond } from './useScroll';

/**
 * The icon also serves as the React key in the row, so two buttons of one bar need different
 * icons.
 */
export interface BarButton {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  /** A count at the icon's corner. */
  number?: number;
}

/**
 * Two copies of the icon lie on top of each other: the lower one in ink, the upper one fading in
 * by the opacity in white. The upper copy is hidden from screen readers, and the label on the
 * touch area names the button.
 */
interface FadingButtonProps extends BarButton {
  ink: ColorName;
  white: Animated.Value;
}

/** Its icon turns black together with the bar's white ground. */
const FadingButton = ({ icon, label, onPress, number, ink, white }: FadingButtonProps) => (
  <Touch label={label} onPress={onPress} width={40} height={40} alignItems="center" justifyContent="center">
    <IconWithBadge icon={icon} color={ink} number={number} isNotificationHeader />
    <MovingView aria-hidden style={[styles.over, { opacity: white }]}>
      <IconWithBadge icon={icon} number={number} isNotificationHeader />
    </MovingView>
  </Touch>
);

interface CollapsingBarProps {
  /** The page's offset, of `useScrollOffset`. */
  y: Animated.Value;
  shape: HeaderShape;
  title?: string;
  onBack: () => void;
  /** At the end of the row, in this order. */
  buttons?: readonly BarButton[];
  /** Of the icons over the picture. */
  ink?: ColorName;
}

/** The bar over a stretching picture: clear at first, white once the picture has gone. Draw it last. */
export function CollapsingBar({ y, shape, title, onBack, buttons = [], ink = 'White' }: CollapsingBarProps) {
  // The padding of this height keeps the row below the status bar or notch, while the white ground
  // fills the space behind them too.
  const { top } = useSafeAreaInsets();
  const white = useFadeBeyond(y, shape.barAfter, 100);
  // Hooks must run on every render, so a shape without titleAfter gets an endless threshold
  // instead of skipping the call. The title's text is then left out, but its flexible box stays
  // and pushes the buttons to the end of the row.
  const titleOpacity = useFadeBeyond(y, shape.titleAfter ?? Number.POSITIVE_INFINITY, 10);
  const button = { ink, white };
  // With box-none the bar itself takes no touches: its buttons do, and a touch between them
  // reaches the page underneath.
  return (
    <Box position="absolute" top={0} start={0} end={0} pointerEvents="box-none" style={{ paddingTop: top }}>
      <MovingView pointerEvents="none" style={[styles.ground, { opacity: white }]} />
      <Box flexDirection="row" alignItems="center" height={MIN_HEADER_HEIGHT} paddingHorizontal="m" gap="ss">
        <FadingButton icon="arrowBack" label={appStrings.kit.back} onPress={onBack} {...button} />
        <MovingView pointerEvents="none" style={{ flex: 1, opacity: titleOpacity }}>
          {shape.titleAfter !== undefined && (
            <Text variant="title_1_Meduim" numberOfLines={1}>
              {title}
            </Text>
          )}
        </MovingView>
        {buttons.map(each => (
          <FadingButton key={each.icon} {...each} {...button} />
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.White,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.LightStrock,
  },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
