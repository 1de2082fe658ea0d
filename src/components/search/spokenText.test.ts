/*
 * Checks that only the first guess counts, and that blanks stay even where a removed mark leaves
 * them last.
 */
import { expect, test } from 'vitest';
import { spokenText } from './spokenText';

test.each([
  [['  water, wells  2024! ', 'what her wells'], 'water wells  2024'],
  [[' بِئْر ماء؟ '], 'بئر ماء'],
  [['orphans !'], 'orphans '],
  [['?!'], ''],
  [[], ''],
])('a search takes of %j "%s"', (heard, text) => {
  expect(spokenText(heard)).toBe(text);
});
