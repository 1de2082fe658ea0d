import type { ReactNode } from 'react';
import {
  type Animated,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { shadows } from '../../theme/shadows';
import { theme } from '../../theme/theme';
import { MovingView } from '../motion/MovingView';
import Draggable from './Draggable';

interface SheetLayersProps {
  /** How far the panel stands below its open place, in points. */
  depth: Animated.Value;
  height: number;
  isOpen: boolean;
  onPressBackdrop: () => void;
  /** Hears how deep the donor has let go of the panel. */
  onRelease: (depth: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const DARK = 'rgba(0,0,0,0.7)';

/** A panel at the lower edge that can be dragged down, over a backdrop that fades with it. */
export function SheetLayers({
  depth,
  height,
  isOpen,
  onPressBackdrop,
  onRelease,
  onLayout,
  style,
  children,
}: SheetLayersProps) {
  const reach = Math.max(height, 1);
  const opacity = depth.interpolate({ inputRange: [0, reach], outputRange: [1, 0], extrapolate: 'clamp' });
  const translateY = depth.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  return (
    <>
      <MovingView
        style={[StyleSheet.absoluteFill, { backgroundColor: DARK, opacity }]}
        pointerEvents={isOpen ? 'auto' : 'none'}
        aria-hidden={!isOpen}
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          disabled={!isOpen}
          onPress={onPressBackdrop}
          accessibilityRole="button"
          accessibilityLabel={appStrings.kit.close}
        />
      </MovingView>
      <Draggable position={depth} onRelease={position => onRelease(Math.max(0, position))}>
        <MovingView
          aria-hidden={!isOpen}
          onLayout={onLayout}
          style={[styles.panel, style, { transform: [{ translateY }] }]}
        >
          {children}
          <View pointerEvents="none" style={styles.handle} />
        </MovingView>
      </Draggable>
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    borderTopStartRadius: theme.borderRadii.sheet,
    borderTopEndRadius: theme.borderRadii.sheet,
    backgroundColor: Colors.White,
    boxShadow: shadows.sheet,
  },
  // Shows that the sheet can be dragged.
  handle: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.Gray_2,
  },
});
