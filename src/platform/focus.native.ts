import { AccessibilityInfo, Keyboard } from 'react-native';
import type * as browser from './focus';

const nothing = () => {};

/** The keyboard would hide what opens. A screen reader finds its own way back to a page that it can reach again. */
export const markPlace: typeof browser.markPlace = () => {
  Keyboard.dismiss();
  return nothing;
};

/** A screen reader goes on in the layer; the back key is heard elsewhere. */
export const enterLayer: typeof browser.enterLayer = layer => {
  AccessibilityInfo.sendAccessibilityEvent(layer, 'focus');
  return nothing;
};
