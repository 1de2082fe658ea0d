import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBackKey } from '../../hooks/useBackKey';
import { windowSize } from '../../platform/windowSize';
import { glide } from '../motion/motion';
import { SheetLayers } from './SheetLayers';

export interface BottomModalRef {
  show(): void;
  dismiss(): void;
  readonly isActive: boolean;
}

interface BottomModalProps {
  ref?: Ref<BottomModalRef>;
  /** Without one, the sheet is as high as its content. */
  height?: number;
  backdropColor?: string;
  /** Style of the panel. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The draggable sheet of a screen. It stands last in the screen's root view, out of sight until `show`, and keeps its
 * content. A list that scrolls inside it comes from react-native-gesture-handler.
 */
export function BottomModal({ ref, height: fixedHeight, backdropColor, style, children }: BottomModalProps) {
  const [contentHeight, setContentHeight] = useState(windowSize.height);
  const height = fixedHeight ?? contentHeight;
  const [depth] = useState(() => new Animated.Value(height));
  const [isOpen, setOpen] = useState(false);

  // A closed sheet that grows stays out of sight.
  useLayoutEffect(() => {
    if (!isOpen) depth.setValue(height);
  }, [height, isOpen, depth]);

  function move(toValue: number) {
    glide(depth, toValue, 300, Easing.quad, ({ finished }) => {
      if (finished) setOpen(toValue === 0);
    });
  }
  const show = () => {
    setOpen(true);
    move(0);
  };
  const dismiss = () => move(height);
  useBackKey(isOpen, dismiss);
  useImperativeHandle(ref, () => ({ show, dismiss, isActive: isOpen }));

  return (
    <View style={styles.layer} pointerEvents="box-none">
      <SheetLayers
        depth={depth}
        height={height}
        isOpen={isOpen}
        onPressBackdrop={dismiss}
        onRelease={released => (released > height / 2 ? dismiss() : show())}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        backdropColor={backdropColor}
        style={[{ height: fixedHeight }, style, !isOpen && styles.closed]}
      >
        {children}
      </SheetLayers>
    </View>
  );
}

/** One sheet of a screen: `modalProps` belongs to the sheet, `show` and `dismiss` to the screen. */
export function useBottomModal() {
  const ref = useRef<BottomModalRef>(null);
  const sheet = useMemo(
    () => ({ modalProps: { ref }, show: () => ref.current?.show(), dismiss: () => ref.current?.dismiss() }),
    [],
  );
  return { ...sheet, isActive: ref.current?.isActive };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, overflow: 'hidden' },
  // In a browser, what can't be seen must not be reached by the Tab key either.
  closed: { opacity: 0, visibility: 'hidden' } as ViewStyle,
});
