/*
 * Builds a 120 by 120 SVG portrait by stacking a person's path shapes over a plain ground picked
 * by the seed; an unknown name gives undefined instead of a picture.
 */
import { type PersonName, type PersonShape, people } from '../../src/assets/people.ts';
import { rect, svg } from './shapes.ts';

const grounds = ['#E4F4F3', '#FEF1D6', '#FCE3E6', '#DFF0F6', '#EFE6F5', '#E6F1E8'];

const isPerson = (name: string): name is PersonName => name in people;

const shape = ({ d, fill = 'none', pen = 'none', transform = '' }: PersonShape) =>
  `<path d="${d}" transform="${transform}" fill="${fill}" stroke="${pen}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Somebody's head and shoulders, as the app draws them. */
export function portrait(name: string, seed: number): string | undefined {
  if (!isPerson(name)) return undefined;
  // With six grounds, seeds 1 and 7 share one. The seed must be a whole number from 0 up, or the
  // lookup finds no colour.
  const ground = grounds[seed % grounds.length] as string;
  return svg(120, 120, rect(0, 0, 120, 120, ground) + people[name].map(shape).join(''));
}
