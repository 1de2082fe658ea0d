import type { StyleProp, TextStyle } from 'react-native';
import { isRTL } from './layoutDirection';

/** Browsers cut the lower parts of Arabic letters off in a field with a lower line, or with a height of its own. */
export const fieldLine: TextStyle = isRTL ? { lineHeight: 28 } : {};

/** Browsers draw letters whole that reach out of their line: texts need no room below. */
export const withRoomBelow = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => style;
