import { AccessibilityInfo } from 'react-native';
import type * as browser from './announce';

/** iPhones wait for the end of what is being said, such as the name of the button that led to it. */
export const announce: typeof browser.announce = text =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
