/** The ring on which a donor raises a sponsorship. Angles are in radians, and grow against the clock from the right. */
export const SIZE = 224;
export const CENTER = { x: SIZE / 2, y: SIZE / 2 };
export const R = 96;
export const PI = Math.PI;
export const TAU = 2 * PI;

export interface Point {
  x: number;
  y: number;
}

/** The angle from `start` on to `end`; from a place to itself it is a full turn. */
const absoluteDuration = (start: number, end: number): number => (start >= end ? end + TAU - start : end - start);

/** How many of `numberZone` slots lie in the second half of a turn of `rad`. */
const radToMinutes = (rad: number, numberZone: number): number => rad / (3.14 / numberZone) - numberZone;

const normalize = (value: number): number => {
  const rest = value % TAU;
  return rest > 0 ? rest : rest + TAU;
};

export const pointAt = (angle: number): Point => ({
  x: CENTER.x + R * Math.cos(angle),
  y: CENTER.y - R * Math.sin(angle),
});

const arc = ({ x, y }: Point): string => `A ${R} ${R} 0 0 0 ${x} ${y}`;

/** The path from the knob on to the left end, in two halves: a full turn in one would be no way at all. */
export function sweptPath(knob: number): string {
  const { x, y } = pointAt(knob);
  const half = knob + absoluteDuration(knob, PI) / 2;
  return `M ${x} ${y} ${arc(pointAt(half))} ${arc(pointAt(PI))}`;
}

/** The knob starts at the right, runs round the lower half and ends at the left. */
export const FIRST = TAU;
const LAST = PI;

/** Where the knob goes when the finger is at a point. Over the upper half it waits at the end where it left the lower. */
export function follow(knob: number, { x, y }: Point): number {
  const finger = normalize(Math.atan2(CENTER.y - y, x - CENTER.x));
  const next = finger >= LAST ? finger : x < CENTER.x ? LAST : FIRST;
  return Math.abs(next - knob) > PI / 2 ? knob : next;
}

const stepOf = (base: number): number => (base < 300 ? 50 : 100);
const slotsOf = (base: number): number => (2 * base) / stepOf(base);
const slotAt = (base: number, knob: number): number =>
  Math.round(radToMinutes(absoluteDuration(knob, PI), slotsOf(base)));

/** What a donor gives a month for a sponsorship of this price. */
export const amountAt = (base: number, knob: number): number => base + slotAt(base, knob) * stepOf(base);

export const highestAmount = (base: number): number => amountAt(base, LAST);

/** One step up (1) or down (-1). */
export function stepped(base: number, knob: number, by: 1 | -1): number {
  const turn = ((slotAt(base, knob) + by) / slotsOf(base) + 1) * 3.14;
  return Math.min(FIRST, Math.max(LAST, PI + TAU - turn));
}

/** One to four stars thank for an amount. */
export function starsFor(base: number, amount: number): number {
  const unit = base > 250 ? 100 : 50;
  const band = Math.floor((2 * base) / unit / 3) * unit;
  const missed = [0, 1, 2].findIndex(bands => amount >= 3 * base - bands * band);
  return missed < 0 ? 1 : 4 - missed;
}
