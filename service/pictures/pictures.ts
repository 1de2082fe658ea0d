/*
 * Turns the path of a picture address into SVG text and remembers the result, so that a path is
 * drawn once per process. pictureOf lets three path prefixes through; draw then splits the file
 * name at its hyphens and hands the parts to the drawer that the first part names. A .png address
 * gets SVG text as well.
 */
import { type IconName, icons } from '../../src/assets/icons.ts';
import { banners } from '../data/banners.ts';
import type { Scene } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import { bannerShapes } from './banners.ts';
import { box } from './boxes.ts';
import { flag } from './flags.ts';
import { placeIn } from './landscape.ts';
import { portrait } from './people.ts';
import { icon, isScene, tile, view } from './scenery.ts';
import { colors, stroke, svg } from './shapes.ts';

/** Over a tab, which gives it a colour of its own. */
const line = (name: IconName) => svg(24, 24, stroke(icons[name], colors.night, 1.6));

const photo = (scene: Scene, seed: number, countryId: number, width: number, height: number) =>
  svg(width, height, view(scene, seed, width, height, { place: placeIn(countryId) }));

/** A scene in the format of a card, on a tile, or alone. */
const formats: Record<string, (scene: Scene, seed: number, countryId: number) => string> = {
  card: (scene, seed, countryId) => photo(scene, seed, countryId, 880, 400),
  tile: (scene, seed) => svg(300, 300, tile(scene, seed, 300)),
  icon: scene => svg(120, 120, icon(scene)),
};

function draw(path: string): string | undefined {
  if (path === '/images/CategoriesMobIcons/AllSections.png') return line('grid');
  const country = /^\/exportpath\/CountryImages\/(\d+)\.png$/.exec(path);
  if (country) return svg(120, 80, flag(countryOf(Number(country[1])).iso3));

  const [, name = ''] = /^\/(?:pictures|exportpath)\/([\w-]+)\.(png|svg)$/.exec(path) ?? [];
  const parts = name.split('-');
  // The last part is the seed if it is a number: tile-well-7 gives 7, while icon-well gives 0
  // because Number('well') is NaN.
  const seed = Number(parts.at(-1)) || 0;
  const [kind = '', scene = '', more = ''] = parts;
  // A name that begins with a scene is a photo: well-3-12 reads as country 3 and seed 12.
  if (isScene(kind)) return photo(kind, seed, Number(scene), 800, 600);
  if (kind === 'box') return box(scene, Number(more), parts[3] ?? '');
  if (kind === 'portrait') return portrait(scene, seed);
  if (kind === 'line') return scene in icons ? line(scene as IconName) : undefined;
  const format = formats[kind];
  // The country is the third part here: card-well-3-12 has country 3 and seed 12.
  if (format) return isScene(scene) ? format(scene, seed, Number(more)) : undefined;
  const banner = banners[scene];
  return banner && bannerShapes[kind]?.(banner, more === 'ar' ? 'ar' : 'en');
}

const drawn = new Map<string, string | undefined>();

/** The picture at an address, or nothing when it is no picture's. */
export function pictureOf(path: string): string | undefined {
  if (!/^\/(pictures|exportpath|images)\//.test(path)) return undefined;
  // Asking has and not get also remembers the paths that lead to nothing, so they are not tried
  // again.
  if (!drawn.has(path)) drawn.set(path, draw(path));
  return drawn.get(path);
}
