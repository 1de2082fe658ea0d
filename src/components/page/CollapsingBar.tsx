import { type Animated, StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { alpha, Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { Icon } from '../Icon';
import { target } from '../IconButton';
import { Badge, withCount } from '../IconWithBadge';
import { MovingView } from '../motion/MovingView';
import { Touch } from '../Touch';
import { type BarButton, Header } from './Header';
import type { Head } from './heads';
import { useFadeBeyond } from './useScroll';

type Ink = 'White' | 'Black';

/** What an icon of this colour stands out from, whatever lies behind. */
const glass: Record<Ink, string> = { White: alpha(Colors.Black, 0.5), Black: alpha(Colors.White, 0.5) };

interface FadingButtonProps extends BarButton {
  ink: Ink;
  white: Animated.Value;
}

/** The icon stands on glass, in sight over any picture, and turns black when the bar's ground turns white. */
const FadingButton = ({ icon, badge, label, ink, white, ...touch }: FadingButtonProps) => {
  const opacity = white.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Touch {...target} {...touch} label={withCount(label, badge)}>
      <MovingView style={[styles.glass, { backgroundColor: glass[ink], opacity }]}>
        <Icon name={icon} color={ink} />
      </MovingView>
      <Box>
        <MovingView style={{ opacity: white }}>
          <Icon name={icon} />
        </MovingView>
        <Badge badge={badge} />
      </Box>
    </Touch>
  );
};

interface CollapsingBarProps {
  /** The page's offset. */
  y: Animated.Value;
  head: Head;
  title?: string;
  onBack?: () => void;
  /** At the end of the row, in this order. */
  buttons?: readonly BarButton[];
  /** Of the icons over the picture. */
  ink?: Ink;
}

/** The bar over a stretching picture: clear at first, white once the picture has gone. Draw it last. */
export function CollapsingBar({ y, head, title, onBack, buttons = [], ink = 'White' }: CollapsingBarProps) {
  const white = useFadeBeyond(y, head.barAfter, 100);
  const look = { ink, white };
  const { titleAfter } = head;
  return (
    <Box position="absolute" top={0} start={0} end={0} pointerEvents="box-none">
      <MovingView pointerEvents="none" style={[styles.ground, { opacity: white }]} />
      <Header
        pointerEvents="box-none"
        title={titleAfter === undefined ? undefined : title}
        titleAfter={titleAfter ? { y, after: titleAfter } : undefined}
        start={onBack && <FadingButton icon="arrowBack" label={appStrings.kit.back} onPress={onBack} {...look} />}
        end={buttons.map(button => <FadingButton key={button.icon} {...button} {...look} />)}
      />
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
  glass: {
    position: 'absolute',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
