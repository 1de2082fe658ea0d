import { type ComponentType, createContext, type ReactNode, type Ref, use } from 'react';
import {
  TextInput as NativeInput,
  Text as NativeText,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { fieldLine, withRoomBelow } from '../platform/arabicLetters';
import { withLatinWords } from '../platform/latinWords';
import { isRTL } from '../platform/layoutDirection';
import { Colors } from './colors';
import { type BoxStyleProps, boxScales, createStyler, type TextStyleProps, textScales } from './styleProps';
import { fontOf, type Theme, theme } from './theme';

const ThemeContext = createContext(theme);

export const ThemeProvider = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);

// Pages take the theme's keys as properties. Why `useTheme` and `makeStyles` are here: see docs/what-is-kept.md.
export const useTheme = (): Theme => use(ThemeContext);
/** A hook that yields styles made from the theme. */
export const makeStyles =
  <Styles,>(make: (theme: Theme) => Styles) =>
  (): Styles =>
    make(useTheme());

const styleBox = createStyler(boxScales, style => StyleSheet.create({ style: style as ViewStyle }).style);
const styleText = createStyler(textScales, style => StyleSheet.create({ style: style as TextStyle }).style);

type Themed<StyleProps, Props> = StyleProps & Omit<Props, keyof StyleProps>;

/** Lets a component take the theme's keys, and plain layout, as properties. */
export const boxOf = <Props extends { style?: StyleProp<ViewStyle> }>(Component: ComponentType<Props>) =>
  function ThemedBox({ style, ...props }: Themed<BoxStyleProps, Props>) {
    const [themed, rest] = styleBox(props);
    return <Component {...(rest as Props)} style={[themed, style]} />;
  };

export const Box = boxOf<ViewProps>(View);

/**
 * Texts keep the size that the screens are drawn for, whatever the system's font size. Without a variant they are body
 * text, also within another text.
 */
export function Text({ style, variant = 'bodyRegular', ...props }: Themed<TextStyleProps, TextProps>) {
  const [themed, { children, ...rest }] = styleText({ ...props, variant });
  const look = withRoomBelow([themed, style]);
  return (
    <NativeText allowFontScaling={false} {...rest} style={look}>
      {withLatinWords(children as ReactNode, look)}
    </NativeText>
  );
}

/** What donors write in: bare, so that the frame around it can show the focus. Its text keeps its size too. */
export const TextInput = ({ style, ...input }: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <NativeInput allowFontScaling={false} placeholderTextColor={Colors.Muted} {...input} style={[styles.input, style]} />
);

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    paddingVertical: 0,
    fontFamily: fontOf('Regular'),
    fontSize: 16,
    color: Colors.Black,
    // Phones mirror the alignment of texts, but not of fields.
    textAlign: isRTL ? 'right' : 'left',
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...fieldLine,
  },
});
