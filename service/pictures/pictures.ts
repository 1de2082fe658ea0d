import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { banners } from '../data/banners.ts';
import { countryOf } from '../data/countries.ts';
import { type Language, say } from '../language.ts';
import { flag } from './flags.ts';
import { icon, tile, view } from './scenery.ts';
import { circle, colors, move, person, rect } from './shapes.ts';
import { isScene } from './subjects.ts';

const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;

let fontFace: string | undefined;

/** A picture cannot borrow the page's fonts, so those with words bring their own. */
function font(): string {
  fontFace ??= readFileSync(
    createRequire(import.meta.url).resolve('@expo-google-fonts/almarai/800ExtraBold/Almarai_800ExtraBold.ttf'),
  ).toString('base64');
  return `<style>@font-face{font-family:A;src:url(data:font/ttf;base64,${fontFace})}text{font-family:A}</style>`;
}

const escapeText = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Words on a banner: they begin where the reader does, and the scene stands on the other side. */
function banner(name: string, shape: string, language: Language): string | undefined {
  const found = banners[name];
  if (!found) return undefined;
  const arabic = language === 'ar';
  const words = (text: string, x: number, y: number, size: number, fill: string, anchor: string) =>
    `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="${anchor}"${arabic ? ' direction="rtl"' : ''}>${escapeText(text)}</text>`;

  if (shape === 'wide') {
    const [width, height] = [1200, 560];
    const x = arabic ? width - 70 : 70;
    const veil = `<linearGradient id="v"${arabic ? ' x1="1" x2="0"' : ''}><stop stop-color="${found.color}"/><stop offset="0.42" stop-color="${found.color}" stop-opacity="0.92"/><stop offset="0.66" stop-color="${found.color}" stop-opacity="0"/></linearGradient>`;
    return svg(
      width,
      height,
      `${font()}${view(found.scene, found.seed, width, height, arabic ? 0.26 : 0.74)}<defs>${veil}</defs><rect width="${width}" height="${height}" fill="url(#v)"/>` +
        say(found.title, language)
          .split('\n')
          .map((line, index) => words(line, x, 200 + index * 84, 66, colors.white, 'start'))
          .join('') +
        rect(arabic ? width - 330 : 70, 360, 260, 84, colors.white, 42) +
        words(say(found.action, language), arabic ? width - 200 : 200, 414, 34, found.color, 'middle'),
    );
  }
  const [width, height] = [780, 900];
  const drawing = view(found.scene, found.seed, width, height);
  if (shape === 'plain')
    return svg(width, height, arabic ? drawing : `<g transform="translate(${width} 0) scale(-1 1)">${drawing}</g>`);
  return svg(
    width,
    height,
    `${font()}${drawing}<rect y="0" width="${width}" height="330" fill="${found.color}"/><circle cx="${width / 2}" cy="330" r="0" fill="none"/>` +
      say(found.title, language)
        .split('\n')
        .map((line, index) => words(line, width / 2, 140 + index * 88, 68, colors.white, 'middle'))
        .join(''),
  );
}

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

function draw(path: string): string | undefined {
  const country = /^\/exportpath\/CountryImages\/(\d+)\.png$/.exec(path);
  if (country) return svg(120, 80, flag(countryOf(Number(country[1])).iso3));

  const [, name = ''] = /^\/pictures\/([\w-]+)\.(png|svg)$/.exec(path) ?? [];
  const parts = name.split('-');
  const seed = Number(parts.at(-1)) || 0;
  const [kind = '', scene = ''] = parts;
  if (isScene(kind)) return svg(800, 600, view(kind, seed, 800, 600));
  if (kind === 'tile' && isScene(scene)) return svg(300, 300, tile(scene, seed, 300));
  if (kind === 'icon' && isScene(scene)) return svg(120, 120, icon(scene));
  if (kind === 'portrait') return portrait(seed);
  if (kind === 'wide' || kind === 'tall' || kind === 'plain')
    return banner(scene, kind, parts[2] === 'ar' ? 'ar' : 'en');
  return undefined;
}

const drawn = new Map<string, string | undefined>();

/** The picture at an address, or nothing when it is no picture's. */
export function pictureOf(path: string): string | undefined {
  if (!path.startsWith('/pictures/') && !path.startsWith('/exportpath/')) return undefined;
  if (!drawn.has(path)) drawn.set(path, draw(path));
  return drawn.get(path);
}
