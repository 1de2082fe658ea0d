import { createBox, createText, ThemeProvider as KitProvider, useTheme as useKitTheme } from '@shopify/restyle';
import type { ReactNode } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { type Theme, theme } from './theme';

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
