import { StyleSheet } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

export const PIN_HEIGHT = 44;

/** Stands on the one place that a map is about. */
export const Pin = () => (
  <Svg width={36} height={PIN_HEIGHT} viewBox="0 0 36 44" aria-hidden>
    <Ellipse cx={18} cy={41.5} rx={7} ry={2.5} fill={Colors.Secondary_700} opacity={0.25} />
    <Path
      d="M18 42C9.5 32 4 25 4 17a14 14 0 0 1 28 0c0 8-5.5 15-14 25Z"
      fill={Colors.Primary}
      stroke={Colors.White}
      strokeWidth={2}
    />
    <Circle cx={18} cy={17} r={5.5} fill={Colors.White} />
  </Svg>
);

/** Stands for so many in one place. */
export const CountMarker = ({ count, isSelected }: { count: number; isSelected: boolean }) => (
  <Box
    width={44}
    height={44}
    alignItems="center"
    justifyContent="center"
    backgroundColor={isSelected ? 'Primary' : 'White'}
    borderColor={isSelected ? 'White' : 'Primary'}
    style={styles.round}
  >
    <Text variant="bodyMeduim" color={isSelected ? 'White' : 'Primary'}>
      {count}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  round: { borderRadius: 22, borderWidth: 2, boxShadow: '0 2px 6px #00203940' },
});
