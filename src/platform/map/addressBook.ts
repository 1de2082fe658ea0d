/*
 * Finds the address of a place, and the places that fit a typed text, from the city's lists of
 * quarters and streets. Addresses for places are worked out by distance on each call. Texts are
 * looked up in a table built when the module loads, which holds the quarters and each street once
 * for every quarter place it passes.
 */
import { isRTL } from '../layoutDirection';
import type { Address } from './addresses';
import { type Names, quarters, streets } from './city';
import { placesOf } from './lines';
import { distance, type Place } from './place';

/** A street farther away than this isn't the address. */
const NEXT_DOOR = 300;
/**
 * Farther than this from the nearest quarter, a place has no address.
 */
const IN_TOWN = 6000;
/** A street runs through the quarters that are this near. */
const PASSES = 1500;
const MOST = 8;

const inLanguage = (names: Names) => names[isRTL ? 1 : 0];
const join = (parts: readonly string[]) => parts.join(isRTL ? '، ' : ', ');

/**
 * A quarter gets one row for each of its places, so being near one of them is enough.
 */
const areas = quarters.flatMap(({ name, at }) => placesOf(at).map(place => ({ name, place })));

/** The place of a line that is nearest to another place. */
function nearestOn(line: readonly Place[], to: Place): Place {
  const points = line.slice(1).map((end, index) => {
    // The first place was sliced off, so the same index in the whole line is the place before this
    // end.
    const start = line[index] ?? end;
    const [north, east] = [end.latitude - start.latitude, end.longitude - start.longitude];
    const along = (to.latitude - start.latitude) * north + (to.longitude - start.longitude) * east;
    // How far along the stretch the nearest point lies, held between its ends. From 0,0 to 0,10
    // with the other place at 3,4, it is 40 / 100 = 0.4, which gives 0,4; a place at 3,14 would
    // give 1.4 and is held to the end.
    const share = Math.min(Math.max(along / (north ** 2 + east ** 2), 0), 1);
    return { latitude: start.latitude + share * north, longitude: start.longitude + share * east };
  });
  return nearest(points, to, place => place);
}

/**
 * Needs at least one row, as reduce throws on an empty list; of equally near rows the first stays.
 */
const nearest = <Row>(rows: readonly Row[], to: Place, placeOf: (row: Row) => Place): Row =>
  rows.reduce((best, row) => (distance(placeOf(row), to) < distance(placeOf(best), to) ? row : best));

export function addressAt(place: Place): string | undefined {
  const area = nearest(areas, place, row => row.place);
  if (distance(area.place, place) > IN_TOWN) return undefined;
  const street = nearest(
    streets.map(({ name, line }) => ({ name, place: nearestOn(placesOf(line), place) })),
    place,
    row => row.place,
  );
  // At 250 from the street, the address is street and quarter; at 300, the quarter alone.
  const isNear = distance(street.place, place) < NEXT_DOOR;
  return join([...(isNear ? [street.name] : []), area.name].map(inLanguage));
}

/** As people type: without marks, forms of a letter, articles and the word for a street. */
const plain = (text: string): string[] =>
  text
    .toLowerCase()
    .replace(/[\u064B-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .split(/[\s,،-]+/)
    .map(word => word.replace(/^ال(?=..)/, ''))
    .filter(word => word && !['al', 'street', 'st', 'road', 'شارع', 'طريق'].includes(word));

const known = [
  ...areas.map(({ name, place }) => ({ names: name, text: inLanguage(name), place })),
  ...streets.flatMap(({ name, line }) =>
    areas.flatMap(area => {
      // The street's point nearest to this quarter, so the same street leads to a different place
      // in each.
      const place = nearestOn(placesOf(line), area.place);
      if (distance(place, area.place) > PASSES) return [];
      // Names in both languages are searched, while the text shown is in one.
      return [{ names: [...name, ...area.name], text: join([name, area.name].map(inLanguage)), place }];
    }),
  ),
].map(({ names, text, place }) => ({ text, place, words: plain(names.join(' ')) }));

export function findAddresses(text: string): Address[] {
  const wanted = plain(text);
  // A text of nothing but 'street' leaves no words, and every on an empty list would match the
  // whole table.
  if (wanted.length === 0) return [];
  // Each typed part must begin some word, in any order: 'gar pal' fits a row with 'palm' and
  // 'garden'. Quarters stand first in the table, so they come before streets among the eight.
  return known
    .filter(({ words }) => wanted.every(part => words.some(word => word.startsWith(part))))
    .slice(0, MOST)
    .map(({ text: found, place }) => ({ text: found, place }));
}
