import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isRTL } from '../../platform/layoutDirection';

const ICE = '#FFFFFF';
const SHADE = '#BEE5EA';

interface DecorationProps {
  style?: StyleProp<ViewStyle>;
}

/** A short crust of ice. */
export const LeftIceDecoration = ({ style }: DecorationProps) => (
  <Svg width={103} height={64} viewBox="0 0 103 64" style={style}>
    <Path d="M103 36C92 35 84 30 73 29 62 25 55 28 44 20 33 13 20 17 0 4V64C4 50 9 44 20 42H103Z" fill={SHADE} />
    <Path d="M103 38C92 39 84 34 73 33 62 29 55 32 44 25 33 18 20 22 0 9V64C3 46 8 42 20 40H103Z" fill={ICE} />
  </Svg>
);

/** A long crust of ice with drips that hang from it. */
export const RightIceDecoration = ({ style }: DecorationProps) => (
  <Svg width={190.123} height={64} viewBox="0 0 190.123 64" style={style}>
    <Path
      d="M190.1 0V64c-5 0-6-6-7-11-1-5-4-5-5 0-1-8-4-10-8-10s-6 4-7 12c-1 7-6 7-7 0-1-9-4-13-9-13s-7 3-8 8c-1 4-5 4-6 0-1-6-4-9-9-9s-7 5-8 11c-1 5-5 5-6 0-1-7-4-11-10-11s-8 2-9 6c-1 3-4 3-5 0-2-5-6-7-14-7-20 0-44-1-62-8C24 14 40 21 55 15 72 8 86 15 103 8 128-2 160 6 190.1 0Z"
      fill={SHADE}
    />
    <Path
      d="M190.1 4V60c-4 0-6-6-7-11-1-4-4-4-5-2-1-7-4-9-8-9s-7 4-8 11c-1 5-4 5-5 0-1-8-5-12-10-12s-8 3-9 7c-1 3-3 3-4 0-2-5-5-8-10-8s-8 4-9 10c-1 4-3 4-4 0-2-7-6-10-11-10s-9 2-10 5c-1 2-3 2-4 0-2-4-7-6-15-6-18 0-42 0-58-6 16-11 28-6 42-11 17-7 31 0 48-7 26-10 57-2 87-8Z"
      fill={ICE}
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
    top: -32,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  piece: isRTL ? {} : { transform: [{ scaleX: -1 }] },
});
