/*
 * With pages 500 high, 1200 of 1400 is page 3 of 3, but 1100 of 1200 is 3 of 2: undefined.
 */
import { expect, test } from 'vitest';
import { scrolledPage } from './scrolledPage';

test.each([
  [-20, 1400, 1],
  [500, 1400, 1],
  [700, 1400, 2],
  [1200, 1400, 3],
  [1100, 1200, undefined],
  [0, 100, 1],
])('a drag that begins at %i of %i is on page %s', (offset, contentHeight, page) => {
  expect(scrolledPage(offset, contentHeight, 500)).toBe(page);
});
