import type { Scene } from '../data/causes.ts';
import { createRandom } from '../data/random.ts';
import { bush, circle, colors, mirror, move, palm, path } from './shapes.ts';
import { bystanders, centred, subject } from './subjects.ts';

const c = colors;

interface Light {
  sky: readonly [top: string, bottom: string];
  sun: string;
  far: string;
  near: string;
  ground: string;
}

const LIGHTS: Light[] = [
  { sky: ['#BFE6F2', '#FFF3DC'], sun: c.sun, far: '#B9DCCB', near: '#8FCBB4', ground: '#F0D5A2' },
  { sky: ['#FBD3B0', '#FFF1DB'], sun: '#F9A26C', far: '#EDBE95', near: '#DDA074', ground: '#F5DDB0' },
  { sky: ['#9FD3E6', '#E6F5F5'], sun: '#FFE08A', far: '#9BCFC2', near: '#6FBBA5', ground: '#D9E3B0' },
  { sky: ['#F6C3CB', '#FFEBD9'], sun: c.sun, far: '#DDB0C0', near: '#B98BA8', ground: '#EFD2B6' },
  { sky: ['#CBE3F4', '#FDF6E9'], sun: '#FBC65A', far: '#C6D3E4', near: '#9DB6D0', ground: '#EAD9B8' },
];

/** The hour before night: white words can be read against it. */
const dusk = (sky: string): Light => ({
  sky: [sky, '#F9B98A'],
  sun: '#FFD27A',
  far: '#B4708F',
  near: '#8A5480',
  ground: '#E9BC93',
});

const hills = (width: number, height: number, level: number, swing: number, fill: string) =>
  path(
    `M0 ${height}V${level}C${width * 0.2} ${level - swing} ${width * 0.35} ${level - swing} ${width * 0.5} ${level}S${width * 0.85} ${level + swing * 0.7} ${width} ${level - swing * 0.5}V${height}z`,
    fill,
  );

const cloud = (x: number, y: number, size: number) =>
  `<g opacity="0.75">${move(x, y, circle(-26, 0, 16, c.white) + circle(0, -8, 24, c.white) + circle(28, 0, 18, c.white), size)}</g>`;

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
  // Upright pictures come closer.
  const scale = Math.min(width / (width < height ? 340 : 420), height / 270);
  const ground = height * 0.84;
  const sunX = width * (at < 0.5 ? 0.78 : 0.2 + random.next() * 0.1);
  const sunY = height * (evening ? 0.6 : 0.24);
  const clouds =
    cloud(width * (0.35 + random.next() * 0.3), height * (evening ? 0.42 : 0.16), scale) +
    cloud(width * (0.75 + random.next() * 0.2), height * (evening ? 0.5 : 0.3), scale * 0.7);
  const centre = width * at + (random.next() - 0.5) * width * 0.05;
  // Where words take one side, nobody stands under them.
  const stage = subject(scene) + (at === 0.5 ? bystanders(scene, seed) : '');
  return (
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${light.sky[0]}"/><stop offset="0.8" stop-color="${light.sky[1]}"/></linearGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#s)"/>` +
    circle(sunX, sunY, 74 * scale, light.sun, 0.25) +
    circle(sunX, sunY, 48 * scale, light.sun) +
    clouds +
    hills(width, height, height * 0.68, height * 0.12, light.far) +
    hills(width, height, height * 0.76, -height * 0.07, light.near) +
    path(
      `M0 ${height}V${ground - 16 * scale}Q${width / 2} ${ground - 44 * scale} ${width} ${ground - 12 * scale}V${height}z`,
      light.ground,
    ) +
    move(width * 0.94, ground, palm(), scale * 0.9) +
    move(width * 0.05, ground + 6 * scale, bush(1.1), scale) +
    `<ellipse cx="${centre}" cy="${ground + 3 * scale}" rx="${150 * scale}" ry="${13 * scale}" fill="#000" opacity="0.09"/>` +
    move(centre, ground, seed % 2 ? mirror(stage) : stage, scale * 1.02)
  );
}

const SOFT = ['#FCE4EE', '#DDEFF7', '#DFF5F3', '#FFF1D2', '#FDE3E5', '#E3EAF3'];

/** A square tile: one thing on a soft ground. */
export const tile = (scene: Scene, seed: number, size: number) =>
  `<rect width="${size}" height="${size}" fill="${SOFT[seed % SOFT.length]}"/>` +
  circle(size / 2, size / 2, size * 0.42, c.white, 0.55) +
  centred(scene, size, 0.7);

/** The thing alone, for small places. A pale edge keeps white parts apart from a white page. */
export const icon = (scene: Scene) => `<g stroke="#CBD5E3" stroke-width="3">${centred(scene, 120)}</g>`;
