import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { device } from '../../platform/device';

interface AboveKeyboardProps {
  /** Most of it is a web page: an iPhone's makes room by itself. */
  isWeb?: boolean;
  children: ReactNode;
}

/** A whole page, whose lower end the keyboard pushes up. */
export const AboveKeyboard = ({ isWeb = false, children }: AboveKeyboardProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={!isWeb || device.os === 'android'} style={styles.whole}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
