import type { ComponentProps, ReactNode } from 'react';
import type { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import { textStart } from '../../platform/textStart';
import { Box, Text } from '../../theme/kit';
import { IconButton, target } from '../IconButton';
import { MovingView } from '../motion/MovingView';
import { useFadeBeyond } from './useScroll';

/** Below the status bar. */
export const BAR_HEIGHT = 50;

/** Brings the icons of the bar in line with the page's margin. */
const MARGIN = 14;

export interface BarButton {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  /** A count at the icon's corner, or a dot for `true`. */
  badge?: number | boolean;
}

export const BarTitle = (text: ComponentProps<typeof Text>) => (
  <Text variant="title_2_Meduim" textAlign="center" numberOfLines={1} accessibilityRole="header" {...text} />
);

interface LateTitleProps {
  /** The offset of the page. */
  y: Animated.Value;
  after: number;
  title: string;
}

/** The page itself names what it is about, until that has scrolled away. */
function LateTitle({ y, after, title }: LateTitleProps) {
  const opacity = useFadeBeyond(y, after, 10);
  return (
    <MovingView pointerEvents="none" aria-hidden style={{ opacity }}>
      <BarTitle textAlign={textStart}>{title}</BarTitle>
    </MovingView>
  );
}

interface HeaderProps extends Omit<ComponentProps<typeof Box>, 'start' | 'end'> {
  /** The way back, by an arrow. */
  onBack?: () => void;
  /** The way back from what lies over another page, by a cross. */
  onClose?: () => void;
  title?: string;
  /** The title shows once the page has scrolled this far. */
  titleAfter?: Omit<LateTitleProps, 'title'>;
  /** At the end of the bar, in this order. */
  buttons?: readonly BarButton[];
  /** Whatever else stands at either end. */
  start?: ReactNode;
  end?: ReactNode;
  /** Room at either end, which keeps the title in the middle. */
  side?: number;
  /** In place of the title. */
  children?: ReactNode;
}

/** The bar at the top of a page. */
export function Header({
  onBack,
  onClose,
  title,
  titleAfter,
  buttons = [],
  start,
  end,
  side = target.width * Math.max(1, buttons.length),
  children,
  style,
  ...box
}: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const { back, close } = appStrings.kit;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      style={[{ minHeight: BAR_HEIGHT + top, paddingTop: top, paddingHorizontal: MARGIN }, style]}
      {...box}
    >
      <Box flexDirection="row" minWidth={side} pointerEvents="box-none">
        {onBack && <IconButton icon="arrowBack" label={back} onPress={onBack} />}
        {onClose && <IconButton icon="close" label={close} onPress={onClose} />}
        {start}
      </Box>
      <Box flex={1} paddingHorizontal="ss" pointerEvents="box-none">
        {children}
        {title && (titleAfter ? <LateTitle title={title} {...titleAfter} /> : <BarTitle>{title}</BarTitle>)}
      </Box>
      <Box flexDirection="row" justifyContent="flex-end" minWidth={side} pointerEvents="box-none">
        {buttons.map(button => (
          <IconButton key={button.icon} {...button} />
        ))}
        {end}
      </Box>
    </Box>
  );
}
