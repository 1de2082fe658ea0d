import type { Animated, StyleProp, TextStyle } from 'react-native';
import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import type { ColorName } from '../../theme/colors';
import type { TextVariant } from '../../theme/theme';
import { IconButton } from '../IconButton';
import { MovingView } from '../motion/MovingView';
import { HeaderLogo } from './HeaderLogo';
import { BarTitle, TopBar } from './TopBar';
import { useFadeBeyond } from './useScroll';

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
}

interface HeaderProps {
  left: IconSide | LogoSide;
  title?: string;
  titleVariant?: TextVariant;
  titleStyle?: StyleProp<TextStyle>;
  right?: RightSide;
  /** How far the screen has scrolled: the title shows beyond `whenDisplay`. Without it the title always shows. */
  direction?: Animated.Value;
  whenDisplay?: number;
}

const StartIcons = ({ icon, onPress, label, icon2, onPress2, label2, color }: IconSide) => (
  <>
    {icon && <IconButton icon={icon} color={color} label={label ?? appStrings.kit.back} onPress={onPress} />}
    {icon2 && <IconButton icon={icon2} color={color} label={label2} onPress={onPress2} />}
  </>
);

const EndIcons = ({ icon1, icon2, showActivityIndicator, ...right }: RightSide) => (
  <>
    {icon1 && <IconButton icon={icon1} label={right.label1} onPress={right.onPress1} number={right.numberIcon1} />}
    {icon2 && (
      <IconButton
        icon={icon2}
        label={right.label2}
        onPress={right.onPress2}
        number={right.numberIcon2}
        showActivityIndicator={showActivityIndicator}
      />
    )}
  </>
);

/** Shows the title once the screen has scrolled far enough. */
function LateTitle({ offset, beyond, ...title }: { offset: Animated.Value; beyond: number } & TitleProps) {
  const opacity = useFadeBeyond(offset, beyond, 250);
  return (
    <MovingView style={{ opacity }}>
      <BarTitle {...title} />
    </MovingView>
  );
}

type TitleProps = Parameters<typeof BarTitle>[0];

/** The usual bar at the top of a screen. */
export function Header({ left, title, titleVariant, titleStyle, right = {}, direction, whenDisplay }: HeaderProps) {
  const text = { children: title, style: titleStyle, ...(titleVariant && { variant: titleVariant }) };
  return (
    <TopBar start={'logo' in left ? <HeaderLogo /> : <StartIcons {...left} />} end={<EndIcons {...right} />}>
      {title &&
        (direction ? <LateTitle offset={direction} beyond={whenDisplay || 90} {...text} /> : <BarTitle {...text} />)}
    </TopBar>
  );
}
