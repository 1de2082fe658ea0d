import type { TextStyle } from 'react-native';
import { isRTL } from './layoutDirection';

/** Alignment at the side where the app's language begins a line. Phones mirror "left" themselves, browsers don't. */
export const textStart: TextStyle['textAlign'] = isRTL ? 'right' : 'left';
