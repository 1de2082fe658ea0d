/*
 * Checks both halves of a recovery: which fields rulesOf faults for each kind, and what requestOf
 * puts into the request. Both tests use the real recoveries table, so a change there shows up
 * here.
 */
import { expect, test } from 'vitest';
import { readForm } from '../../components/form/form';
import { noPhone } from '../../components/form/phone';
import { type RecoveryForm, recoveries, requestOf, rulesOf } from './recoveries';

const empty: RecoveryForm = { way: 'email', email: '', phone: noPhone, known: '' };
const phone = { ...noPhone, digits: '33123456' };
/**
 * Everything is filled in, so whatever is blank in a request was left out by requestOf.
 */
const full: RecoveryForm = { ...empty, email: 'amal@example.org', phone, known: 'amal' };

test.each<[kind: keyof typeof recoveries, form: Partial<RecoveryForm>, wrong: string[]]>([
  ['username', {}, ['email', 'known']],
  ['username', { way: 'phone', email: 'amal' }, ['phone', 'known']],
  ['password', { way: 'phone', phone, known: 'amal' }, []],
  ['both', {}, ['email', 'phone']],
  ['both', { email: 'amal@example', phone: { ...phone, digits: '33' } }, ['email', 'phone']],
  ['both', { email: 'amal@example.org', phone }, []],
])('who has forgotten %s is asked for what is missing: %#', (kind, form, wrong) => {
  // The form counts as untouched, with nothing entered or visited, and wrong still lists each
  // faulty field. With way 'phone' the malformed email 'amal' isn't faulted, as it won't be sent.
  expect(readForm({ ...empty, ...form }, rulesOf(recoveries[kind]), { entered: {}, visited: new Set() }).wrong).toEqual(
    wrong,
  );
});

test('only the chosen address is sent, beside what the donor still knows', () => {
  // Each expected request overrides only what it should carry. For 'both', the two addresses are
  // sent and the known 'amal' is dropped.
  const nothing = { Mobile: '', Email: '', UserName: '', Password: '', CountryCode: '974', AppId: 1, IsIOS: 'false' };
  const sent = [
    requestOf(recoveries.username, full),
    requestOf(recoveries.password, { ...full, way: 'phone' }),
    requestOf(recoveries.both, full),
  ];
  expect(sent).toEqual([
    { ...nothing, Type: 1, Email: 'amal@example.org', Password: 'amal' },
    { ...nothing, Type: 2, Mobile: '33123456', UserName: 'amal' },
    { ...nothing, Type: 3, Mobile: '33123456', Email: 'amal@example.org' },
  ]);
});
