/*
 * Pins down when a guest may pay without an account. The first table tests the basket alone; the
 * second test adds the caller's word, the amount, the route below and the earlier offer, and so
 * fixes which of them wins.
 */
import { expect, test } from 'vitest';
import { offersSkip, shouldEnableSkipLogin } from './loginHub';

const general = (Amount: number) => ({ PaidThroughId: 3 as const, Amount });
/**
 * The maximum itself is still allowed: 50 + 49 = 99 passes and 50 + 50 = 100 doesn't. 99.9 is cut
 * to 99 and passes.
 */
const maximum = 99;

test.each([
  ['an empty basket', [], false],
  ['as much as guests may give', [general(50), general(49)], true],
  ['one riyal more', [general(50), general(50)], false],
  ['parts of a riyal', [general(99.9)], true],
  ['a line that goes on', [{ ...general(5), IsRecurrent: true }], false],
  ['a project', [{ PaidThroughId: 4 as const, Amount: 5 }], false],
  ['a sponsorship', [{ PaidThroughId: 1 as const, Amount: 5 }], false],
  ['seasonal causes of any amount', [{ PaidThroughId: 6 as const, Amount: 5000 }], true],
  ['an amount that is no number', [general(Number.NaN)], false],
])('a guest may pay for %s: %#', (_basket, lines, expected) => {
  expect(shouldEnableSkipLogin(lines, maximum)).toBe(expected);
});

test('the hub offers to skip only what a guest may pay', () => {
  // Each case changes only what it names, so the basket is empty and nothing was offered before
  // unless the case says otherwise.
  const question = { maximum, lines: [], below: 'CartPage1', wasOffered: false };
  const offers = (changes: Partial<Parameters<typeof offersSkip>[0]>) =>
    offersSkip({ ...question, params: {}, ...changes });

  expect(offers({ params: { isSkip: true, amount: 98 } })).toBe(true);
  // At exactly the maximum isSkip no longer settles it. With no lines the earlier offer counts,
  // here false; in the next case a line of 99 allows it.
  expect(offers({ params: { isSkip: true, amount: 99 } })).toBe(false);
  expect(offers({ params: { isSkip: true, amount: 99 }, lines: [general(99)] })).toBe(true);
  // An amount above the maximum refuses before lines or the earlier offer are looked at.
  expect(offers({ params: { amount: 500 }, lines: [general(50)], wasOffered: true })).toBe(false);
  expect(offers({ lines: [general(50)] })).toBe(true);
  expect(offers({ params: { isSkip: false, amount: 50 }, lines: [general(50)], wasOffered: true })).toBe(false);
  expect(offers({ lines: [general(50)], below: 'MainPage' })).toBe(false);
  // Seasonal causes add nothing to the sum, yet without a known maximum even a sum of 0 is
  // refused.
  expect(offers({ lines: [{ PaidThroughId: 6 as const, Amount: 50 }], maximum: undefined })).toBe(false);
  expect(offers({ wasOffered: true })).toBe(true);
});
