import { expect, test } from 'vitest';
import { canExist, hasPhoneForm, noPhone, type Phone, readPhone } from './phone';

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

const saudi = { country: 'SA', callingCode: '966', number: '' };

test.each<[text: string, expected: string, field?: Phone]>([
  ['+974 3312-3456', 'QA 974 33123456'],
  ['0097433123456', 'QA 974 33123456', saudi],
  ['974 33123456', 'QA 974 33123456'],
  ['٣٣١٢٣٤٥٦', 'QA 974 33123456'],
  ['33123456,,12', 'QA 974 33123456'],
  ['+966 50 123 4567', 'SA 966 501234567'],
  ['0501234567', 'SA 966 501234567', saudi],
  // Most donors' own country, whatever was picked before.
  ['33123456', 'QA 974 33123456', saudi],
  // A number of another country that doesn't say so is not cut to one of this country.
  ['0501234567', 'QA 974 501234567'],
  ['+999 123', 'QA 974 999123'],
  ['*#', 'QA 974 '],
])('%s is read as %s', (text, expected, field = noPhone) => {
  const { country, callingCode, number } = readPhone(text, field);
  expect(`${country} ${callingCode} ${number}`).toBe(expected);
});
