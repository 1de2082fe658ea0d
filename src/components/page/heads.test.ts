/*
 * Checks the arithmetic that moves, stretches and fades a page's picture, using real entries of
 * heads, so changing their measures can break these numbers.
 */
import { expect, it } from 'vitest';
import { headOf, heads, pictureAt, pictureRanges } from './heads';

it.each([
  ['at rest', 0, { top: 0, height: 300, opacity: 1 }],
  ['pulled down', -200, { top: 0, height: 500, opacity: 1 }],
  ['half gone', 125, { top: -125, height: 300, opacity: 0.5 }],
  ['gone', 250, { top: -250, height: 300, opacity: 0 }],
])('places the picture when the page is %s', (_name, offset, place) => {
  // Rounding may leave top slightly off, or at -0, which toEqual tells apart from 0.
  expect(pictureAt(offset, heads.cause)).toEqual({ ...place, top: expect.closeTo(place.top) });
});

it('keeps the top edge of a stretched picture at the top of the screen', () => {
  const { scale, translateY } = pictureRanges(heads.campaign);
  // Scaling works from the centre, so of the 100 gained by 400, 50 go upwards; translateY has to
  // bring back just those 50.
  const grownBy = 400 * (scale.outputRange[0] ?? 0) - 400;
  expect([grownBy, (translateY.outputRange[0] ?? 0) - grownBy / 2]).toEqual([100, 0]);
});

it('begins a page without a picture below a white bar, which names the page once its heading has scrolled away', () => {
  // With barAfter at -Infinity every offset is beyond it, so the bar is white from the start.
  expect(headOf('campaign', false, 50)).toMatchObject({ height: 100, barAfter: -Infinity, titleAfter: 30 });
});
