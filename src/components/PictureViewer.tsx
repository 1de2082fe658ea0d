import { useRef, useState } from 'react';
import { Animated, Modal, Pressable, StyleSheet } from 'react-native';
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
import { windowSize } from '../platform/windowSize';
import { Box } from '../theme/kit';
import { IconButton } from './IconButton';
import { MovingView } from './motion/MovingView';
import { glide } from './motion/motion';
import { Picture } from './Picture';
import { toggled, whole, within, type Zoom } from './zoom';

interface PictureViewerProps {
  /** Address of the picture; the viewer is open while there is one. */
  picture: string | undefined;
  onClose: () => void;
}

const SETTLE = 200;

/** A picture over the whole screen, which two fingers or a double tap bring closer. */
export const PictureViewer = ({ picture, onClose }: PictureViewerProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    visible={picture !== undefined}
    onRequestClose={onClose}
  >
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <Pressable style={[StyleSheet.absoluteFill, styles.dark]} onPress={onClose} accessible={false} tabIndex={-1} />
      {picture && <ZoomablePicture key={picture} picture={picture} />}
      <CloseButton onPress={onClose} />
    </GestureHandlerRootView>
  </Modal>
);

const CloseButton = ({ onPress }: { onPress: () => void }) => {
  const { top } = useSafeAreaInsets();
  return (
    <Box position="absolute" end={14} style={{ top: top + 4 }}>
      <IconButton icon="close" color="White" label={appStrings.kit.close} onPress={onPress} />
    </Box>
  );
};

function ZoomablePicture({ picture }: { picture: string }) {
  const zoom = useRef<Zoom>(whole);
  const [{ scale, x, y }] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  const show = (next: Zoom) => {
    scale.setValue(next.scale);
    x.setValue(next.x);
    y.setValue(next.y);
  };
  const settle = (next: Zoom) => {
    zoom.current = within(next, frame);
    glide(scale, zoom.current.scale, SETTLE);
    glide(x, zoom.current.x, SETTLE);
    glide(y, zoom.current.y, SETTLE);
  };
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

  const gesture = useSimultaneousGestures(
    usePinchGesture({
      runOnJS: true,
      onUpdate: ({ scale: by }) => show(pinched(by)),
      onDeactivate: ({ scale: by }) => settle(pinched(by)),
    }),
    usePanGesture({
      runOnJS: true,
      maxPointers: 1,
      onUpdate: ({ translationX, translationY }) => show(within(moved(translationX, translationY), frame)),
      onDeactivate: ({ translationX, translationY }) => settle(moved(translationX, translationY)),
    }),
    useTapGesture({ runOnJS: true, numberOfTaps: 2, onActivate: () => settle(toggled(zoom.current)) }),
  );
  return (
    <GestureDetector gesture={gesture}>
      <MovingView style={[styles.frame, { transform: [{ translateX: x }, { translateY: y }, { scale }] }]}>
        <Picture source={picture} contentFit="contain" style={StyleSheet.absoluteFill} />
      </MovingView>
    </GestureDetector>
  );
}

/** As wide as the screen and half as high: room to leave on either side. */
const frame = { width: windowSize.width, height: windowSize.height / 2 };

const styles = StyleSheet.create({
  dark: { backgroundColor: 'rgba(0,0,0,0.8)' },
  frame: { ...frame, marginTop: windowSize.height / 4 },
});
