/*
 * Pins how dotted version texts compare and how each system's update switch is read.
 */
import { expect, test } from 'vitest';
import { isNewer, mustUpdate } from './versions';

// Missing places count as 0, so '1.9' equals '1.9.0'. A part without a leading number is 0 too:
// 'Varies with device' becomes [0] and loses to 1.0.0.
test.each([
  ['1.10.0', '1.9.4', true],
  ['2', '1.9.9', true],
  ['1.9.4', '1.9.4', false],
  ['1.9', '1.9.0', false],
  ['1.8.9', '1.9.0', false],
  ['Varies with device', '1.0.0', false],
])('%s is newer than %s: %s', (published, installed, newer) => {
  expect(isNewer(published, installed)).toBe(newer);
});

test('each system has a switch of its own, a text or a number', () => {
  const general = { HV_IOS_Mobile_Must_Update: 1 as unknown as string, HV_Android_Mobile_Must_Update: '0' };
  expect([mustUpdate(general, 'ios'), mustUpdate(general, 'android'), mustUpdate({}, 'ios')]).toEqual([
    true,
    false,
    false,
  ]);
});
