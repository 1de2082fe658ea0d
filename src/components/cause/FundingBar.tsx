/*
 * Turns two sums into a bar that slides to its filled share. The fill is as wide as the track and
 * is shifted sideways, so the animation changes no layout. It waits for the first layout, because
 * the shift is measured in the track's width.
 */
import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { alpha, type ColorName, Colors } from '../../theme/colors';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';
import { fundedPercent, fundedShare, isFunded } from './funding';

interface FundingBarProps {
  paid: number;
  total: number;
  height: number;
  width?: DimensionValue;
  /** Without one, the bar says by its colour whether all has come in. */
  color?: ColorName;
  /** Of what hasn't come in. */
  ground?: string;
}

const PALE = alpha(Colors.Black, 0.1);

/** How far a cause has come, filled from the start side. */
export function FundingBar({ paid, total, height, width, color, ground = PALE }: FundingBarProps) {
  // Made once and kept between renders, so a new share glides on from where the fill stands
  // instead of starting again from empty.
  const [filled] = useState(() => new Animated.Value(0));
  const [track, setTrack] = useState(0);
  const share = fundedShare(paid, total);
  useEffect(() => {
    if (track) glide(filled, share, 500);
  }, [filled, share, track]);

  // With a track of 200 and a share of 0.25 the shift ends at -150, leaving 50 visible at the
  // left. Right-to-left layouts use +150, which leaves 50 at the right.
  const translateX = filled.interpolate({
    inputRange: [0, 1],
    outputRange: [isRTL ? track : -track, 0],
    extrapolate: 'clamp',
  });
  const fill = color ?? (isFunded(paid, total) ? 'Additional_3' : 'Additional_4');
  return (
    <View
      accessibilityRole="progressbar"
      aria-label={appStrings.projects.paidAmount}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(100, fundedPercent(paid, total))}
      onLayout={({ nativeEvent }) => setTrack(nativeEvent.layout.width)}
      style={[styles.track, { height, width, borderRadius: height, backgroundColor: ground }]}
    >
      {track > 0 && (
        <MovingView
          style={{ height, borderRadius: height, backgroundColor: Colors[fill], transform: [{ translateX }] }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', marginVertical: 8 },
});
