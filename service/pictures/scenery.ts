import type { Scene } from '../data/causes.ts';
import { type Hour, type HourName, hours, type Place, places } from '../data/places.ts';
import { createRandom, type Random } from '../data/random.ts';
import { scenes } from '../data/scenes.ts';
import { draw, isDrawn, lit, type Setting } from './drawing.ts';
import { dressed, figure } from './figures.ts';
import { landscape, room, snowfall } from './landscape.ts';
import { circle, colors, mirror, move } from './shapes.ts';

const { berry, blue, coral, mint, sun } = colors;
const ACCENTS: Accents[] = [
  [berry, sun],
  [blue, coral],
  ['#1F8E88', sun],
  [coral, mint],
  [berry, mint],
  [blue, sun],
];

type Accents = readonly [accent: string, second: string];

const settingOf = ({ house, mosque }: Place, hour: Hour, [accent, second]: Accents, isCold = false): Setting => ({
  house,
  mosque,
  accent,
  second,
  isDark: Boolean(hour.isDark),
  isCold,
});

const shadow = (half: number) => `<ellipse cy="2" rx="${half}" ry="${half * 0.09 + 2}" opacity="0.13"/>`;

function thing(scene: Scene, setting: Setting): string {
  const { drawing = scene } = scenes[scene];
  return isDrawn(drawing) ? draw(drawing, setting) : '';
}

/** What a picture is about, and who is there: as many as find room within `space` on each side. */
function stage(scene: Scene, setting: Setting, skins: readonly string[], random: Random, space: number): string {
  const { people, square, size = 1 } = scenes[scene];
  const behind: string[] = [];
  const before = new Map<number, string>();
  for (const person of people) {
    const someone = figure(person, dressed(random, skins), setting);
    const x = Math.max(-space, Math.min(space, person.x));
    if (person.behind !== undefined) behind.push(move(x, -person.behind, someone, size));
    else if (![...before.keys()].some(other => Math.abs(other - x) < 22)) {
      before.set(x, move(x, 7, shadow(17) + someone, size));
    }
  }
  return [shadow(square[2] * 0.48), ...behind, thing(scene, setting), ...before.values()].join('');
}

interface Options {
  place?: Place;
  hour?: Hour;
  /** Where the scene stands, from 0 at the left to 1. */
  at?: number;
  /** How much of the height it takes. */
  share?: number;
}

/** Who is near when it is dark stands in the light of lamps. */
const nearby = (hour: Hour, inside = false): Hour =>
  hour.isDark ? { ...hour, light: inside ? '#FFE6C4' : '#D3DAF2' } : hour;

const everyHour = Object.keys(hours) as HourName[];

const COLD: Place[] = [places.alpine, places.steppe, places.levant];

/** A view of one scene: the same seed always gives the same picture. */
export function view(scene: Scene, seed: number, fullWidth: number, fullHeight: number, options: Options = {}): string {
  const random = createRandom(seed * 97 + 13);
  const { square, closer = 1, inside, snows, hours: seen = everyHour } = scenes[scene];
  const place = options.place ?? random.pick<Place>(snows ? COLD : Object.values(places));
  // Neighbours in a list are seen at different hours.
  const { hour = hours[seen[seed % seen.length] as HourName] as Hour, at = 0.5, share = 0.74 } = options;
  const isWhite = snows && COLD.includes(place);
  const setting = settingOf(place, hour, random.pick(ACCENTS), isWhite);
  const unit = Math.min(fullHeight / 400, fullWidth / 300);
  const [width, height] = [fullWidth / unit, fullHeight / unit];
  const centre = width * at;
  const field = { width, height, centre, random, hour };
  const [middle, , side] = square;
  const half = Math.min(centre, width - centre);
  const size = Math.min((share * 400 * closer) / side, (half * 1.6) / side, 3.2);
  const drawing = stage(scene, setting, place.skins, random, half / size - 24);
  return (
    `<g transform="scale(${unit})">` +
    landscape(field, place, setting, isWhite) +
    (inside ? room({ ...field, hour: nearby(hour, inside) }, setting) : '') +
    (hour.isDark ? circle(centre, height - 110, 190, 'url(#lamp)') : '') +
    move(centre - middle * size, height - 46, lit(seed % 2 ? mirror(drawing) : drawing, nearby(hour, inside)), size) +
    (isWhite ? snowfall(field) : '') +
    '</g>'
  );
}

const AT_HOME = settingOf(places.levant, hours.noon, [berry, sun]);
const SKINS = places.highland.skins;

/** The thing alone, in the middle of a square of this size and as large as it fits. */
export function centred(scene: Scene, size: number, share = 1): string {
  const { square, people } = scenes[scene];
  const [x, y, side] = square;
  const scale = (share * size) / side;
  const random = createRandom(scene.length);
  const shown = () => people.map(person => move(person.x, 0, figure(person, dressed(random, SKINS), AT_HOME))).join('');
  return move(size / 2 - x * scale, size / 2 - y * scale, thing(scene, AT_HOME) || shown(), scale);
}

export const isScene = (name: string): name is Scene => name in scenes;

const SOFT = ['#F9CFE1', '#C3E3F2', '#BDEAE5', '#FFE2A6', '#FBCDD1', '#CAD9EC'];

/** A square tile: one thing on a soft ground. */
export const tile = (scene: Scene, seed: number, size: number) =>
  `<rect width="${size}" height="${size}" fill="${SOFT[seed % SOFT.length]}"/>` +
  circle(size / 2, size / 2, size * 0.42, colors.white, 0.3) +
  centred(scene, size, 0.7);

/** The thing alone, for small places. */
export const icon = (scene: Scene) => centred(scene, 120);
