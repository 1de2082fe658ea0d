import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isRTL } from './layoutDirection';

/** In a higher line, an iPhone writes too low. */
export const fieldLine: TextStyle = {};

/** So far below the middle of their line lie the dots of a last ي, in parts of the letters' size. */
const LOWEST = 0.82;

/** Phones cut a text off at its box, and large Arabic letters reach out of their line: the box grows, its place doesn't. */
export function withRoomBelow(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (!isRTL) return style;
  const { fontSize = 0, lineHeight = 0, ...box } = StyleSheet.flatten(style) ?? {};
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = box;
  const { margin = 0, marginVertical = margin, marginBottom = marginVertical } = box;
  const room = Math.max(0, LOWEST * fontSize - lineHeight / 2);
  return [style, { paddingBottom: Number(paddingBottom) + room, marginBottom: Number(marginBottom) - room }];
}
