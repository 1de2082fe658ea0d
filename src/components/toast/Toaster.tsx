import { type ComponentType, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { readyCode } from '../../hooks/useCode';
import { announce } from '../../platform/announce';
import { Icon } from '../Icon';
import { MovingView } from '../motion/MovingView';
import { glide, useNativeDriver } from '../motion/motion';
import type { DraggableProps } from '../sheet/Draggable';
import { BaseToast } from './BaseToast';
import { useToastContext } from './toastContext';
import { leavingTime, returnsAfter, spoken, type ToastKind, type ToastOptions } from './toastQueue';

const kinds: Record<ToastKind, IconName> = {
  success: 'checkCircle',
  error: 'closeCircle',
  info: 'info',
  warning: 'errorCircle',
};

const isKind = (type: string): type is ToastKind => type in kinds;

/** The code of gestures comes after the start: a toast that is shown before can be closed, but not dragged. */
export const draggable = (): Promise<{ default: ComponentType<DraggableProps> }> => import('../sheet/Draggable');
const Still = ({ children }: DraggableProps) => children;

/** Draws the toast in sight, from the moment there is one until there is none. */
export function Toaster({ toast }: { toast: ToastOptions }) {
  const { defaults, colors, customToasts, hideToast } = useToastContext();
  const merged = { ...defaults, ...toast };
  const { type, topOffset: open } = merged;
  const [top] = useState(() => new Animated.Value(0));
  const height = useRef(merged.height);
  const shown = useRef<ToastOptions>(undefined);
  const current = useRef(merged);
  current.current = merged;

  useEffect(() => {
    const { onHide, onShow, topOffset, transitionDuration, autoHideDuration } = current.current;
    if (shown.current) onHide?.(shown.current);
    shown.current = toast;
    glide(top, topOffset, transitionDuration.enter);
    onShow?.(toast);
    announce(spoken(toast));
    const end = setTimeout(hideToast, autoHideDuration);
    return () => clearTimeout(end);
  }, [toast, top, hideToast]);

  const [Draggable] = useState(() => readyCode(draggable) ?? Still);
  function release(released: number, speed: number) {
    if (returnsAfter(released, open)) Animated.spring(top, { toValue: open, useNativeDriver }).start();
    else glide(top, -height.current - 5, leavingTime(speed), Easing.linear);
  }

  function press() {
    hideToast();
    merged.onPress?.();
  }

  const drawn = { ...merged, onClose: hideToast, onPress: merged.onPress && press };
  const translateY = top.interpolate({ inputRange: [0, open], outputRange: [0, open], extrapolateRight: 'clamp' });
  return (
    <Draggable position={top} onRelease={release}>
      <MovingView
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        style={[styles.host, { transform: [{ translateY }] }]}
      >
        {customToasts[type]?.(drawn) ??
          (isKind(type) && (
            <BaseToast toast={drawn} colors={colors} iconElement={<Icon name={kinds[type]} color={colors[type]} />} />
          ))}
      </MovingView>
    </Draggable>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, start: 0, end: 0, alignItems: 'center', zIndex: 2000 },
});
