import { isRTL } from '../layoutDirection';
import type { Country, Shape } from './outlines';

/** Where the charity works. Where two names don't find room, the first is written. */
const field =
  'PS SY YE SD LB SO BD TR JO IQ EG PK IN NP LK ID PH KG KE ET DJ NE ML BF TD NG GH SN GM MR TN BA AL'.split(' ');

/** The charity's own country and the ones around it. */
const home = 'QA SA KW BH OM AE'.split(' ');

export interface CountryName {
  text: string;
  /** The largest part of the country. */
  land: Shape;
  /** False where donors look for the country: its name is written however small it is on the map. */
  needsRoom: boolean;
}

const breadth = ({ left, right }: Shape) => right - left;
const largest = (shapes: readonly Shape[]) =>
  shapes.reduce((best, shape) => (breadth(shape) > breadth(best) ? shape : best));

/** The names that help a donor to find a place, the most important first. */
export function namesOf(countries: readonly Country[]): CountryName[] {
  const names = new Intl.DisplayNames(isRTL ? 'ar' : 'en', { type: 'region', style: 'short' });
  const byCode = new Map(countries.map(country => [new Intl.Locale(`und-${country.id ?? 'ZZ'}`).region, country]));
  return [...field, ...home].flatMap(code => {
    const country = byCode.get(code);
    const text = names.of(code);
    return country && text ? [{ text, land: largest(country.shapes), needsRoom: home.includes(code) }] : [];
  });
}
