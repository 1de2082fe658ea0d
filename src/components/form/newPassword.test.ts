/*
 * Checks which message a new password and its repetition get, or `undefined` when nothing is
 * wrong.
 */
import { expect, test } from 'vitest';
import { newPassword, repeatedPassword } from './newPassword';

// A row gets the message of the first need it misses, in their fixed order: "abc" lacks a number
// too, but hears of the capital. "É" and "٣" don't count, since only A-Z and 0-9 do. "?" is not
// among the special characters, while the space in "Abcdef 2" is.
test.each([
  ['', 'Required'],
  ['abc', 'Password must have a capital letter'],
  ['Éclair-2024', 'Password must have a capital letter'],
  ['Abcdefg-', 'Password must have a number'],
  ['Abcdefg-٣', 'Password must have a number'],
  ['Abcdefg2?', 'Password must have a special character'],
  ['Abcde-2', 'Password must be at least 8 characters'],
  ['Abcdef 2', undefined],
])('the new password "%s": %s', (password, fault) => {
  expect(newPassword(password)).toBe(fault);
});

test('the repeated password must be there, and the same', () => {
  const faults = ['', 'Abcdef-2', 'Abcdef-1'].map(repeated => repeatedPassword(repeated, { password: 'Abcdef-1' }));
  expect(faults).toEqual(['Confirm password field is required', 'Passwords do not match', undefined]);
});
