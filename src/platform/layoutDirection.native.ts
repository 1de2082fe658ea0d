/*
 * Takes the direction from React Native; markRTL changes the exported value alone, not the layout.
 */
import { I18nManager } from 'react-native';

export let isRTL: boolean = I18nManager.isRTL;

export function markRTL(flag: boolean): void {
  isRTL = flag;
}

export const forceRTL: (flag: boolean) => void = I18nManager.forceRTL;
export const allowRTL: (flag: boolean) => void = I18nManager.allowRTL;
