import { type Animated, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import { textStart } from '../../platform/textStart';
import { type ColorName, Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { Icon } from '../Icon';
import { target } from '../IconButton';
import { Badge } from '../IconWithBadge';
import { MovingView } from '../motion/MovingView';
import { Touch } from '../Touch';
import type { HeaderShape } from './scrollHeader';
import { BarTitle, TopBar } from './TopBar';
import { useFadeBeyond } from './useScroll';

interface BarButton {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  /** A count at the icon's corner. */
  number?: number;
}

interface FadingButtonProps extends BarButton {
  ink: ColorName;
  white: Animated.Value;
}

/** Its icon turns black together with the bar's white ground. */
const FadingButton = ({ icon, label, onPress, number, ink, white }: FadingButtonProps) => (
  <Touch label={label} onPress={onPress} {...target}>
    <Box>
      <Icon name={icon} color={ink} />
      <MovingView style={[StyleSheet.absoluteFill, { opacity: white }]}>
        <Icon name={icon} />
      </MovingView>
      <Badge number={number} />
    </Box>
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
  const white = useFadeBeyond(y, shape.barAfter, 100);
  const titleOpacity = useFadeBeyond(y, shape.titleAfter ?? Number.POSITIVE_INFINITY, 10);
  const look = { ink, white };
  return (
    <Box position="absolute" top={0} start={0} end={0} pointerEvents="box-none">
      <MovingView pointerEvents="none" style={[styles.ground, { opacity: white }]} />
      <TopBar
        pointerEvents="box-none"
        start={<FadingButton icon="arrowBack" label={appStrings.kit.back} onPress={onBack} {...look} />}
        end={buttons.map(button => <FadingButton key={button.icon} {...button} {...look} />)}
      >
        {shape.titleAfter !== undefined && (
          // The page itself names what it is about.
          <MovingView pointerEvents="none" aria-hidden style={{ opacity: titleOpacity }}>
            <BarTitle textAlign={textStart}>{title}</BarTitle>
          </MovingView>
        )}
      </TopBar>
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
});
