import { expect, test } from 'vitest';
import world from 'world-atlas/countries-50m.json';
import { addressAt, findAddresses } from './addressBook';
import { quarters, streets } from './city';
import { namesOf } from './countryNames';
import { countriesOf } from './outlines';
import { type Camera, cameraAt, flat, fromScreen, type Point, placeAt, pulled, toScreen } from './projection';

const size = { width: 375, height: 812 };
const doha = { latitude: 25.2854, longitude: 51.531 };

test.each<[hand: string, from: Point, to: Point, steps: number]>([
  ['a drag', { x: 100, y: 200 }, { x: 260, y: 90 }, 0],
  ['a pinch', { x: 300, y: 700 }, { x: 280, y: 640 }, 1.4],
  ['a wheel', { x: 20, y: 30 }, { x: 20, y: 30 }, -2],
])('after %s, the same place lies under the hand', (_hand, from, to, steps) => {
  const before: Camera = cameraAt({ ...doha, zoom: 12 });
  const after = pulled(before, size, from, to, steps);
  const held = placeAt(fromScreen(before, size, from));
  expect(toScreen(after, size, flat(held)).x).toBeCloseTo(to.x, 3);
  expect(toScreen(after, size, flat(held)).y).toBeCloseTo(to.y, 3);
  expect(after.zoom).toBeCloseTo(12 + steps);
});

test('a map cannot be pushed out of the world', () => {
  const { x, y, zoom } = pulled(cameraAt({ ...doha, zoom: 3 }), size, { x: 0, y: 0 }, { x: 90_000, y: 90_000 }, -9);
  expect({ x, y, zoom }).toEqual({ x: 0, y: 0, zoom: 2 });
});

test('the outlines of the world have every country where it is', () => {
  const countries = countriesOf(world);
  const qatar = countries.find(({ id }) => id === '634')?.shapes[0];
  const corner = placeAt({ x: qatar?.left ?? 0, y: qatar?.top ?? 0 });
  expect(countries.length).toBeGreaterThan(200);
  expect(corner.latitude).toBeCloseTo(26.15, 1);
  expect(corner.longitude).toBeCloseTo(50.75, 1);
  // Nothing but Antarctica goes round the world.
  const wide = countries.filter(({ shapes }) => shapes.some(({ left, right }) => right - left > 0.6));
  expect(wide.map(({ id }) => id)).toEqual(['010']);
});

test('the map names the countries that donors give to, and no others', () => {
  const names = namesOf(countriesOf(world)).map(({ text }) => text);
  expect(names).toEqual(expect.arrayContaining(['Palestine', 'Yemen', 'Bangladesh', 'Qatar']));
  expect(names).toHaveLength(39);
});

test.each([
  ['salwa waab', 'Salwa Road, Al Waab'],
  ['  Al-Corniche st ', 'Al Corniche Street, West Bay'],
  ['سلوي الوعب', 'Salwa Road, Al Waab'],
  ['شارع الكُورنيش', 'Al Corniche Street, West Bay'],
  ['ابو هامور', 'Abu Hamour'],
])('an address is found as people type it: %s', (typed, address) => {
  expect(findAddresses(typed).map(({ text }) => text)).toContain(address);
});

test('every street and quarter can be found in both languages, and what is found is where it says', () => {
  for (const { name } of [...streets, ...quarters]) {
    for (const typed of name) {
      const [found] = findAddresses(typed);
      expect(found, typed).toBeDefined();
      if (found) expect(addressAt(found.place), typed).toBeDefined();
    }
  }
  expect(findAddresses('شارع')).toEqual([]);
});

test.each([
  ['beside a street', { latitude: 25.2612, longitude: 51.4855 }, /^Salwa Road, /],
  ['between streets', { latitude: 25.2, longitude: 51.43 }, /^Industrial Area$/],
  ['abroad', { latitude: 48.8, longitude: 2.3 }, undefined],
])('a place %s is called as people call it', (_where, place, address) => {
  const text = addressAt(place);
  if (address) expect(text).toMatch(address);
  else expect(text).toBeUndefined();
});
