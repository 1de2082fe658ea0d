/*
 * Checks a phone field from three sides: whether a number can exist in its country, how a whole
 * text is read, and what goes out after a series of acts by the donor. For the last, each act is a
 * function from one state of the field to the next. They run in order from `noPhone`, so that each
 * meets the country, digits and home that the one before has left.
 */
import { expect, test } from 'vitest';
import { countryOf } from './countries';
import { canExist, dialled, edited, inCountry, noPhone, type Phone, readPhone } from './phone';

// The digits are read as dialled within the country: a leading 0 belongs to a Saudi number, but
// makes a Qatari one impossible.
test.each([
  ['QA', '33123456', true],
  ['QA', '3312345', false],
  ['QA', '033123456', false],
  ['QA', '', false],
  ['QA', '123', false],
  ['QA', '33123456789', false],
  ['SA', '0501234567', true],
  ['SA', '50123456', false],
  ['DE', '15123456789', true],
  ['DE', '123', false],
  ['GB', '2012345678901', false],
])('a number of %s may be %s: %s', (country, digits, expected) => {
  expect(canExist({ ...noPhone, country, digits })).toBe(expected);
});

/**
 * Both `country` and `home` are Saudi here, which shows what a chosen home changes in the readings
 * below.
 */
const saudi = inCountry(noPhone, countryOf('SA'));

// The field's home is tried first, then Qatar, and the first valid reading wins. "33123456" is no
// Saudi number, so it becomes Qatari even with a Saudi home. When none is valid, the digits are
// kept for the donor to correct: "0501234567" stays whole under QA, and "+999 123", which names no
// country, leaves 999123.
test.each<[text: string, expected: string, field?: Phone]>([
  ['+974 3312-3456', 'QA 33123456'],
  ['0097433123456', 'QA 33123456', saudi],
  ['974 33123456', 'QA 33123456'],
  ['٣٣١٢٣٤٥٦', 'QA 33123456'],
  ['33123456,,12', 'QA 33123456'],
  ['+966 50 123 4567', 'SA 501234567'],
  ['0501234567', 'SA 501234567', saudi],
  // Most donors' own country, whatever was picked before.
  ['33123456', 'QA 33123456', saudi],
  // A number of another country that doesn't say so is not cut to one of this country.
  ['0501234567', 'QA 0501234567'],
  ['+999 123', 'QA 999123'],
  ['*#', 'QA '],
])('%s is read as %s', (text, expected, field = noPhone) => {
  const { country, digits } = readPhone(text, field);
  // With no digits the space still stands, hence the expected "QA " for "*#".
  expect(`${country} ${digits}`).toBe(expected);
});

type Step = (field: Phone) => Phone;
/** One by one. */
const type =
  (text: string): Step =>
  field =>
    Array.from(text).reduce((now, character) => edited(now, now.digits + character), field);
/**
 * Adds nothing new, so `edited` never takes it for a paste. From two digits to one the country
 * stays; when the last digit goes, it falls back to the home.
 */
const erase = (field: Phone): Phone => edited(field, field.digits.slice(0, -1));
/** Over all that stands there. */
const paste =
  (text: string): Step =>
  field =>
    edited(field, text);
/**
 * Goes straight to `readPhone`, so even a short or empty text is read as a whole number; an empty
 * one clears the digits and brings the home country back.
 */
const contact =
  (text: string): Step =>
  field =>
    readPhone(text, field);
/**
 * Keeps the digits and sets country and home together, so a number may be typed before or after
 * its country is chosen.
 */
const choose =
  (iso: string): Step =>
  field =>
    inCountry(field, countryOf(iso));

/**
 * The country is AE but the home remains QA, since the number brought its country along. A next
 * number without a calling code is therefore read as Qatari, which choosing AE by hand would
 * prevent.
 */
const emirati = contact('+971 50 765 4321');

// Pasting "3" over the Emirati number brings one new character, too few for a paste. It is kept as
// typed, and as one digit after nine it sends the country back to QA; the seven digits typed next
// complete 33776614. Erasing one digit and typing another leaves eight or more, so the country
// stays AE. `undefined` stands for a number that can't exist.
test.each<[steps: Step[], sent: string | undefined]>([
  [[paste('+974 3377 6614')], '+974 33776614'],
  [[paste('\u202a+٩٧٤ ٣٣٧٧ ٦٦١٤\u202c')], '+974 33776614'],
  [[type('97433776614')], '+974 33776614'],
  [[type('00966551234567')], '+966 551234567'],
  [[type('+966551234567')], '+966 551234567'],
  [[choose('US'), type('+٤٤٧٤٠٠١٢٣٤٥٦')], '+44 7400123456'],
  // A "+" that was forgotten, and one that slipped in.
  [[paste('966551234567'), paste('+966551234567')], '+966 551234567'],
  [[type('3377+6614')], '+974 33776614'],
  // Germans have shorter numbers, too.
  [[type('+4930123456'), type('78')], '+49 3012345678'],
  // As earlier versions have sent some.
  [[contact('+974 97433776614')], '+974 33776614'],

  [[choose('GB'), type('07911123456')], '+44 7911123456'],
  [[choose('SA'), type('٠٥٥١٢٣٤٥٦٧')], '+966 551234567'],
  [[type('0551234567'), choose('SA')], '+966 551234567'],
  [[choose('IT'), type('0669820000')], '+39 0669820000'],
  [[choose('BS'), type('3571234')], '+1 2423571234'],

  [[type('3377661')], undefined],
  [[paste('+974 123')], undefined],
  [[choose('SA'), type('33776614')], undefined],

  [[emirati, contact('3377 6614')], '+974 33776614'],
  [[emirati, contact('٣٣٧٧ ٦٦١٤')], '+974 33776614'],
  [[emirati, contact(''), type('33776614')], '+974 33776614'],
  [[emirati, paste('3377 6614')], '+974 33776614'],
  [[emirati, paste('3'), type('3776614')], '+974 33776614'],
  [[emirati, ...Array(9).fill(erase), type('33776614')], '+974 33776614'],
  [[emirati, erase, type('2')], '+971 507654322'],
  [[type('+971507654321'), paste('3'), type('3776614')], '+974 33776614'],
  [[choose('AE'), contact('+974 3377 6614'), contact('3377 6614')], '+971 33776614'],
])('what a donor enters goes out as they mean it: %#', (steps, sent) => {
  const field = steps.reduce((now, step) => step(now), noPhone);
  const { mobile, callingCode } = dialled(field);
  // `dialled` gives an answer for impossible numbers too, the bare digits with the country's
  // calling code, so `canExist` has to be asked first.
  expect(canExist(field) ? `+${callingCode} ${mobile}` : undefined).toBe(sent);
});
