import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';

/** Hills in the first light, which comes from where the page's lines end. */
export const Dawn = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 375 174"
    preserveAspectRatio="xMaxYMax slice"
    style={[StyleSheet.absoluteFill, isRTL && styles.mirrored]}
    aria-hidden
  >
    <Defs>
      <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={Colors.Primary_200} />
        <Stop offset="1" stopColor={Colors.Tertiary04_300} />
      </LinearGradient>
    </Defs>
    <Path d="M0 0h375v174H0Z" fill="url(#sky)" />
    <Circle cx={306} cy={144} r={52} fill={Colors.White} opacity={0.35} />
    <Circle cx={306} cy={144} r={32} fill={Colors.Additional_4} opacity={0.6} />
    <Path d="M0 150c60-26 112-22 170-6s120 12 205-16v46H0Z" fill={Colors.Tertiary01_300} opacity={0.8} />
    <Path d="M0 166c70-18 150-16 214-6s108 2 161-10v24H0Z" fill={Colors.Primary} opacity={0.55} />
  </Svg>
);

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
