import { expect, test } from 'vitest';
import { type Entries, noEntries, type Rules, readForm } from './form';

interface Account {
  name: string;
  password: string;
  repeated: string;
  hidesAmount: boolean;
}

const none: Account = { name: '', password: '', repeated: '', hidesAmount: false };
const rules: Rules<Account> = {
  name: name => (name ? undefined : 'Required'),
  password: password => (password ? undefined : true),
  repeated: (repeated, { password }) => (repeated === password ? undefined : 'Passwords do not match'),
};

const read = (entries: Partial<Entries<Account>>, initial = none) =>
  readForm(initial, rules, { ...noEntries, ...entries });

test('a field tells what is wrong once the donor has been there, and goes by what the others hold now', () => {
  const visited = new Set(['repeated', 'password'] as const);
  const form = read({ entered: { password: 'one' }, visited });
  expect(form.wrong).toEqual(['name', 'repeated']);
  expect([form.faultOf('name'), form.faultOf('repeated')]).toEqual([undefined, 'Passwords do not match']);

  expect(read({ entered: { password: 'one', repeated: 'one' }, visited }).faultOf('repeated')).toBeUndefined();
  expect(read({ visited }).faultOf('password')).toBe(true);
});

test('what arrives late fills only what the donor has not entered, an emptied field included', () => {
  const late = { ...none, name: 'Amal', password: 'from the service', hidesAmount: true };
  const { values, wrong } = read({ entered: { name: '', hidesAmount: false } }, late);
  expect(values).toEqual({ ...none, password: 'from the service' });
  expect(wrong).toEqual(['name', 'repeated']);
});
