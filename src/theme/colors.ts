/** The colours of the app. Several names may share one: each says a use. */
export const Colors = {
  Primary: '#B10C5F',
  Primary_500: '#B10C5F',
  Secondary: '#074C83',
  Secondary_500: '#074C83',
  PrimaryDark: '#91084E',
  Primary_600: '#91084E',
  SecondaryDark: '#05406E',
  Secondary_600: '#05406E',
  PrimaryDisabled: '#05406E',
  Primary_300: '#05406E',
  SecondaryDisabled: '#B3C8D8',
  Secondary_300: '#B3C8D8',
  PrimaryLight: '#FBF2F7',
  Primary_100: '#FBF2F7',
  SecondaryLight: '#F2F6F9',
  Secondary_100: '#F2F6F9',
  PrimaryShade: '#91084E1F',
  Additional_1: '#F16474',
  Tertiary01_500: '#F16474',
  Additional_2: '#38A4C3',
  Tertiary02_500: '#38A4C3',
  Additional_3: '#43C0B9',
  Tertiary03_500: '#43C0B9',
  Additional_4: '#FDB933',
  Tertiary04_500: '#FDB933',
  Alert: '#FDB933',
  Additional_1_Meduim: '#F8B1B9',
  Tertiary01_300: '#F8B1B9',
  Additional_2_Meduim: '#9BD1E1',
  Tertiary02_300: '#9BD1E1',
  Additional_3_Meduim: '#A0DFDC',
  Tertiary03_300: '#A0DFDC',
  Additional_4_Meduim: '#FEDC98',
  Tertiary04_300: '#FEDC98',
  Additional_1_Light: '#FEEFF1',
  Tertiary01_100: '#FEEFF1',
  Additional_2_Light: '#EAF6F9',
  Tertiary02_100: '#EAF6F9',
  Additional_3_Light: '#ECF9F8',
  Tertiary03_100: '#ECF9F8',
  Additional_4_Light: '#FEF7E9',
  Tertiary04_100: '#FEF7E9',
  Gray_1: '#C2C5CB',
  Natural_500: '#C2C5CB',
  Gray_2: '#DADCE0',
  Natural_400: '#DADCE0',
  Gray_3: '#F2F3F3',
  Natural_200: '#F2F3F3',
  Gray_4: '#F9F9F9',
  Natural_50: '#F9F9F9',
  Black: '#121212',
  DarkStrock: '#121212',
  White: '#FFFFFF',
  LightStrock: '#EDEDED',
  Natural_300: '#EDEDED',
  Error: '#F75010',
  Success: '#56C596',
  Background: '#F8FAFB',
  Natural_100: '#F8FAFB',
  Primary_700: '#520028',
  Primary_200: '#F9E6EF',
  Secondary_700: '#002039',
  Secondary_200: '#E6EDF3',
  Tertiary01_700: '#6B252F',
  Tertiary02_700: '#004654',
  Tertiary03_700: '#00524E',
  Tertiary04_700: '#6B4D00',
  Nuvelobrand_700: '#86220F',
  Nuvelobrand_500: '#DB5F47',
  Nuvelobrand_100: '#FBEEEB',
  Light_Cyan: '#E7F6FA',
  /** Words that step back, and still can be read. */
  Muted: '#6E6B6E',
  /** `Error`, deep enough for words. */
  ErrorText: '#C93B05',
  /** The only way on, where an app is too old to be used. */
  Urgent: '#E00570',
} as const;

export type ColorName = keyof typeof Colors;

/** The opacity as the last two digits of a colour. */
const lighten = (opacity: number): string =>
  Math.floor(255 * Math.min(opacity, 1))
    .toString(16)
    .padStart(2, '0');

/** A hexadecimal colour with an opacity; named colours stay as they are. */
export function alpha(color: string, opacity: number): string {
  if (color === '') return Colors.Primary + lighten(opacity);
  return color.startsWith('#') ? color + lighten(opacity) : color;
}
