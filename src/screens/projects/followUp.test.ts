/*
 * Checks the rules of followUp without any screen: the look and dates of a phase, when a project
 * has nothing more to tell, when it has a place on the map, and how taps and player events change
 * the film being shown.
 */
import { expect, test } from 'vitest';
import type { MyProjectRecord } from '../../services/records/commitments';
import { changed, phaseRow, placeOf, readTrack, type Showing, tapped } from './followUp';

const dates = { StartDonationDate: 'start', EndDonationDate: 'end', FieldOfficeDate: 'office' };

// Status 5 has no row of its own and takes the fallback: it looks like a phase not started, as 4
// does, but still shows its start date.
test.each([
  [0, 'Additional_3', ['start', 'end']],
  [1, 'Additional_3', ['office']],
  [2, 'Additional_3', ['start']],
  [3, 'Additional_4', ['start']],
  [4, 'Black', []],
  [5, 'Black', ['start']],
])('a phase of status %i has its mark and its dates', (PhaseStatusId, mark, shown) => {
  const row = phaseRow({ ...dates, PhaseStatusId });
  expect([row.look.mark, row.dates.map(([, date]) => date)]).toEqual([mark, shown]);
});

const complete: MyProjectRecord = { ItemId: 1, ProjectStatusCode: 2 };

test.each([
  ['no report', { ProjectPhases: [] }, true],
  ['a report', { ProjectPhases: [], ProjectReportUrl: 'https://h/r' }, false],
  ['a report that is empty', { ProjectPhases: [], ProjectReportUrl: '' }, false],
  ['a report without phases', { ProjectReportUrl: 'https://h/r' }, true],
])('a complete project has nothing more to tell: %s', (_case, track, isFinished) => {
  // Only undefined counts as no report, so an empty address keeps the project unfinished, while an
  // address that comes without phases is dropped.
  expect(readTrack(track, complete).isFinished).toBe(isFinished);
  expect(readTrack(track, { ItemId: 1 }).isFinished).toBe(false);
});

test.each([
  [
    { Latitude: '7.71', Longitude: '81.66' },
    { latitude: 7.71, longitude: 81.66 },
  ],
  [{ Latitude: '7.71', Longitude: '' }, undefined],
  [
    { Latitude: 0, Longitude: 0 },
    { latitude: 0, longitude: 0 },
  ],
  [{}, undefined],
])('a project is on the map when both of its coordinates are known: %o', (fields, place) => {
  expect(placeOf({ ItemId: 1, ...fields })).toEqual(place);
});

test('one film plays at a time', () => {
  const none: Showing = { isPlaying: false };
  const first = tapped(none, 'a');
  expect(first).toEqual({ film: 'a', isPlaying: true });
  // Film a was playing, so this tap moves to b and stops; b starts with the next tap.
  const second = tapped(first, 'b');
  expect(second).toEqual({ film: 'b', isPlaying: false });
  // A stop from a film that is no longer the one shown returns the very same object, hence toBe.
  expect(changed(second, 'a', false)).toBe(second);
  expect(tapped(second, 'b')).toEqual({ film: 'b', isPlaying: true });
  expect(changed(first, 'b', true)).toEqual({ film: 'b', isPlaying: true });
  expect(changed(first, 'a', false)).toEqual(none);
});
