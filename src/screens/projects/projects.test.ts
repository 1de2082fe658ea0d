/*
 * Checks when a project still has something left to pay and whether its card says so, then which
 * pictures are gathered from the project and its phases.
 */
import { expect, test } from 'vitest';
import type { MyProjectRecord } from '../../services/records/commitments';
import { isOverdue, picturesOf, showsRemaining } from './projects';

const project = (fields: Partial<MyProjectRecord>): MyProjectRecord => ({ ItemId: 1, ...fields });

test.each([
  ['something is left', project({ AmountRemaining: 250 }), true, true, true],
  ['all is paid', project({ AmountRemaining: 0 }), false, false, false],
  ['nobody knows what is left', project({}), false, false, false],
  // It still takes what is due, though its card speaks of what was paid only.
  ['it is complete', project({ AmountRemaining: 250, ProjectStatusCode: 2 }), true, false, true],
])('a project tells what is left to pay: %s', (_case, record, overdue, own, shared) => {
  expect([isOverdue(record), showsRemaining(record, true), showsRemaining(record, false)]).toEqual([
    overdue,
    own,
    shared,
  ]);
});

test('the pictures of a project begin with its own; none comes twice, and no film is among them', () => {
  const file = (AttachmentFile: string) => ({ AttachmentPath: 'p', AttachmentFile });
  const phases = [
    { Details: [file('site.jpg'), file('well.jpg')] },
    {},
    { Details: [file('opening.mp4'), file('end.jpg')] },
  ];
  // The picture well.jpg is the project's own and also in the first phase; it keeps the first
  // place only. A phase without Details adds nothing.
  expect(picturesOf(project({ Image: 'well.jpg' }), phases)).toEqual(['well.jpg', 'site.jpg', 'end.jpg']);
  // Without a picture of its own, the empty text that takes its place is filtered out.
  expect(picturesOf(project({}))).toEqual([]);
});
