import { BackHandler } from 'react-native';
import type * as browser from './backKey';

export const hearBackKey: typeof browser.hearBackKey = listener => {
  const key = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => key.remove();
};

/** Pages hear the key by themselves. */
export const stayInside: typeof browser.stayInside = () => {};
