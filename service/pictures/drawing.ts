import { type DrawingName, drawings } from '../data/drawings.ts';
import type { Hour, Place } from '../data/places.ts';
import { circle, colors, path, rect, stroke } from './shapes.ts';

/** Where and when a thing stands: builders, cloth and lamps differ. */
export interface Setting extends Pick<Place, 'house' | 'mosque'> {
  accent: string;
  second: string;
  isDark: boolean;
  /** Nobody has bare legs in the snow. */
  isCold: boolean;
}

type Drawn = DrawingName | 'house' | 'mosque';

/** Some scenes are of people alone. */
export const isDrawn = (name: string): name is Drawn => name === 'house' || name === 'mosque' || name in drawings;

/** Colours of three digits shine by themselves: no light changes them. */
const LAMP = '#fd8';

const paints = ({ accent, second, isDark }: Setting): Record<string, string> => ({
  ...colors,
  accent,
  second,
  glass: isDark ? LAMP : '#3F7FA6',
  lamp: isDark ? LAMP : '#FDD98B',
  /** Stands open: dark by day, and lit from within at night. */
  opening: isDark ? LAMP : accent,
});

const numbers = (text: string) => text.trim().split(/\s+/).map(Number);

function shape(line: string, setting: Setting): string {
  const [, paint = '', what = ''] = /^(\S+) (.+)$/.exec(line) ?? [];
  if (paint.startsWith('@')) {
    const [x = 0, y = 0, size = 1] = numbers(what);
    const other = draw(paint.slice(1) as DrawingName, setting);
    return `<g transform="translate(${x} ${y}) scale(${size} ${Math.abs(size)})">${other}</g>`;
  }
  const [name = '', pen] = paint.split('/');
  const color = name === 'dark' ? '#000' : (paints(setting)[name] ?? name);
  const [, kind, measures = ''] = /^(rect|circle) (.+)$/.exec(what) ?? [];
  const [x = 0, y = 0, width = 0, height = 0, corner] = numbers(measures);
  const drawn = kind === 'rect' ? rect(x, y, width, height, color, corner) : circle(x, y, width, color);
  const whole = kind ? drawn : pen ? stroke(what, color, Number(pen)) : path(what, color);
  return name === 'dark' ? `<g opacity="0.1">${whole}</g>` : whole;
}

/** A drawing of the tables, on the ground at 0, 0. */
export function draw(name: Drawn, setting: Setting): string {
  const drawing: string = drawings[name === 'house' || name === 'mosque' ? setting[name] : name];
  return drawing
    .trim()
    .split('\n')
    .map(line => shape(line.trim(), setting))
    .join('');
}

const channels = (color: string) => [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16));
const colorOf = (parts: number[]) => `#${parts.map(part => Math.round(part).toString(16).padStart(2, '0')).join('')}`;

export function mix(one: string, other: string, share: number): string {
  const towards = channels(other);
  return colorOf(channels(one).map((part, at) => part + ((towards[at] as number) - part) * share));
}

/** A drawing as it looks at an hour of the day, and from a distance between 0 and 1. */
export function lit(drawing: string, { light, haze }: Hour, distance = 0): string {
  const falls = channels(light);
  const inLight = (color: string) => colorOf(channels(color).map((part, at) => (part * (falls[at] as number)) / 255));
  return drawing.replace(/#[\dA-F]{6}\b/gi, color => mix(inLight(color), haze, distance));
}
