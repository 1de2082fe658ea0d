/*
 * Runs the password rules through the form reader with all fields visited, and compares the faults
 * in field order.
 */
import { expect, test } from 'vitest';
import { noEntries, readForm } from '../../components/form/form';
import { passwordRules } from './passwordRules';

// Two empty passwords match, so the first row expects "required", not a mismatch, for the repeated
// one. An empty string is a fault without words; undefined is none.
test.each([
  [
    ['', '', ''],
    ['Current password is required', '', 'Confirm password is required'],
  ],
  [
    ['old', 'new', ''],
    [undefined, undefined, 'Passwords do not match'],
  ],
  [
    ['old', 'weak', 'weak'],
    [undefined, undefined, undefined],
  ],
])('a change of password with %j', ([current = '', password = '', repeated = ''], faults) => {
  const values = { current, password, repeated };
  const visited = new Set(['current', 'password', 'repeated'] as const);
  const { faultOf, names } = readForm(values, passwordRules, { ...noEntries, visited });
  expect(names.map(faultOf)).toEqual(faults);
});
