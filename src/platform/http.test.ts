import { afterEach, expect, test, vi } from 'vitest';
import { http } from './http';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a service that says nothing fails what only reads; a payment’s late answer still counts', async () => {
  vi.useFakeTimers();
  const late = { status: 200, text: async () => 'paid' };
  vi.stubGlobal('fetch', () => new Promise(answer => setTimeout(() => answer(late), 90_000)));
  const reading = http('a', { method: 'GET', headers: {} }).catch(() => 'failed');
  const paying = http('a', { method: 'POST', headers: {} });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await reading).toBe('failed');
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await paying).toBe(late);
});
