import { expect, test } from 'vitest';
import { canExist, hasPhoneForm, noPhone } from './phone';

test.each([
  ['974', '33123456', true],
  ['974', '3312345', false],
  ['974', '033123456', false],
  ['966', '0501234567', true],
  ['966', '50123456', false],
  ['49', '15123456789', true],
  ['49', '123', false],
  ['44', '2012345678901', false],
])('a number of +%s may be %s: %s', (callingCode, number, expected) => {
  expect(canExist({ ...noPhone, callingCode, number })).toBe(expected);
});

test('the form of a number counts its calling code in', () => {
  const forms = ['', '33', '333', '33123456', '33123456789', '331234567890'].map(number =>
    hasPhoneForm({ ...noPhone, number }),
  );
  expect(forms).toEqual([false, false, true, true, true, false]);
});
