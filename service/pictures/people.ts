import { hair, type PersonName, type PersonShape, people, skin, tan } from '../../src/assets/people.ts';
import { colors, rect, svg } from './shapes.ts';

const c = colors;

/** What differs from one person to the next: the colours of the same few drawings. */
const tones = [skin, '#D79B70', '#8D5A3B', tan, '#6F442B'];
const hairs = [hair, '#1F1715', '#5B3A29'];
const clothes = [c.berry, c.blue, c.mint, c.sky, c.leaf, c.brick, c.sun];
const grounds = ['#E4F4F3', '#FEF1D6', '#FCE3E6', '#DFF0F6', '#EFE6F5', '#E6F1E8'];

const isPerson = (name: string): name is PersonName => name in people;

/** Colour by colour: who is drawn in the first of them gets another. */
function colourOf(seed: number) {
  const pick = (list: readonly string[], step: number) => list[Math.floor(seed / step) % list.length] as string;
  const tone = pick(tones, 1);
  const changes = new Map([
    [skin, tone],
    [tan, tone],
    [hair, pick(hairs, 3)],
    [c.berry, pick(clothes, 1)],
    [c.sky, pick(clothes, 2)],
    [c.mint, pick(clothes, 3)],
  ]);
  return (color: string | undefined) => (color && (changes.get(color) ?? color)) || 'none';
}

/** Whom a donor sponsors, head and shoulders. */
export function sponsoredPicture(name: string, seed: number): string | undefined {
  if (!isPerson(name)) return undefined;
  const colour = colourOf(seed);
  const shapes = people[name].map(
    ({ d, fill, pen, transform = '' }: PersonShape) =>
      `<path d="${d}" transform="${transform}" fill="${colour(fill)}" stroke="${colour(pen)}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
  const ground = grounds[seed % grounds.length] as string;
  return svg(120, 120, rect(0, 0, 120, 120, ground) + shapes.join(''));
}
