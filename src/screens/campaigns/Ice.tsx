import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isRTL } from '../../platform/layoutDirection';

const SNOW = '#FFFFFF';
const SHADE = '#BEE5EA';

/** Height at which the snow lies on the sheet's edge; what hangs below it is drawn over the sheet. */
const EDGE = 32;

type Icicle = readonly [x: number, width: number, length: number];

const icicle = ([x, width, length]: Icicle) => {
  const [middle, end, tip] = [x + width / 2, x + width, EDGE + length];
  return `M${x} ${EDGE}Q${middle - 1} ${EDGE + 4} ${middle - 1} ${tip - 1}Q${middle} ${tip + 1} ${middle + 1} ${tip - 1}Q${middle + 1} ${EDGE + 4} ${end} ${EDGE}Z`;
};

interface DecorationProps {
  style?: StyleProp<ViewStyle>;
}

/** A short crust of ice. */
const LeftIceDecoration = ({ style }: DecorationProps) => (
  <Svg width={103} height={64} viewBox="0 0 103 64" style={style}>
    <Path d="M0 6C14 3 24 12 38 14 54 16 62 23 76 26 86 28 94 32 103 32V33H0Z" fill={SHADE} />
    <Path d="M0 11C14 8 24 17 38 19 54 21 62 27 76 29 86 31 94 33 103 33V34H0Z" fill={SNOW} />
  </Svg>
);

const icicles: Icicle[] = [
  [64, 9, 7],
  [80, 11, 13],
  [94, 9, 8],
  [108, 13, 19],
  [124, 10, 11],
  [137, 14, 25],
  [154, 11, 14],
  [168, 14, 28],
  [182, 9, 12],
];

/** A long crust of ice with drips that hang from it. */
const RightIceDecoration = ({ style }: DecorationProps) => (
  <Svg width={190.123} height={64} viewBox="0 0 190.123 64" style={style}>
    <Path d={icicles.map(icicle).join('')} fill={SHADE} />
    <Path
      d="M190.2 3C174-1 164 9 150 9 134 9 128 17 112 16 96 15 88 23 70 23 48 23 34 31 0 32V33H190.2Z"
      fill={SHADE}
    />
    <Path
      d="M190.2 8C174 4 164 14 150 14 134 14 128 22 112 21 96 20 88 27 70 27 48 27 34 33 0 33V34H190.2Z"
      fill={SNOW}
    />
  </Svg>
);

/** Ice on the upper edge of a sheet. English shows the mirror image of the Arabic page. */
export const Ice = () => (
  <View pointerEvents="none" aria-hidden style={styles.row}>
    <RightIceDecoration style={styles.piece} />
    <LeftIceDecoration style={styles.piece} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: -EDGE,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  piece: isRTL ? {} : { transform: [{ scaleX: -1 }] },
});
