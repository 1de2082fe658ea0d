import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useBackKey } from '../../hooks/useBackKey';
import { windowSize } from '../../platform/windowSize';
import { glide } from '../motion/motion';
import { SheetLayers } from './SheetLayers';

/** How long a sheet is on its way up or down. */
const SLIDE = 300;

interface SheetProps {
  /** What it is about, for those who don't see it rise. */
  label: string;
  isOpen: boolean;
  /** The donor wants it closed: by the backdrop, a drag down or the back key. */
  onClose: () => void;
  /**
   * It stands last in the root view of its page, leaves and returns with the page, and keeps its content while it is
   * closed. Any other sheet lies over the whole app, wherever it stands, and begins afresh each time.
   */
  isPartOfPage?: boolean;
  /** Of the panel, which is as high as its content unless this gives it a height. */
  style?: StyleProp<ViewStyle>;
  /** A list that scrolls inside comes from react-native-gesture-handler. */
  children: ReactNode;
}

/** A panel that rises from the lower edge, and that the donor can drag down again. */
export function Sheet({ isPartOfPage = false, ...panel }: SheetProps) {
  const { label, isOpen, onClose } = panel;
  const [isInSight, setInSight] = useState(isOpen);
  if (isOpen && !isInSight) setInSight(true);
  const hasBeenOpen = useRef(false);
  hasBeenOpen.current ||= isInSight;
  useBackKey(isPartOfPage && isOpen, onClose);

  const content = <Panel {...panel} isInSight={isInSight} onGone={() => setInSight(false)} />;
  if (isPartOfPage)
    return (
      <View style={styles.page} pointerEvents="box-none">
        {hasBeenOpen.current && content}
      </View>
    );
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isInSight}
      onRequestClose={onClose}
    >
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>{content}</GestureHandlerRootView>
    </Modal>
  );
}

interface PanelProps extends Omit<SheetProps, 'isPartOfPage'> {
  isInSight: boolean;
  onGone: () => void;
}

function Panel({ label, isOpen, isInSight, onClose, onGone, style, children }: PanelProps) {
  const [depth] = useState(() => new Animated.Value(windowSize.height));
  const [height, setHeight] = useState(0);
  const gone = useRef(onGone);
  gone.current = onGone;

  useEffect(() => {
    if (!height) return;
    const movement = glide(depth, isOpen ? 0 : height, SLIDE, undefined, ({ finished }) => {
      if (finished && !isOpen) gone.current();
    });
    return () => movement.stop();
  }, [isOpen, height, depth]);

  return (
    <SheetLayers
      label={label}
      depth={depth}
      height={height}
      isOpen={isOpen}
      onPressBackdrop={onClose}
      onRelease={released => {
        // Its host may want it to stay.
        glide(depth, 0, SLIDE);
        if (released > height / 2) onClose();
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!height) depth.setValue(layout.height);
        setHeight(layout.height);
      }}
      style={[style, !isInSight && styles.closed]}
    >
      {children}
    </SheetLayers>
  );
}

/** Whether a sheet is open: `props` go to the sheet, `open` and `close` belong to its page. */
export function useSheet() {
  const [isOpen, setOpen] = useState(false);
  return useMemo(() => {
    const close = () => setOpen(false);
    return { open: () => setOpen(true), close, props: { isOpen, onClose: close } };
  }, [isOpen]);
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 10, overflow: 'hidden' },
  // In a browser, what can't be seen must not be reached by the Tab key either.
  closed: { opacity: 0, visibility: 'hidden' } as ViewStyle,
});
