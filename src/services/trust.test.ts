import { expect, test, vi } from 'vitest';
import { createTrust } from './trust';

const never = () => new Promise<never>(() => {});

test('one handshake serves everybody; one that failed is tried again by the next who needs it', async () => {
  const shakeHands = vi
    .fn<() => Promise<boolean>>()
    .mockResolvedValueOnce(false)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue(true);
  const isTrusted = createTrust(shakeHands, never);
  expect(await Promise.all([isTrusted(), isTrusted()])).toEqual([false, false]);
  expect([await isTrusted(), await isTrusted(), await isTrusted()]).toEqual([false, true, true]);
  expect(shakeHands).toHaveBeenCalledTimes(3);
});

test('a handshake without end is given up', async () => {
  const isTrusted = createTrust(never, async () => {});
  expect(await isTrusted()).toBe(false);
});
