/*
 * Splits the strings directly among the children at their Latin words, and sets each such word in
 * a nested Text with the Latin typeface. Other children pass unchanged, as does everything when no
 * Latin face is found.
 */
import { Children, createElement, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { latinFaceOf } from '../theme/theme';

/**
 * The group makes split keep the words, at odd positions: '1 Gift 2' becomes '1 ', 'Gift' and '
 * 2'.
 */
const LATIN_WORDS = /([A-Za-zÀ-ɏ]+)/;

const hasLatin = (child: ReactNode): child is string => typeof child === 'string' && LATIN_WORDS.test(child);

/** Phones draw a text in one typeface: Latin words in an Arabic text are set in their own. */
export function withLatinWords(children: ReactNode, style: StyleProp<TextStyle>): ReactNode {
  if (![children].flat().some(hasLatin)) return children;
  const fontFamily = latinFaceOf(StyleSheet.flatten(style)?.fontFamily);
  if (!fontFamily) return children;

  const word = { allowFontScaling: false, style: { fontFamily } };
  const set = (part: string, index: number) => (index % 2 ? createElement(Text, word, part) : part);
  return Children.map(children, child =>
    hasLatin(child) ? createElement(Fragment, null, ...child.split(LATIN_WORDS).map(set)) : child,
  );
}
