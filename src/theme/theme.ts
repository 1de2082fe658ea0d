import { Dimensions } from 'react-native';
import { isRTL } from '../platform/layoutDirection';
import { textStart } from '../platform/textStart';
import { Colors } from './colors';

type Weight = 'Light' | 'Regular' | 'Meduim' | 'SemiBold';

const fonts: Record<Weight, [leftToRight: string, rightToLeft: string]> = {
  Light: ['FiraSans-Light', 'Almarai-Light'],
  Regular: ['FiraSans-Regular', 'Almarai-Regular'],
  Meduim: ['FiraSans-Medium', 'Almarai-Bold'],
  SemiBold: ['FiraSans-SemiBold', 'Almarai-ExtraBold'],
};

/** The face of a weight in the language the app started in. */
export const fontOf = (weight: Weight): string => fonts[weight][isRTL ? 1 : 0];

/** What Latin words are set in beside Arabic ones of this face; nothing for any other. */
export const latinFaceOf = (face: string | undefined): string | undefined =>
  Object.values(fonts).find(([, rightToLeft]) => rightToLeft === face)?.[0];

/** All that this language is written in. */
export const faces = Object.keys(fonts).map(weight => fontOf(weight as Weight));

const variant = (weight: Weight, fontSize: number, leftToRight: number, rightToLeft: number) => ({
  fontFamily: fontOf(weight),
  fontSize,
  lineHeight: isRTL ? rightToLeft : leftToRight,
  textAlign: textStart,
  color: 'Black' as const,
});

const textVariants = {
  large_1_Regular: variant('Regular', 36, 44, 48),
  large_1_Meduim: variant('Meduim', 36, 44, 48),
  large_1_SemiBold: variant('SemiBold', 36, 44, 48),
  large_2_Regular: variant('Regular', 28, 36, 40),
  large_2_Meduim: variant('Meduim', 28, 36, 40),
  large_2_SemiBold: variant('SemiBold', 28, 36, 40),
  large_3_Regular: variant('Regular', 24, 34, 34),
  large_3_Meduim: variant('Meduim', 24, 34, 34),
  large_3_SemiBold: variant('SemiBold', 24, 34, 34),
  title_1_Regular: variant('Regular', 20, 24, 28),
  title_1_Meduim: variant('Meduim', 20, 24, 28),
  title_1_SemiBold: variant('SemiBold', 20, 24, 28),
  title_2_Regular: variant('Regular', 18, 22, 26),
  title_2_Meduim: variant('Meduim', 18, 22, 26),
  title_2_SemiBold: variant('SemiBold', 18, 22, 26),
  // Almarai's light face is too thin for this size.
  title_3_Light: { ...variant('Light', 16, 24, 24), fontFamily: isRTL ? 'Almarai-Regular' : 'FiraSans-Light' },
  title_3_Regular: variant('Regular', 16, 24, 24),
  title_3_Meduim: variant('Meduim', 16, 24, 24),
  title_3_SemiBold: variant('SemiBold', 16, 24, 24),
  bodyLight: variant('Light', 14, 17, 22),
  bodyRegular: variant('Regular', 14, 17, 22),
  bodyMeduim: variant('Meduim', 14, 17, 22),
  Caption_1_Light: variant('Light', 12, 16, 18),
  Caption_1_Regular: variant('Regular', 12, 16, 18),
  Caption_1_Meduim: variant('Meduim', 12, 16, 18),
  Caption_2_Light: variant('Light', 10, 14, 16),
  Caption_2_Regular: variant('Regular', 10, 14, 16),
  Caption_2_Meduim: variant('Meduim', 10, 14, 16),
};

export const theme = {
  colors: Colors,
  spacing: { ss: 4, s: 8, xs: 12, m: 16, xm: 20, l: 24, xl: 32, xxl: 40 },
  borderRadii: { s: 4, m: 12, card: 16, sheet: 24, l: 25, xl: 75 },
  breakpoints: { phone: 0, tablet: 768 },
  textVariants,
};

export type Theme = typeof theme;
export type TextVariant = keyof typeof textVariants;

/** Designs are drawn on a screen of 375 by 812 points. */
const REFERENCE = { width: 375, height: 812 };

export const scale = (size: number): number => (Dimensions.get('window').width / REFERENCE.width) * size;
export const verticalScale = (size: number): number => (Dimensions.get('window').height / REFERENCE.height) * size;
