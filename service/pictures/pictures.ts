import { banners } from '../data/banners.ts';
import { countryOf } from '../data/countries.ts';
import { bannerShapes } from './banners.ts';
import { box } from './boxes.ts';
import { flag } from './flags.ts';
import { sponsoredPicture } from './people.ts';
import { icon, tile, view } from './scenery.ts';
import { circle, colors, move, person, rect, svg } from './shapes.ts';
import { isScene } from './subjects.ts';

const portrait = (seed: number) => {
  const grounds = [colors.mint, colors.sun, colors.coral, colors.sky];
  const ground = grounds[seed % grounds.length] as string;
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, ground) +
      circle(100, 90, 76, colors.white, 0.35) +
      move(100, 262, person({ dress: colors.blue, cover: seed % 2 ? colors.berry : undefined, skin: seed }), 2.3),
  );
};

/** Over the tab that stands for all others. */
const allSections = svg(24, 24, [3, 13].flatMap(x => [3, 13].map(y => rect(x, y, 8, 8, colors.blue, 2))).join(''));

function draw(path: string): string | undefined {
  if (path === '/images/CategoriesMobIcons/AllSections.png') return allSections;
  const country = /^\/exportpath\/CountryImages\/(\d+)\.png$/.exec(path);
  if (country) return svg(120, 80, flag(countryOf(Number(country[1])).iso3));

  const [, name = ''] = /^\/(?:pictures|exportpath)\/([\w-]+)\.(png|svg)$/.exec(path) ?? [];
  const parts = name.split('-');
  const seed = Number(parts.at(-1)) || 0;
  const [kind = '', scene = ''] = parts;
  if (kind === 'box') return box(scene, Number(parts[2]), parts[3] ?? '');
  if (isScene(kind)) return svg(800, 600, view(kind, seed, 800, 600));
  if (kind === 'tile' && isScene(scene)) return svg(300, 300, tile(scene, seed, 300));
  if (kind === 'icon' && isScene(scene)) return svg(120, 120, icon(scene));
  if (kind === 'portrait') return portrait(seed);
  if (kind === 'sponsored') return sponsoredPicture(scene, seed);
  const banner = banners[scene];
  return banner && bannerShapes[kind]?.(banner, parts[2] === 'ar' ? 'ar' : 'en');
}

const drawn = new Map<string, string | undefined>();

/** The picture at an address, or nothing when it is no picture's. */
export function pictureOf(path: string): string | undefined {
  if (!/^\/(pictures|exportpath|images)\//.test(path)) return undefined;
  if (!drawn.has(path)) drawn.set(path, draw(path));
  return drawn.get(path);
}
