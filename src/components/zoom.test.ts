import { expect, test } from 'vitest';
import { within } from './zoom';

const window = { width: 300, height: 200 };

test.each([
  ['moves as far as it is larger than its window', { scale: 2, x: 400, y: -400 }, { scale: 2, x: 150, y: -100 }],
  ['stays whole', { scale: 0.4, x: 50, y: 50 }, { scale: 1, x: 0, y: 0 }],
  ['grows no further', { scale: 9, x: 10, y: 0 }, { scale: 4, x: 10, y: 0 }],
])('an enlarged picture %s', (_case, wanted, kept) => {
  expect(within(wanted, window)).toEqual(kept);
});
