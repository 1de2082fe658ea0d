import { expect, test } from 'vitest';
import { pageAfter } from './swipe';

test.each([
  ['a long way', 1, 0.4, 0, 2],
  ['a long way back', 1, -0.4, 0, 0],
  ['a hesitating finger', 1, 0.2, 100, 1],
  ['a flick', 1, 0.05, 900, 2],
  ['a finger that turns round', 1, 0.2, -900, 1],
  ['beyond the last page', 2, 0.9, 900, 2],
  ['before the first', 0, -0.9, -900, 0],
])('a swipe turns the page that is meant: %s', (_case, page, moved, speed, next) => {
  expect(pageAfter(page, 3, moved, speed)).toBe(next);
});
