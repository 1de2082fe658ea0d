/** A fast finger turns a page however short its way was; in points a second. */
const FLICK = 500;
const ENOUGH = 0.3;

/**
 * The page that a donor means who has moved the pages by this share of one, forwards or back, and let go at this speed
 * in the same direction.
 */
export function pageAfter(page: number, count: number, moved: number, speed: number): number {
  const isMeant = Math.abs(moved) > ENOUGH || (Math.abs(speed) > FLICK && moved * speed > 0);
  return isMeant ? Math.min(Math.max(page + Math.sign(moved), 0), count - 1) : page;
}
