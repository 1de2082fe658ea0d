import Svg, { Path } from 'react-native-svg';
import { Colors } from '../theme/colors';

/** The charity's mark: two leaves that make a heart, with a drop between them. */
export const Logo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 96 96">
    <Path d="M46 84C22 70 8 54 8 36 8 21 19 12 30 12c9 0 16 6 16 17Z" fill={Colors.Primary} />
    <Path d="M50 84c24-14 38-30 38-48 0-15-11-24-22-24-9 0-16 6-16 17Z" fill={Colors.Secondary} />
    <Path d="M48 36c7 9 10 14 10 19a10 10 0 0 1-20 0c0-5 3-10 10-19Z" fill={Colors.White} />
    <Path d="M53 55a5 5 0 0 1-5 5" stroke={Colors.Additional_3} strokeWidth={2.5} strokeLinecap="round" fill="none" />
  </Svg>
);
