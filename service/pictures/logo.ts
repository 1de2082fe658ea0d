import { mark, name } from '../data/logo.ts';
import { type Language, say } from '../language.ts';
import { colors } from './shapes.ts';

type Point = [x: number, y: number];

const WIDTH = 150;
const HEIGHT = 35;
const MARK = 32;
/** Three seconds, at so many frames a second. */
const FRAMES = 90;
const PACE = 30;

const still = <Value>(k: Value) => ({ a: 0, k });

const distance = ([x, y]: Point, [fromX, fromY]: Point): Point => [
  Number((x - fromX).toFixed(1)),
  Number((y - fromY).toFixed(1)),
];

/** One line of an outline in the animation's own form: its corners, and how it enters and leaves each. */
function curve(line: string) {
  const corners: Point[] = [];
  const into: Point[] = [];
  const outOf: Point[] = [];
  for (const [step] of line.matchAll(/[MLC][^MLCZ]*/g)) {
    const numbers = step.slice(1).trim().split(' ').map(Number);
    const corner = numbers.slice(-2) as Point;
    const last = corners.at(-1);
    const isCurved = step.startsWith('C') && last;
    if (isCurved) outOf.splice(-1, 1, distance(numbers.slice(0, 2) as Point, last));
    corners.push(corner);
    into.push(isCurved ? distance(numbers.slice(2, 4) as Point, corner) : [0, 0]);
    outOf.push([0, 0]);
  }
  return { ty: 'sh', ks: still({ c: line.endsWith('Z'), v: corners, i: into, o: outOf }) };
}

const paint = (color: string) => {
  const parts = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  return { c: still([...parts.map(part => Number(part.toFixed(3))), 1]), o: still(100) };
};

const drawing = (outline: string, color: string, strokeWidth?: number) => ({
  ty: 'gr',
  it: [
    ...(outline.match(/M[^M]*/g) ?? []).map(curve),
    strokeWidth
      ? { ty: 'st', ...paint(color), w: still(strokeWidth), lc: 2, lj: 2 }
      : { ty: 'fl', ...paint(color), r: 1 },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

const layer = (ind: number, nm: string, shapes: object[], place: object) => ({
  ty: 4,
  ind,
  nm,
  ks: { o: still(100), r: still(0), p: still([0, 0, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]), ...place },
  shapes,
  ip: 0,
  op: FRAMES,
  st: 0,
});

/** Twice a little larger, as a heart at rest. */
const heartbeat = {
  a: 1,
  k: [
    [0, 1],
    [7, 1.07],
    [14, 1],
    [21, 1.05],
    [32, 1],
  ].map(([t, size = 1]) => {
    const s = Number(((size * MARK * 100) / 96).toFixed(2));
    return { t, s: [s, s, 100], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
  }),
};

/** What stands at the top of the home page: the mark beats quietly beside the name. In the Lottie format. */
function animation(language: Language) {
  const middle = language === 'ar' ? WIDTH - MARK / 2 : MARK / 2;
  const shapes = mark.map(({ outline, color, strokeWidth }) => drawing(outline, color, strokeWidth)).reverse();
  return {
    v: '5.7.0',
    fr: PACE,
    ip: 0,
    op: FRAMES,
    w: WIDTH,
    h: HEIGHT,
    assets: [],
    layers: [
      layer(1, 'mark', shapes, { p: still([middle, HEIGHT / 2, 0]), a: still([48, 48, 0]), s: heartbeat }),
      layer(2, 'name', [drawing(say(name, language), colors.berry)], {}),
    ],
  };
}

/** What the app finds at the short addresses of its logo: the animation, and the page that a tap opens. */
const documentIn = (language: Language) => ({ deepLink: `@/${language}/about`, jsonObject: animation(language) });

export const logoDocuments: Record<string, object> = {
  '/newappintro1': documentIn('ar'),
  '/newappintroen1': documentIn('en'),
};
