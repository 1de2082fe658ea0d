import { ToastAndroid } from 'react-native';
import type * as Browser from './nativeToast';

export const showNativeToast: typeof Browser.showNativeToast = (text, { long = false, centred = false } = {}) =>
  ToastAndroid.showWithGravity(
    text,
    long ? ToastAndroid.LONG : ToastAndroid.SHORT,
    centred ? ToastAndroid.CENTER : ToastAndroid.BOTTOM,
  );

export const subscribeNativeToasts: typeof Browser.subscribeNativeToasts = () => () => {};
