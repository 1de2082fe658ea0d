import { createBox, createText, ThemeProvider as KitProvider, useTheme as useKitTheme } from '@shopify/restyle';
import type { ReactNode, Ref } from 'react';
import {
  TextInput as NativeInput,
  Text as NativeText,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { isRTL } from '../platform/layoutDirection';
import { Colors } from './colors';
import { fontOf, type Theme, theme } from './theme';

export const ThemeProvider = ({ children }: { children: ReactNode }) => (
  <KitProvider theme={theme}>{children}</KitProvider>
);

export const useTheme = () => useKitTheme<Theme>();

/** A hook that yields styles made from the theme. */
export const makeStyles =
  <Styles,>(make: (theme: Theme) => Styles) =>
  (): Styles =>
    make(useTheme());

export const Box = createBox<Theme>();
/** Texts keep the size that the screens are drawn for, whatever the system's font size. */
const FixedText = (props: TextProps) => <NativeText allowFontScaling={false} {...props} />;

export const Text = createText<Theme, TextProps>(FixedText);

/** What donors write in: bare, so that the frame around it can show the focus. Its text keeps its size too. */
export const TextInput = ({ style, ...input }: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <NativeInput allowFontScaling={false} {...input} style={[styles.input, style]} />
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
  },
});
