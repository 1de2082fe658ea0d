import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { shadows } from '../../theme/shadows';
import { LoadingSpinner } from '../motion/LoadingSpinner';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** What the scroll view around which it stands gives it. */
interface Surroundings {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const FAR_ENOUGH = 64;
/** The mark follows at half the finger's speed. */
const DRAG = 0.5;

/** A finger or the mouse. */
interface Pointer {
  currentTarget: unknown;
  nativeEvent: { pageY: number; touches?: readonly { pageY: number }[] };
}

const placeOf = ({ nativeEvent }: Pointer) => nativeEvent.touches?.[0]?.pageY ?? nativeEvent.pageY;

const isAtTop = ({ currentTarget }: Pointer) => (currentTarget as HTMLElement).querySelector('div')?.scrollTop === 0;

/** The click that ends a pull presses nothing. */
function swallowClick(): void {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

/** Pull to refresh, which browsers lack: by finger or by mouse. Give it to a scroll view as its `refreshControl`. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps & Surroundings) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = (event: Pointer) => {
    start.current = isAtTop(event) && !refreshing ? placeOf(event) : undefined;
  };
  const follow = (event: Pointer) => {
    if (start.current !== undefined) setPulled(Math.max(0, DRAG * (placeOf(event) - start.current)));
  };
  const release = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled > 0) swallowClick();
    if (pulled >= FAR_ENOUGH) onRefresh();
  };
  const byMouse = { onMouseDown: begin, onMouseMove: follow, onMouseUp: release, onMouseLeave: release };
  const byFinger = { onTouchStart: begin, onTouchMove: follow, onTouchEnd: release, onTouchCancel: release };

  const depth = refreshing ? FAR_ENOUGH : Math.min(pulled, 1.5 * FAR_ENOUGH);
  return (
    <View style={style} {...byFinger} {...byMouse}>
      {children}
      {depth > 0 && (
        <View pointerEvents="none" style={[styles.mark, { top: depth - SIZE, opacity: depth / FAR_ENOUGH }]}>
          <LoadingSpinner size={32} />
        </View>
      )}
    </View>
  );
}

const SIZE = 40;

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: Colors.White,
    boxShadow: shadows.raised,
  },
});
