import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { PageLayer } from '../../contexts/PageLayers';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';
import { Pause } from '../motion/Pause';
import { SLIDE, useInSight } from './useInSight';

interface PanelProps {
  isOpen: boolean;
  from: 'start' | 'bottom';
  children: ReactNode;
}

interface CoveringPanelProps extends PanelProps {
  /** What it is about, for those who don't see it come. */
  label: string;
  onClose: () => void;
}

/** A page that slides over its screen. Its content begins afresh each time it opens. */
export function CoveringPanel({ label, onClose, ...panel }: CoveringPanelProps) {
  const isInSight = useInSight(panel.isOpen);
  return (
    isInSight && (
      <PageLayer label={label} isOpen={panel.isOpen} onClose={onClose}>
        <Panel {...panel} />
      </PageLayer>
    )
  );
}

function Panel({ isOpen, from, children }: PanelProps) {
  const [distance] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const movement = glide(distance, isOpen ? 0 : 1, SLIDE);
    return () => movement.stop();
  }, [isOpen, distance]);

  const window = useWindowDimensions();
  const length = from === 'bottom' ? window.height : window.width * (isRTL ? 1 : -1);
  const move = distance.interpolate({ inputRange: [0, 1], outputRange: [0, length] });
  return (
    <>
      <MovingView
        style={[styles.panel, { transform: [from === 'bottom' ? { translateY: move } : { translateX: move }] }]}
      >
        {children}
      </MovingView>
      <Pause key={String(isOpen)} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: Colors.White },
});
