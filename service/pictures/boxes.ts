/*
 * Builds the picture of one numbered box as SVG text by joining pieces in painting order, so that
 * later pieces cover earlier ones. The state picks an entry of LIDS, the entry lays ribbon, chest
 * and plaque over the shadow, and the result is wrapped in a square of 224. Nearly everything is
 * centred on 112.
 */
import { centred, isScene } from './scenery.ts';
import { circle, colors, move, path, rect, stroke, svg } from './shapes.ts';

const c = colors;

/** Drawn with a round pen on a field of 20 by 30, so that a picture needs no font. */
const digits = [
  'M10 0C3 0 1 7 1 15s2 15 9 15 9-7 9-15S17 0 10 0z',
  'M4 6L12 0v30',
  'M1 8C1 3 5 0 10 0s9 3 9 8C19 16 6 21 1 30h18',
  'M2 4C4 1 7 0 10 0c5 0 8 3 8 7s-3 7-8 7c6 0 9 3 9 8s-4 8-9 8c-4 0-7-1-9-4',
  'M14 30V0L0 21h20',
  'M17 0H4L3 13c2-2 4-2 7-2 6 0 9 4 9 9s-4 10-9 10c-4 0-7-1-9-4',
  'M16 1C6 3 1 11 1 20c0 6 4 10 9 10s9-4 9-9-4-9-9-9c-4 0-8 3-9 7',
  'M1 0h18C12 9 8 18 7 30',
  'M10 14C5 14 2 11 2 7s3-7 8-7 8 3 8 7-3 7-8 7c-6 0-9 3-9 8s4 8 9 8 9-3 9-8-3-8-9-8z',
  'M19 11c-1 4-5 7-9 7-5 0-9-4-9-9s4-9 9-9 9 4 9 10c0 9-5 17-15 19',
];

const SIZE = 224;
const MIDDLE = SIZE / 2;

function numeral(number: number, x: number, y: number, scale: number): string {
  const signs = [...String(number)];
  // Signs start 26 apart and are 20 wide, so n of them measure n * 26 - 6, and half of that lies
  // left of x. For 12 at a scale of 0.9 the start is x - 20.7.
  const start = x - ((signs.length * 26 - 6) / 2) * scale;
  return signs
    .map((sign, at) =>
      move(start + at * 26 * scale, y - 15 * scale, stroke(digits[Number(sign)] ?? '', c.night, 5), scale),
    )
    .join('');
}

const plaque = (number: number, y: number) =>
  circle(MIDDLE, y, 33, c.white) + numeral(number, MIDDLE, y, number > 9 ? 0.9 : 1.05);

/**
 * The bottom stays at 204 whatever the top is, so a lower top makes a shorter chest on the same
 * ground.
 */
const chest = (fill: string, top: number) =>
  rect(34, top, 156, 204 - top, fill, 12) + rect(100, top, 24, 204 - top, c.sun);

const shadow = `<ellipse cx="${MIDDLE}" cy="208" rx="92" ry="9" fill="#000" opacity="0.18"/>`;

const bow =
  path('M112 66C86 20 48 26 54 48C57 62 86 68 112 66z', c.sun) +
  path('M112 66C138 20 176 26 170 48C167 62 138 68 112 66z', c.sun) +
  circle(MIDDLE, 64, 11, c.cream);

/**
 * The lid reaches from 66 to 102 and overlaps the chest, which starts at 84. It comes after the
 * bow and hides the lower part of its knot.
 */
const closed = (fill: string, lid: string, number: number) =>
  shadow + bow + chest(fill, 84) + rect(24, 66, 176, 36, lid, 10) + rect(100, 66, 24, 36, c.sun) + plaque(number, 146);

const LIDS: Record<string, (number: number, scene: string) => string> = {
  /** Still wrapped. */
  later: number => closed(c.blue, '#0B5C9E', number),
  /** The day's deed comes out of it. */
  open: (number, scene) =>
    shadow +
    stroke('M112 22V6M58 40L46 28M166 40L178 28M34 78L18 72M190 78L206 72', c.sun, 6) +
    (isScene(scene) ? move(52, 18, centred(scene, 120)) : '') +
    chest('#E04F63', 122) +
    path('M34 122L6 138l18 18l22 -12zM190 122l28 16l-18 18l-22 -12z', '#F58C97') +
    plaque(number, 164),
  /** Everything that was needed has been given. */
  over: number =>
    closed('#2E9A94', c.mint, number) +
    circle(182, 182, 30, c.white) +
    circle(182, 182, 25, c.leaf) +
    stroke('M170 183l9 9l16 -18', c.white, 7),
};

/** The box of one day of a season, as it stands on that day. */
export const box = (state: string, day: number, scene: string): string | undefined => {
  // When the lookup finds no entry, undefined is handed on instead of an empty picture.
  const draw = LIDS[state];
  return draw && svg(SIZE, SIZE, draw(day, scene));
};
