import { type ReactNode, type Ref, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type FocusEvent,
  type HostInstance,
  type NativeScrollEvent,
  type ScrollViewInstance,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useNativeDriver } from '../motion/motion';
import { useFoot } from '../page/useFoot';

/** Between a field and whatever lies below it. */
export const GAP = 24;

type Dragging = 'onScrollBeginDrag' | 'onScrollEndDrag';

interface FormScrollProps extends Pick<ScrollViewProps, Dragging | 'showsVerticalScrollIndicator'> {
  ref?: Ref<ScrollViewInstance>;
  /** Follows the page's offset, for what moves with it. */
  y?: Animated.Value;
  /** Height of a sheet that lies over the lower end. */
  covered?: number;
  /** Empty room under the content, where the page doesn't end there. */
  footer?: number;
  /** Hears with each movement whether the end is in sight. */
  onMove?: (isAtEnd: boolean) => void;
  children: ReactNode;
}

/** A page that scrolls, and keeps the field in sight that the donor is writing in. */
export function FormScroll({ ref, y, covered = 0, footer, onMove, children, ...scrolling }: FormScrollProps) {
  const foot = useFoot(GAP);
  const scroll = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);
  const field = useRef<HostInstance>(null);
  const view = useRef({ offset: 0, height: 0 });
  const [own] = useState(() => new Animated.Value(0));
  const heard = useRef(onMove);
  heard.current = onMove;
  const onScroll = useMemo(
    () =>
      Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: y ?? own } } }], {
        useNativeDriver,
        listener: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          view.current.offset = contentOffset.y;
          heard.current?.(contentOffset.y + layoutMeasurement.height >= contentSize.height - 1);
        },
      }),
    [y, own],
  );

  const showField = useCallback(() => {
    if (!field.current?.measureLayout || !content.current) return;
    field.current.measureLayout(content.current, (_left, top, _width, height) => {
      const { offset, height: whole } = view.current;
      const lowest = top + height + GAP + covered - whole;
      const highest = Math.max(0, top - GAP);
      if (offset < lowest || offset > highest) scroll.current?.scrollTo({ y: Math.min(Math.max(0, lowest), highest) });
    });
  }, [covered]);

  // Also when a sheet rises while the donor writes.
  useEffect(showField, [showField]);

  function enter({ target }: FocusEvent) {
    field.current = target as unknown as HostInstance;
    showField();
  }

  return (
    <Animated.ScrollView
      ref={instance => {
        scroll.current = instance;
        if (typeof ref === 'function') ref(instance);
        else if (ref) ref.current = instance;
      }}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={1}
      onScroll={onScroll}
      {...scrolling}
      onLayout={({ nativeEvent }) => {
        view.current.height = nativeEvent.layout.height;
        showField();
      }}
    >
      <View
        ref={content}
        onFocus={enter}
        onBlur={() => {
          field.current = null;
        }}
        style={{ paddingBottom: footer ?? (covered ? covered + GAP : foot) }}
      >
        {children}
      </View>
    </Animated.ScrollView>
  );
}
