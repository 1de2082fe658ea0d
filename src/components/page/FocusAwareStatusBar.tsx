import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** The status bar of a screen; the screen in front wins. */
export const FocusAwareStatusBar = (props: StatusBarProps) =>
  useIsFocused() ? <StatusBar {...props} animated /> : null;
