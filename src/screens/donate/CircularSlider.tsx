/*
 * Draws a ring with a knob that can be dragged, stepped with the arrow keys or adjusted by a
 * screen reader. The component keeps no angle of its own: it reports moves and steps, and the knob
 * only shifts when the parent passes a new angle back. The ring's geometry comes from the helpers
 * in ring, while two refs carry the latest angle and the start of the drag into the gesture
 * callbacks.
 */
import { useRef } from 'react';
import { type KeyDownEvent, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Icon } from '../../components/Icon';
import { Colors } from '../../theme/colors';
import { shadows } from '../../theme/shadows';
import { CENTER, follow, type Point, pointAt, R, SIZE, sweptPath } from './ring';

interface CircularSliderProps {
  /** Where the knob stands. */
  angle: number;
  /**
   * Gets the new angle during a drag. A parent that ignores it leaves the knob where it is.
   */
  onMove: (angle: number) => void;
  /**
   * Gets a direction, not an angle: the parent decides how far one step goes.
   */
  onStep: (by: 1 | -1) => void;
  label: string;
  /** What a screen reader tells of the place of the knob. */
  value: { min: number; max: number; now: number; text: string };
}

const WIDTH = 18;
/**
 * Accessibility actions and keyboard keys share this table, since both arrive as plain names.
 * Names that aren't listed give undefined.
 */
const steps: Partial<Record<string, 1 | -1>> = {
  increment: 1,
  decrement: -1,
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
};

/** A ring whose lower half fills up as its knob is dragged round it. */
export function CircularSlider({ angle, onMove, onStep, label, value }: CircularSliderProps) {
  const { x, y } = pointAt(angle);
  // Where the knob stood when the drag began, in the ring's coordinates. CENTER is just a filler
  // until the first drag.
  const grabbed = useRef<Point>(CENTER);
  const place = useRef(angle);
  // Renewed on each render, so that a gesture under way reads the angle of now and not the one it
  // started with.
  place.current = angle;
  const drag = usePanGesture({
    minDistance: 1,
    runOnJS: true,
    onActivate() {
      // Starts from the knob's own point instead of the touched one, so a grip taken off-centre
      // doesn't make the knob jump.
      grabbed.current = pointAt(place.current);
    },
    onUpdate({ translationX, translationY }) {
      // The translation counts from the start of the drag, so it is added to the fixed starting
      // point and not to the current one. Grabbed at (100, 40) and moved by (5, -3), the finger
      // counts as being at (105, 37).
      const finger = { x: grabbed.current.x + translationX, y: grabbed.current.y + translationY };
      // The current angle goes along with the finger's point, so the next angle is worked out from
      // where the knob is now.
      onMove(follow(place.current, finger));
    },
  });
  const step = (name: string) => {
    const by = steps[name];
    if (by) onStep(by);
    // Tells whether the name was known, which the key handler needs.
    return by !== undefined;
  };

  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill} aria-hidden>
        <Defs>
          <LinearGradient id="swept" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={Colors.Primary} />
            <Stop offset="1" stopColor={Colors.Additional_1} />
          </LinearGradient>
        </Defs>
        <Circle cx={CENTER.x} cy={CENTER.y} r={R} fill="none" stroke={Colors.Primary_200} strokeWidth={WIDTH} />
        <Path d={sweptPath(angle)} fill="none" stroke="url(#swept)" strokeWidth={WIDTH} strokeLinecap="round" />
      </Svg>
      <GestureDetector gesture={drag}>
        <View
          style={[styles.grip, { transform: [{ translateX: x - CENTER.x }, { translateY: y - CENTER.y }] }]}
          accessible
          tabIndex={0}
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          aria-valuemin={value.min}
          aria-valuemax={value.max}
          aria-valuenow={value.now}
          aria-valuetext={value.text}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
          onKeyDown={(event: KeyDownEvent) => {
            // Only keys that moved the knob lose their usual effect. Arrows don't scroll the page
            // on top of the step, while Tab still leaves the knob.
            if (step(event.nativeEvent.key)) event.preventDefault();
          }}
        >
          <View style={styles.knob}>
            <Icon name="heart" size={18} color="Primary" filled />
          </View>
        </View>
      </GestureDetector>
    </View>
  );
}

/**
 * The ring centres the grip, which is why its transform is the offset from CENTER. The grip is 64
 * wide around a knob of 36, so there is room to catch it with a finger.
 */
const styles = StyleSheet.create({
  ring: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  grip: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  knob: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    boxShadow: shadows.raised,
  },
});
