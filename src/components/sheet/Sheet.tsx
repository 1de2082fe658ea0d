import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageLayer } from '../../contexts/PageLayers';
import { glide } from '../motion/motion';
import { Pause } from '../motion/Pause';
import { AppLayer } from './AppLayer';
import { SheetLayers } from './SheetLayers';
import { SLIDE, useInSight } from './useInSight';

interface SheetProps {
  /** What it is about, for those who don't see it rise. */
  label: string;
  isOpen: boolean;
  /** The donor wants it closed: by the backdrop, a drag down or the back key. */
  onClose: () => void;
  /**
   * It keeps its content while it is closed or another page is in front. Any other sheet lies over the whole app, and
   * begins afresh each time.
   */
  isPartOfPage?: boolean;
  /** Of the panel, which is as high as its content unless this gives it a height. */
  style?: StyleProp<ViewStyle>;
  /** A list that scrolls inside comes from react-native-gesture-handler. */
  children: ReactNode;
}

/** A panel that rises from the lower edge, and that the donor can drag down again. */
export function Sheet({ isPartOfPage = false, label, ...panel }: SheetProps) {
  const { isOpen, onClose } = panel;
  const isInSight = useInSight(isOpen);
  const hasBeenOpen = useRef(false);
  hasBeenOpen.current ||= isInSight;

  const content = <Panel {...panel} isInSight={isInSight} />;
  if (!isPartOfPage)
    return (
      <AppLayer aria-label={label} visible={isInSight} onRequestClose={onClose}>
        <GestureHandlerRootView style={StyleSheet.absoluteFill}>{content}</GestureHandlerRootView>
      </AppLayer>
    );
  return (
    hasBeenOpen.current && (
      <PageLayer label={label} isOpen={isOpen} onClose={onClose}>
        {content}
      </PageLayer>
    )
  );
}

/** Free below the content of every sheet. */
const FOOT = 24;

interface PanelProps extends Omit<SheetProps, 'label' | 'isPartOfPage'> {
  isInSight: boolean;
}

function Panel({ isOpen, isInSight, onClose, style, children }: PanelProps) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [depth] = useState(() => new Animated.Value(window.height));
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!height) return;
    const movement = glide(depth, isOpen ? 0 : height, SLIDE);
    return () => movement.stop();
  }, [isOpen, height, depth]);

  return (
    <>
      <SheetLayers
        depth={depth}
        height={height}
        isOpen={isOpen}
        onPressBackdrop={onClose}
        onRelease={released => {
          // The page that shows the sheet may want it to stay.
          glide(depth, 0, SLIDE);
          if (released > height / 2) onClose();
        }}
        onLayout={({ nativeEvent: { layout } }) => {
          if (!height) depth.setValue(layout.height);
          setHeight(layout.height);
        }}
        // It reaches below the phone's own bar, its content doesn't.
        style={[{ paddingBottom: Math.max(0, bottom - FOOT) }, style, !isInSight && styles.closed]}
      >
        {children}
      </SheetLayers>
      <Pause key={String(isOpen)} />
    </>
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
  // In a browser, what can't be seen must not be reached by the Tab key either.
  closed: { opacity: 0, visibility: 'hidden' } as ViewStyle,
});
