import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, Modal, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { windowSize } from '../../platform/windowSize';
import { glide } from '../motion/motion';
import { SheetLayers } from './SheetLayers';

const SLIDE = 500;
const SWIPE = 50;

interface SlideUpSheetProps {
  isVisible: boolean;
  /** The donor wants it closed: by the backdrop, a swipe down or the back key. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  backdropColor?: string;
  children: ReactNode;
}

/** A sheet over the whole app, as high as its content, shown while `isVisible`. */
export function SlideUpSheet({ isVisible, onClose, style, backdropColor, children }: SlideUpSheetProps) {
  const [depth] = useState(() => new Animated.Value(windowSize.height));
  const [height, setHeight] = useState(0);
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!height) return;
    const movement = glide(depth, isVisible ? 0 : height, SLIDE);
    if (isVisible) return;
    const gone = setTimeout(() => {
      setDrawn(false);
      setHeight(0);
    }, SLIDE);
    return () => {
      clearTimeout(gone);
      movement.stop();
    };
  }, [isVisible, height, depth]);

  function measure({ nativeEvent }: LayoutChangeEvent) {
    if (!height) depth.setValue(nativeEvent.layout.height);
    setHeight(nativeEvent.layout.height);
  }

  function release(released: number) {
    if (released > SWIPE) onClose();
    else glide(depth, 0, 200);
  }

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent visible={isDrawn} onRequestClose={onClose}>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        <SheetLayers
          depth={depth}
          height={height}
          isOpen={isVisible}
          onPressBackdrop={onClose}
          onRelease={release}
          onLayout={measure}
          backdropColor={backdropColor}
          style={style}
        >
          {children}
        </SheetLayers>
      </GestureHandlerRootView>
    </Modal>
  );
}
