/*
 * Raises a panel of details from behind a sheet and darkens the page meanwhile. `useLift` makes
 * one animated value, 0 at rest and `-reach` when raised, and its result goes to both `Shade` and
 * `DragPanel`, so the two move together. Drags and taps change that value; a listener turns it
 * into the plain flag `isLifted`, which governs touches and accessibility.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { theme } from '../../theme/theme';
import { Looping } from '../motion/Looping';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';
import Draggable from '../sheet/Draggable';
import { DARK } from '../sheet/SheetLayers';
import { Touch } from '../Touch';

/** What shows of the panel while it rests behind its sheet. */
const STRIP = 60;
/** A raised panel leaves this much to the sheet, whatever its height. */
const SHEET = 208;

/** The panel's way up, and whether it is on it. */
export function useLift() {
  // A window 800 high with an inset of 40 gives 800 - 40 - 208 - 60 = 492. The minimum of 1 keeps
  // the ranges from `-reach` to 0 in ascending order in a very low window, as `interpolate`
  // requires.
  const reach = Math.max(1, useWindowDimensions().height - useSafeAreaInsets().top - SHEET - STRIP);
  const [lift] = useState(() => new Animated.Value(0));
  const [isLifted, setLifted] = useState(false);
  // A ref, since the press handler has to read it at once and nothing drawn depends on it.
  const hasMoved = useRef(false);
  useEffect(() => {
    // Any value below 0 counts as lifted, so the shade takes touches from the first bit of
    // movement, not only at the top.
    const listener = lift.addListener(({ value }) => {
      hasMoved.current = true;
      setLifted(value < 0);
    });
    return () => lift.removeListener(listener);
  }, [lift]);
  return { lift, reach, isLifted, hasMoved };
}

type Lift = ReturnType<typeof useLift>;

/** Darkens the page behind a raised panel, and takes its touches. */
export function Shade({ lift, reach, isLifted }: Lift) {
  const opacity = lift.interpolate({ inputRange: [-reach, 0], outputRange: [1, 0], extrapolate: 'clamp' });
  return <MovingView pointerEvents={isLifted ? 'auto' : 'none'} style={[styles.shade, { opacity }]} />;
}

/** There is more below. */
const nodding = { at: [0, 0.5, 1], translateY: [0, 5, 0] };

/** Details behind a sheet. A strip of them stands above it; the donor drags or taps them up. */
export function DragPanel({ lift, reach, isLifted, hasMoved, children }: Lift & { children: ReactNode }) {
  // Where the panel was last sent, unlike `isLifted`, which is also true on the way down.
  const isRaised = useRef(false);
  const [contentHeight, setContentHeight] = useState(0);
  function move(raised: boolean) {
    isRaised.current = raised;
    glide(lift, raised ? -reach : 0, 300);
  }
  // The value belongs to the caller of `useLift` and can outlive the panel; left at `-reach`, it
  // would keep the shade dark.
  useEffect(() => () => lift.setValue(0), [lift]);
  // When the window changes, say by rotation, a raised panel jumps to its new height. A resting
  // one is at 0 for any `reach`.
  useEffect(() => {
    if (isRaised.current) lift.setValue(-reach);
  }, [lift, reach]);

  // The clamp stops the panel at its ends: with a `reach` of 492, a value of -600 still draws it
  // at -492.
  const translateY = lift.interpolate({ inputRange: [-reach, 0], outputRange: [-reach, 0], extrapolate: 'clamp' });
  const hint = lift.interpolate({ inputRange: [-20, 0], outputRange: [0, 1], extrapolate: 'clamp' });
  // On release the panel goes on in the direction it was pulled. From rest, -5 is below 0 and
  // raises it; from the top, -480 is not below -492 and lowers it.
  return (
    <Draggable position={lift} onRelease={released => move(released < (isRaised.current ? -reach : 0))}>
      <MovingView style={[styles.panel, { height: reach + 2 * STRIP, transform: [{ translateY }] }]}>
        <Touch
          label={appStrings.addToBasket.slideUp}
          aria-expanded={isLifted}
          onPressIn={() => {
            // Starts afresh with each touch, so that the press can tell a tap from a drag.
            hasMoved.current = false;
          }}
          // In a browser a drag ends with a press.
          onPress={() => hasMoved.current || move(!isRaised.current)}
          height={STRIP}
          alignItems="center"
          justifyContent="center"
          gap="s"
        >
          <MovingView style={{ opacity: hint }}>
            <Text variant="Caption_1_Meduim">{appStrings.addToBasket.slideUp}</Text>
          </MovingView>
          <Looping loop={nodding} duration={1000} style={styles.handle} />
        </Touch>
        <Box height={reach} aria-hidden={!isLifted}>
          <ScrollView
            scrollEnabled={contentHeight > reach}
            onContentSizeChange={(_width: number, height: number) => setContentHeight(height)}
          >
            {children}
          </ScrollView>
        </Box>
      </MovingView>
    </Draggable>
  );
}

/**
 * Of the height `reach + 2 * STRIP`, one strip shows above the sheet and one stays behind it when
 * the panel is raised, so no gap opens between them.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: DARK },
  panel: {
    position: 'absolute',
    top: -STRIP,
    start: 0,
    end: 0,
    borderTopStartRadius: theme.borderRadii.sheet,
    borderTopEndRadius: theme.borderRadii.sheet,
    backgroundColor: Colors.Primary_200,
  },
  handle: { width: 48, height: 4, borderRadius: 2, backgroundColor: Colors.Black },
});
