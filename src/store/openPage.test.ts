import { expect, test } from 'vitest';
import { openPage } from './openPage';

const stack = [
  { name: 'MainPage' },
  { name: 'Cause', params: { id: 1 } },
  { name: 'Settings' },
  { name: 'Cause', params: { id: 2 } },
];

test.each([
  ['comes back as one of the tabs', { name: 'MainPage', params: { screen: 'profile' } }, 0],
  ['opens on top when it is new', { name: 'Search' }, -1],
  ['opens on top about something else', { name: 'Cause', params: { id: 3 } }, -1],
  ['opens on top of what has been begun since', { name: 'Cause', params: { id: 1 } }, -1],
  ['opens on top, though it takes no parameters', { name: 'Settings' }, -1],
  ['stays after a second tap', { name: 'Cause', params: { id: 2 } }, 3],
])('a route %s', (_what, route, place) => {
  expect(openPage(stack, route)).toBe(place);
});
