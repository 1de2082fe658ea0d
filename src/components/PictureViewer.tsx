/*
 * Shows pictures full screen, one page for each, with zoom by pinch, drag and double tap. The
 * address passed in opens the layer and picks the first page; from there the page index lives in
 * Slides, where both the swiped pages and the Turner buttons change it. Each page keeps its own
 * zoom: while fingers move, the animated values follow them directly, and when a gesture ends the
 * result is limited by within, remembered and glided to. Dragging is on only while a picture is
 * enlarged, which leaves swipes at normal size to the pages.
 */
import { Fragment, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appStrings } from '../localization/strings';
import { Box, Text } from '../theme/kit';
import { IconButton } from './IconButton';
import { TabPages } from './list/TabPages';
import { MovingView } from './motion/MovingView';
import { glide } from './motion/motion';
import { Pause } from './motion/Pause';
import { Picture } from './Picture';
import { AppLayer } from './sheet/AppLayer';
import { toggled, whole, within, type Zoom } from './zoom';

interface PictureViewerProps {
  /** Address of the picture; the viewer is open while there is one. */
  picture: string | undefined;
  /** All that can be turned to from there. */
  pictures?: readonly string[];
  onClose: () => void;
}

const SETTLE = 200;

/** A picture over the whole screen, which two fingers or a double tap bring closer. */
export const PictureViewer = ({ picture, pictures, onClose }: PictureViewerProps) => (
  <AppLayer animationType="fade" visible={picture !== undefined} onRequestClose={onClose}>
    <GestureHandlerRootView style={[StyleSheet.absoluteFill, styles.dark]}>
      {picture && <Slides key={picture} first={picture} pictures={pictures} onClose={onClose} />}
      <CloseButton onPress={onClose} />
      <Pause />
    </GestureHandlerRootView>
  </AppLayer>
);

const CloseButton = ({ onPress }: { onPress: () => void }) => {
  const { top } = useSafeAreaInsets();
  return (
    <Box position="absolute" end={14} style={{ top: top + 4 }}>
      <IconButton icon="close" color="White" label={appStrings.kit.close} onPress={onPress} />
    </Box>
  );
};

interface SlidesProps {
  first: string;
  pictures?: readonly string[];
  onClose: () => void;
}

/** Side by side: a swipe turns to the next one, and a tap beside it closes them all. */
function Slides({ first, pictures = [first], onClose }: SlidesProps) {
  // An address missing from the list gives -1 from indexOf, which is raised to 0, so the first
  // page opens. This start is read on mount only; another address gets a new Slides through its
  // key.
  const [at, turnTo] = useState(Math.max(0, pictures.indexOf(first)));
  return (
    <>
      <TabPages selected={at} onSelect={turnTo}>
        {pictures.map(picture => (
          <Fragment key={picture}>
            <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessible={false} tabIndex={-1} />
            <ZoomablePicture picture={picture} />
          </Fragment>
        ))}
      </TabPages>
      {pictures.length > 1 && <Turner at={at} count={pictures.length} onTurn={turnTo} />}
    </>
  );
}

interface TurnerProps {
  at: number;
  count: number;
  onTurn: (to: number) => void;
}

/** Tells which picture it is, and turns to the others without a swipe. */
const Turner = ({ at, count, onTurn }: TurnerProps) => {
  const { bottom } = useSafeAreaInsets();
  const { previousPicture, nextPicture } = appStrings.kit;
  return (
    <Box
      position="absolute"
      alignSelf="center"
      flexDirection="row"
      alignItems="center"
      borderRadius="card"
      style={[styles.dark, { bottom: bottom + 24 }]}
    >
      <IconButton
        icon="chevronBack"
        color="White"
        label={previousPicture}
        disabled={at === 0}
        onPress={() => onTurn(at - 1)}
      />
      <Text variant="bodyMeduim" color="White" aria-live="polite">{`${at + 1} / ${count}`}</Text>
      <IconButton
        icon="chevronForward"
        color="White"
        label={nextPicture}
        disabled={at === count - 1}
        onPress={() => onTurn(at + 1)}
      />
    </Box>
  );
};

function ZoomablePicture({ picture }: { picture: string }) {
  // On a window 800 high the frame is 400 high with a margin of 200 above it, a quarter of the
  // height, which centres it.
  const { width, height } = useWindowDimensions();
  /** As wide as the screen and half as high: room to leave on either side. */
  const frame = { width, height: height / 2 };
  // The last settled zoom. Gestures report their change since they began, so this has to stay
  // untouched until one ends. As a ref it can be written without a render.
  const zoom = useRef<Zoom>(whole);
  // Repeats "scale above 1" as state, since the pan gesture needs a new render to be switched on
  // or off.
  const [isClose, setClose] = useState(false);
  const [{ scale, x, y }] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  // Follows the fingers without recording anything: zoom.current stays the base for the next
  // update.
  const show = (next: Zoom) => {
    scale.setValue(next.scale);
    x.setValue(next.x);
    y.setValue(next.y);
  };
  const settle = (next: Zoom) => {
    zoom.current = within(next, frame);
    setClose(zoom.current.scale > 1);
    glide(scale, zoom.current.scale, SETTLE);
    glide(x, zoom.current.x, SETTLE);
    glide(y, zoom.current.y, SETTLE);
  };
  // The offsets grow with the scale so that the point in the middle of the frame stays there: at
  // scale 2 with x 30, a pinch by 1.5 gives 3 and 45.
  const pinched = (by: number): Zoom => ({
    scale: zoom.current.scale * by,
    x: zoom.current.x * by,
    y: zoom.current.y * by,
  });
  const moved = (across: number, down: number): Zoom => ({
    ...zoom.current,
    x: zoom.current.x + across,
    y: zoom.current.y + down,
  });

  // The callbacks use a ref, React state and Animated values, which live on the JS thread, hence
  // runOnJS.
  const gesture = useSimultaneousGestures(
    usePinchGesture({
      runOnJS: true,
      // Not limited while the fingers are down, unlike the drag below; settle applies the limits
      // once they lift.
      onUpdate: ({ scale: by }) => show(pinched(by)),
      onDeactivate: ({ scale: by }) => settle(pinched(by)),
    }),
    usePanGesture({
      runOnJS: true,
      // A whole picture has nowhere to move to: a swipe turns to the next one.
      enabled: isClose,
      maxPointers: 1,
      onUpdate: ({ translationX, translationY }) => show(within(moved(translationX, translationY), frame)),
      onDeactivate: ({ translationX, translationY }) => settle(moved(translationX, translationY)),
    }),
    useTapGesture({ runOnJS: true, numberOfTaps: 2, onActivate: () => settle(toggled(zoom.current)) }),
  );
  return (
    <GestureDetector gesture={gesture}>
      <MovingView
        style={[frame, { marginTop: height / 4, transform: [{ translateX: x }, { translateY: y }, { scale }] }]}
      >
        <Picture source={picture} contentFit="contain" style={StyleSheet.absoluteFill} />
      </MovingView>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0,0,0,0.8)' },
});
