import type { ViewStyle } from 'react-native';

/** Whoever enlarges the texts of a browser gets wider boxes, not words in two parts. Phones leave the app's texts as they are. */
export const wholeWords = { minWidth: 'min-content' } as unknown as ViewStyle;
