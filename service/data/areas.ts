import { type Item, PAID_THROUGH, remaining } from './items.ts';

/** Municipal areas: cases are shown by them, and never by the home of somebody who needs help. */
export const areas = [
  { id: 1, latitude: 25.2836, longitude: 51.5262 },
  { id: 2, latitude: 25.2795, longitude: 51.4938 },
  { id: 3, latitude: 25.3198, longitude: 51.4827 },
  { id: 4, latitude: 25.2352, longitude: 51.5327 },
  { id: 5, latitude: 25.2921, longitude: 51.4249 },
  { id: 6, latitude: 25.2331, longitude: 51.4702 },
  { id: 7, latitude: 25.1688, longitude: 51.5961 },
  { id: 8, latitude: 25.4148, longitude: 51.4047 },
  { id: 9, latitude: 25.6801, longitude: 51.4968 },
];

/** Open cases, each in one area. */
export const casesIn = (areaId: number, items: readonly Item[]): Item[] =>
  items.filter(
    item => item.paidThroughId === PAID_THROUGH.case && remaining(item) > 0 && 1 + (item.id % areas.length) === areaId,
  );
