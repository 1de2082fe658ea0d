import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useBackKey } from '../../hooks/useBackKey';
import { isRTL } from '../../platform/layoutDirection';
import { windowSize } from '../../platform/windowSize';
import { Colors } from '../../theme/colors';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';

const SLIDE = 300;

interface CoveringPanelProps {
  isOpen: boolean;
  onClose: () => void;
  from: 'start' | 'bottom';
  children: ReactNode;
}

/** A page that slides over its screen. Its content begins afresh each time it opens. */
export function CoveringPanel({ isOpen, onClose, from, children }: CoveringPanelProps) {
  const [distance] = useState(() => new Animated.Value(1));
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!isDrawn) return;
    const movement = glide(distance, isOpen ? 0 : 1, SLIDE);
    const gone = isOpen ? undefined : setTimeout(() => setDrawn(false), SLIDE);
    return () => {
      movement.stop();
      clearTimeout(gone);
    };
  }, [isOpen, isDrawn, distance]);

  useBackKey(isOpen, onClose);

  if (!isDrawn) return null;
  const length = from === 'bottom' ? windowSize.height : windowSize.width * (isRTL ? 1 : -1);
  const move = distance.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  return (
    <MovingView
      accessibilityViewIsModal
      style={[styles.panel, { transform: [from === 'bottom' ? { translateY: move } : { translateX: move }] }]}
    >
      {children}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, zIndex: 20, backgroundColor: Colors.White },
});
