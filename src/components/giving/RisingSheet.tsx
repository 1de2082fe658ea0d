import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { clipped } from '../../platform/clipped';
import { Box } from '../../theme/kit';
import { MovingView } from '../motion/MovingView';
import { glide, prefersStillness, useNativeDriver } from '../motion/motion';
import { FootBar } from '../page/FootBar';
import { useFoot } from '../page/useFoot';
import { DragPanel, Shade, useLift } from './DragPanel';

/** Hides the gap under a sheet that springs a little too high. */
const TAIL = 40;
/** Further down than any sheet and its panel are high. */
const AWAY = 300;

interface RisingSheetProps {
  isOpen: boolean;
  /** An open sheet stands there at once when the page is drawn. */
  startsOpen?: boolean;
  /** Details that can be pulled up from behind the sheet. */
  panel?: ReactNode;
  children: ReactNode;
}

/** Runs from 0 to 1 as the sheet rises. A sheet that has sunk is not drawn: nobody can reach its buttons. */
function useRise(isOpen: boolean, startsOpen: boolean) {
  const [progress] = useState(() => new Animated.Value(isOpen && startsOpen ? 1 : 0));
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);
  useEffect(() => {
    if (!isOpen) {
      glide(progress, 0, 250, undefined, ({ finished }) => finished && setDrawn(false));
    } else if (prefersStillness()) glide(progress, 1, 0);
    else Animated.spring(progress, { toValue: 1, speed: 16, bounciness: 5, useNativeDriver }).start();
  }, [isOpen, progress]);
  return { progress, isDrawn };
}

/** The sheet at the foot of a donation page: it rises once there is something to give. The page draws it last. */
export function RisingSheet({ isOpen, startsOpen = false, panel, children }: RisingSheetProps) {
  const { progress, isDrawn } = useRise(isOpen, startsOpen);
  const foot = useFoot(16);
  const lift = useLift();
  // A sheet that sinks still says what it said.
  const said = useRef(children);
  if (isOpen) said.current = children;
  if (!isDrawn) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [AWAY, 0] });
  return (
    <Box style={styles.layer} pointerEvents="box-none">
      {panel && <Shade {...lift} />}
      <MovingView
        pointerEvents={isOpen ? 'box-none' : 'none'}
        aria-hidden={!isOpen}
        style={[styles.place, { transform: [{ translateY }] }]}
      >
        {panel && <DragPanel {...lift}>{panel}</DragPanel>}
        <FootBar gap="xs" style={{ paddingBottom: TAIL + foot }}>
          {said.current}
        </FootBar>
      </MovingView>
    </Box>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...clipped },
  place: { position: 'absolute', bottom: -TAIL, start: 0, end: 0 },
});
