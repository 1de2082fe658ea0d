import type { TextStyle } from 'react-native';

/** Alignment at the side where a line begins. Phones mirror "left" themselves, browsers don't. */
export const textStart = 'start' as TextStyle['textAlign'];
