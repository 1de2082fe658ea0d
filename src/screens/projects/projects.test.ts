import { expect, test } from 'vitest';
import type { MyProjectRecord } from '../../services/records/commitments';
import { isOverdue, showsRemaining } from './projects';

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
