import type { Scene } from '../data/causes.ts';
import { createRandom, type Random } from '../data/random.ts';
import { bush, circle, colors, mirror, move, palm, path } from './shapes.ts';
import { bystanders, centred, subject } from './subjects.ts';

const c = colors;

interface Light {
  /** Its colours from the top down, and where each stands. */
  sky: readonly (readonly [color: string, place: number])[];
  sun: string;
  cloud: string;
  far: string;
  near: string;
  ground: string;
}

const day = (top: string, bottom: string, sun: string, far: string, near: string, ground: string): Light => ({
  sky: [
    [top, 0],
    [bottom, 0.8],
  ],
  sun,
  cloud: c.white,
  far,
  near,
  ground,
});

const LIGHTS: Light[] = [
  day('#A9DDF0', '#FFF3DC', c.sun, '#B4DFC9', '#7CC7A9', '#F3D49A'),
  day('#FBC79B', '#FFF1DB', '#F98F50', '#F0BC8A', '#DB9563', '#F7DDA8'),
  day('#86CBE5', '#E6F5F5', '#FFDB70', '#94D0BF', '#5DB89C', '#DCE6A6'),
  day('#F7B5C0', '#FFEBD9', c.sun, '#E2AABD', '#BC83A6', '#F3D1B0'),
  day('#B5D9F3', '#FDF6E9', '#FBC04A', '#BBD0EA', '#8CADD2', '#EFDAB0'),
];

/** The hour before night: white words can be read against it. */
const dusk = (sky: string): Light => ({
  sky: [
    [sky, 0.08],
    ['#8C5AA0', 0.38],
    ['#F38B82', 0.58],
    ['#FFD699', 0.78],
  ],
  sun: '#FFE3A3',
  cloud: '#FFD9D6',
  far: '#C4668F',
  near: '#7F4786',
  ground: '#F2BE8B',
});

const hills = (width: number, height: number, level: number, swing: number, fill: string) =>
  path(
    `M0 ${height}V${level}C${width * 0.2} ${level - swing} ${width * 0.35} ${level - swing} ${width * 0.5} ${level}S${width * 0.85} ${level + swing * 0.7} ${width} ${level - swing * 0.5}V${height}z`,
    fill,
  );

const cloud = (x: number, y: number, size: number, fill: string) =>
  `<g opacity="0.7">${move(x, y, path('M-46 16a16 16 0 0 1 4 -31a25 25 0 0 1 47 -6a19 19 0 0 1 29 14a12 12 0 0 1 4 23z', fill), size)}</g>`;

const stars = (width: number, height: number, random: Random) =>
  Array.from({ length: 22 }, () =>
    circle(
      random.next() * width,
      random.next() * height * 0.36,
      width * (0.0015 + random.next() * 0.002),
      c.white,
      0.7,
    ),
  ).join('');

interface Setting {
  /** Where the scene stands, from 0 at the left to 1. */
  at?: number;
  /** Colour of the evening sky; it is day without one. */
  evening?: string;
}

/** A view of one scene: the same seed always gives the same picture. */
export function view(
  scene: Scene,
  seed: number,
  width: number,
  height: number,
  { at = 0.5, evening }: Setting = {},
): string {
  const random = createRandom(seed * 97 + 13);
  const daylight = random.pick(LIGHTS);
  const light = evening ? dusk(evening) : daylight;
  // Upright pictures come closer, and so do the people in them.
  const isUpright = width < height;
  const scale = Math.min(width / (isUpright ? 322 : 420), height / 270);
  const ground = height * 0.8;
  const sunX = width * (at < 0.5 ? 0.78 : 0.2 + random.next() * 0.1);
  const sunY = height * (evening ? 0.56 : 0.24);
  const clouds =
    cloud(width * (0.35 + random.next() * 0.3), height * (evening ? 0.4 : 0.16), scale, light.cloud) +
    cloud(width * (0.75 + random.next() * 0.2), height * (evening ? 0.48 : 0.3), scale * 0.7, light.cloud);
  const centre = width * at + (random.next() - 0.5) * width * 0.05;
  // Where words take one side, nobody stands under them.
  const stage = subject(scene) + (at === 0.5 ? bystanders(scene, seed, isUpright ? 0.78 : 1) : '');
  const stops = light.sky.map(([color, place]) => `<stop offset="${place}" stop-color="${color}"/>`).join('');
  return (
    `<defs><linearGradient id="s" x2="0" y2="1">${stops}</linearGradient>` +
    `<radialGradient id="g"><stop stop-color="${light.sun}" stop-opacity="0.75"/><stop offset="1" stop-color="${light.sun}" stop-opacity="0"/></radialGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#s)"/>` +
    (evening ? stars(width, height, random) : '') +
    circle(sunX, sunY, 110 * scale, 'url(#g)') +
    circle(sunX, sunY, 40 * scale, light.sun) +
    clouds +
    hills(width, height, height * 0.66, height * 0.1, light.far) +
    hills(width, height, height * 0.73, -height * 0.06, light.near) +
    path(
      `M0 ${height}V${ground - 16 * scale}Q${width / 2} ${ground - 44 * scale} ${width} ${ground - 12 * scale}V${height}z`,
      light.ground,
    ) +
    move(width * 0.94, ground - 8 * scale, palm(), scale * 0.9) +
    move(width * 0.05, ground, bush(1.1), scale) +
    `<ellipse cx="${centre}" cy="${ground + 3 * scale}" rx="${150 * scale}" ry="${13 * scale}" fill="#000" opacity="0.09"/>` +
    move(centre, ground, seed % 2 ? mirror(stage) : stage, scale * 1.02)
  );
}

const SOFT = ['#F9CFE1', '#C3E3F2', '#BDEAE5', '#FFE2A6', '#FBCDD1', '#CAD9EC'];

/** A square tile: one thing on a soft ground. */
export const tile = (scene: Scene, seed: number, size: number) =>
  `<rect width="${size}" height="${size}" fill="${SOFT[seed % SOFT.length]}"/>` +
  circle(size / 2, size / 2, size * 0.42, c.white, 0.3) +
  centred(scene, size, 0.7);

/** The thing alone, for small places. A pale edge keeps white parts apart from a white page. */
export const icon = (scene: Scene) => `<g stroke="#CBD5E3" stroke-width="3">${centred(scene, 120)}</g>`;
