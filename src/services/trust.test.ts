import { expect, test, vi } from 'vitest';
import { createTrust } from './trust';

const never = () => new Promise<never>(() => {});

test('one handshake serves everybody; one that failed is tried again by the next who needs it', async () => {
  const shakeHands = vi
    .fn<() => Promise<boolean>>()
    .mockResolvedValueOnce(false)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue(true);
  const { proof } = createTrust(shakeHands, never);
  expect(await Promise.all([proof(), proof()])).toEqual([false, false]);
  expect([await proof(), await proof(), await proof()]).toEqual([false, true, true]);
  expect(shakeHands).toHaveBeenCalledTimes(3);
});

/** Handshakes that the test answers, and a patience that it ends. */
function slowService() {
  const answers: ((keys: string) => void)[] = [];
  const kept: string[] = [];
  let giveUp = () => {};
  const trust = createTrust(
    async isOvertaken => {
      const keys = await new Promise<string>(resolve => answers.push(resolve));
      if (!isOvertaken()) kept.push(keys);
      return keys;
    },
    () => new Promise(resolve => (giveUp = resolve)),
  );
  return { ...trust, kept, giveUp: () => giveUp(), answer: (at: number, keys: string) => answers[at]?.(keys) };
}

test('an answer that comes after the patience counts, also for who has asked anew; one from before it never does', async () => {
  const { proof, kept, giveUp, answer } = slowService();
  const early = proof();
  giveUp();
  expect(await early).toBe(false);
  const [second, third] = [proof(), proof()];
  answer(0, 'first');
  expect(await Promise.all([second, third, proof()])).toEqual(['first', 'first', 'first']);
  answer(1, 'second');
  await Promise.resolve();
  expect(kept).toEqual(['first', 'second']);
});

test('after a refusal only a newer answer counts, however late; until it has failed, the others go on', async () => {
  const { proof, newProof, kept, giveUp, answer } = slowService();
  const early = proof();
  giveUp();
  await early;
  const known = proof();
  answer(1, 'old');
  await known;

  const renewed = newProof();
  answer(0, 'older');
  expect(await proof()).toBe('old');
  giveUp();
  expect(await renewed).toBe(false);
  const waiting = [proof(), newProof()];
  answer(2, 'new');
  expect(await Promise.all(waiting)).toEqual(['new', 'new']);
  expect(kept).toEqual(['old', 'new']);
});
