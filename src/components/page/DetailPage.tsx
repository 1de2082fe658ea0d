import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';
import { Animated, type ScrollViewInstance, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../theme/kit';
import { theme } from '../../theme/theme';
import { FormScroll } from '../form/FormScroll';
import { CollapsingBar } from './CollapsingBar';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';
import { BAR_HEIGHT, type BarButton, Header } from './Header';
import { type Head, type HeadName, headOf } from './heads';
import { Darkness, StretchingPicture } from './StretchingPicture';
import { useIsBeyond } from './useScroll';

interface DetailPageProps extends Pick<ComponentProps<typeof FormScroll>, 'onScrollEndDrag'> {
  /** Measures of the picture and its bar. A page without them has a plain bar, which always shows the title. */
  head?: HeadName;
  /** Address of the picture. */
  picture?: string;
  /** Drawn over the picture, or in place of one. */
  drawing?: ReactNode;
  title?: string;
  /** Without it the page has no bar: it stands in another one. */
  onBack?: () => void;
  /** At the end of the bar, in this order. */
  buttons?: readonly BarButton[];
  /** At the lower edge, such as the bar from which donors give. */
  foot?: ReactNode;
  /** The sheets that belong to the page. */
  sheets?: ReactNode;
  /** Stays below the bar once the page has scrolled so far: a copy of tabs that have left, say. */
  pinned?: { after: number; content: ReactNode };
  /** On the upper edge of the blocks, in place of round corners. */
  edge?: ReactNode;
  scroll?: Ref<ScrollViewInstance>;
  /** The page's blocks, from top to bottom. */
  children: ReactNode;
}

interface PictureStatusBarProps {
  y: Animated.Value;
  head: Head;
}

/** Keeps the time of day readable: white over a picture, black on the white bar. */
const PictureStatusBar = ({ y, head }: PictureStatusBarProps) => (
  <FocusAwareStatusBar barStyle={useIsBeyond(y, head.barAfter) ? 'dark-content' : 'light-content'} />
);

const Pinned = ({ y, after, content }: { y: Animated.Value; after: number; content: ReactNode }) => {
  const { top } = useSafeAreaInsets();
  const isShown = useIsBeyond(y, after);
  return (
    <Box
      position="absolute"
      top={BAR_HEIGHT + top}
      start={0}
      end={0}
      backgroundColor="White"
      pointerEvents={isShown ? 'auto' : 'none'}
      aria-hidden={!isShown}
      style={!isShown && styles.hidden}
    >
      {content}
    </Box>
  );
};

/** All about one thing: a picture that leaves as the page scrolls, a bar that stays, and blocks that tell. */
export function DetailPage(page: DetailPageProps) {
  const { picture, drawing, onBack, foot, sheets, pinned, edge, scroll, onScrollEndDrag, children } = page;
  const { top } = useSafeAreaInsets();
  const [y] = useState(() => new Animated.Value(0));
  const [footHeight, setFootHeight] = useState(0);
  const hasPicture = Boolean(picture || drawing);
  const head = page.head && headOf(page.head, hasPicture, onBack ? BAR_HEIGHT + top : 0);
  const bar = onBack && { onBack, title: page.title, buttons: page.buttons };
  return (
    <Box flex={1} backgroundColor="White">
      {head && hasPicture && (
        <StretchingPicture y={y} head={head} image={picture}>
          {drawing}
        </StretchingPicture>
      )}
      {bar && !head && <Header {...bar} />}
      <FormScroll
        ref={scroll}
        y={y}
        covered={footHeight}
        showsVerticalScrollIndicator={false}
        onScrollEndDrag={onScrollEndDrag}
      >
        <Box
          backgroundColor={head?.ground ? undefined : 'White'}
          paddingTop={edge ? 'xl' : 'l'}
          gap="l"
          style={[head && { marginTop: head.height - head.overlap }, hasPicture && !edge && styles.rounded]}
        >
          {head?.ground && <Darkness stops={head.ground} height={head.overlap} />}
          {edge}
          {children}
        </Box>
      </FormScroll>
      <Box
        pointerEvents="box-none"
        style={styles.foot}
        onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
      >
        {foot}
      </Box>
      {pinned && <Pinned y={y} {...pinned} />}
      {bar && head && <CollapsingBar y={y} head={head} {...bar} ink={picture ? 'White' : 'Black'} />}
      {bar &&
        (head && picture ? <PictureStatusBar y={y} head={head} /> : <FocusAwareStatusBar barStyle="dark-content" />)}
      {sheets}
    </Box>
  );
}

const styles = StyleSheet.create({
  rounded: { borderTopStartRadius: theme.borderRadii.sheet, borderTopEndRadius: theme.borderRadii.sheet },
  foot: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  // In a browser, what can't be seen must not be reached by the Tab key either.
  hidden: { opacity: 0, visibility: 'hidden' } as ViewStyle,
});
