import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../../theme/colors';
import { Looping } from './Looping';

/** Flakes of one layer on a field of 100 by 100: place and radius. */
type Flake = readonly [x: number, y: number, radius: number];

const FIELD = 400;

const far: Flake[] = [
  [6, 12, 0.5],
  [18, 58, 0.6],
  [27, 30, 0.4],
  [38, 84, 0.5],
  [46, 8, 0.6],
  [55, 46, 0.4],
  [64, 70, 0.6],
  [73, 22, 0.5],
  [84, 92, 0.4],
  [93, 50, 0.6],
];
const near: Flake[] = [
  [12, 76, 1],
  [31, 10, 0.9],
  [44, 62, 1.1],
  [67, 36, 0.9],
  [80, 80, 1],
  [90, 16, 1.1],
];

const fall = { at: [0, 1], translateY: [-FIELD, 0] };

/** One shape for all: each of its own would cost the start of a winter campaign's picture. */
const round = ([x, y, radius]: Flake) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

const Field = ({ flakes }: { flakes: Flake[] }) => (
  <Svg width={FIELD} height={FIELD} viewBox="0 0 100 100">
    <Path d={flakes.map(round).join('')} fill={Colors.White} opacity={0.85} />
  </Svg>
);

const Layer = ({ flakes, duration }: { flakes: Flake[]; duration: number }) => (
  <Looping loop={fall} duration={duration} style={styles.layer}>
    <Field flakes={flakes} />
    <Field flakes={flakes} />
  </Looping>
);

/** Snow that falls over the picture of a winter campaign. */
export const Snowfall = () => (
  <View pointerEvents="none" aria-hidden style={styles.sky}>
    <Layer flakes={far} duration={14_000} />
    <Layer flakes={near} duration={8_000} />
  </View>
);

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, start: 0 },
});
