import { expect, test } from 'vitest';
import { openPage } from './openPage';

const stack = [
  { name: 'Home' },
  { name: 'Cause', params: { id: 1 } },
  { name: 'Settings' },
  { name: 'Cause', params: { id: 2 } },
];

test.each([
  ['comes back where it was open last', { name: 'Cause' }, 3],
  ['comes back from below', { name: 'Home' }, 0],
  ['opens on top when it is new', { name: 'Search' }, -1],
  ['opens on top about something else', { name: 'Cause', params: { id: 3 } }, -1],
  ['opens on top of what has been begun since', { name: 'Cause', params: { id: 1 } }, -1],
  ['stays after a second tap', { name: 'Cause', params: { id: 2 } }, 3],
])('a route %s', (_what, route, place) => {
  expect(openPage(stack, route)).toBe(place);
});
