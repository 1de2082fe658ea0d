import { expect, test, vi } from 'vitest';
import { wait } from '../platform/wait';
import { createCaptcha } from './captcha';

const never = () => new Promise<never>(() => {});
const client = { execute: async (action: string) => `${action} by a person` };

test('a press waits for the captcha that is on its way, and the next one has it fetched again after a failure', async () => {
  let arrive = (_client: typeof client) => {};
  const fetchClient = vi
    .fn<() => Promise<typeof client>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockReturnValueOnce(new Promise(resolve => (arrive = resolve)));
  const { ready, generateToken } = createCaptcha(fetchClient, never);
  expect(await ready()).toBe(false);

  const tokens = Promise.all([generateToken('submit'), generateToken('submit')]);
  arrive(client);
  expect(await tokens).toEqual(['submit by a person', 'submit by a person']);
  expect(fetchClient).toHaveBeenCalledTimes(2);
});

test.each([
  ['can’t be had', async () => Promise.reject(new Error('blocked'))],
  ['never comes', never],
  ['gives no token', async () => ({ execute: async () => Promise.reject(new Error('offline')) })],
  ['never gives a token', async () => ({ execute: never })],
])('nobody waits for ever for a captcha that %s', async (_what, fetchClient) => {
  expect(await createCaptcha(fetchClient, () => wait(0)).generateToken('submit')).toBeUndefined();
});
