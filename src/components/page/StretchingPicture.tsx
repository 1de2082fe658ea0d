import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useMemo } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import { alpha, Colors } from '../../theme/colors';
import { MovingView } from '../motion/MovingView';
import { Picture } from '../Picture';
import { type Head, pictureRanges, type Shade } from './heads';

const fill = StyleSheet.absoluteFill;

interface DarknessProps {
  stops: Shade;
  /** All that it stands on when left out. */
  height?: number;
}

export const Darkness = ({ stops, height }: DarknessProps) => {
  const colors = stops.map(([, darkness]) => alpha(Colors.Black, darkness));
  return (
    <LinearGradient
      colors={colors as [string, string]}
      locations={stops.map(([place]) => place) as [number, number]}
      style={[fill, { height }]}
      pointerEvents="none"
    />
  );
};

interface StretchingPictureProps {
  /** The page's offset. */
  y: Animated.Value;
  head: Head;
  /** Address of the picture. */
  image?: string;
  /** Drawn over the picture, or in place of one: an illustration, an animation. */
  children?: ReactNode;
}

/** The picture behind the top of a page. Draw it before the page's scroll view, which begins with a space as high. */
export function StretchingPicture({ y, head, image, children }: StretchingPictureProps) {
  const style = useMemo(() => {
    const { scale, translateY, opacity } = pictureRanges(head);
    return {
      height: head.height,
      opacity: y.interpolate(opacity),
      transform: [{ translateY: y.interpolate(translateY) }, { scale: y.interpolate(scale) }],
    };
  }, [y, head]);
  return (
    <MovingView style={[styles.top, style]}>
      {image ? <Picture source={image} contentFit="cover" transition={200} style={styles.picture} /> : null}
      {image ? <Darkness stops={head.shade} /> : null}
      {children}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, start: 0, end: 0 },
  picture: { ...fill, backgroundColor: Colors.Gray_3 },
});
