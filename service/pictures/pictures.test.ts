/*
 * Runs the picture drawing against the real data: the addresses that items, scenes and banners
 * yield must lead to a picture, stay small, and differ among the first cards of a list. The items
 * are created once and shared by the tests. An address loses its first @ before pictureOf gets it.
 */
import { expect, test } from 'vitest';
import { banners } from '../data/banners.ts';
import { createItems, photoAddress, pictureAddress } from '../data/items.ts';
import { scenes } from '../data/scenes.ts';
import { kinds } from '../data/tiles.ts';
import { find } from '../state/catalogue.ts';
import { bannerShapes } from './banners.ts';
import { pictureOf } from './pictures.ts';

const items = createItems();
const pathOf = (address: string) => address.replace('@', '');

test('every address leads to a whole picture, and none is heavy', () => {
  const addresses = [
    ...items.flatMap(item => [pictureAddress(item), photoAddress(item)]),
    ...Object.keys(scenes).flatMap(scene => [`@/pictures/tile-${scene}-7.png`, `@/pictures/icon-${scene}.svg`]),
    ...Object.keys(bannerShapes).flatMap(shape =>
      Object.keys(banners).flatMap(name => ['ar', 'en'].map(language => `@/pictures/${shape}-${name}-${language}.png`)),
    ),
  ];
  // A picture is text, so a missing number or colour shows up in it as NaN or undefined. The limit
  // counts characters, not bytes.
  const faults = addresses.filter(address => {
    const picture = pictureOf(pathOf(address));
    return !picture || picture.length > 150_000 || /NaN|undefined/.test(picture);
  });
  expect(faults).toEqual([]);
});

test.each(['shared', 'private', 'cases', 'seasonal'] as const)('no two cards of the list "%s" look alike', kind => {
  const cards = find(items, { kind: kinds[kind] }).slice(0, 30);
  // Pictures are compared as text, so two addresses that both lead to nothing count as alike and
  // fail too.
  expect(new Set(cards.map(item => pictureOf(pathOf(pictureAddress(item))))).size).toBe(cards.length);
});

test('a list begins with ten different scenes', () => {
  const cards = find(items, { kind: kinds.shared }).slice(0, 10);
  expect(new Set(cards.map(({ scene }) => scene)).size).toBe(10);
});
