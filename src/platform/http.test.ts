import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type HttpRequest, http } from './http';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const after = <Value>(milliseconds: number, value: Value) =>
  new Promise<Value>(answer => setTimeout(() => answer(value), milliseconds));

const never = Number.POSITIVE_INFINITY;

test.each([
  ['is repeated once', { isRepeatable: true }, 1, 'read', 2],
  ['fails when it breaks again', { isRepeatable: true }, 2, 'broken', 2],
  ['is never repeated when it may have acted', {}, 1, 'broken', 1],
])('a request whose connection breaks %s', async (_what, request, breaks, outcome, times) => {
  const fetch = vi.fn(async () => ({ status: 200, text: async () => 'read' }));
  for (let time = 0; time < breaks; time++) fetch.mockRejectedValueOnce(new TypeError('broken'));
  vi.stubGlobal('fetch', fetch);
  const told = http('a', { method: 'GET', headers: {}, ...request }).then(
    reply => reply.text(),
    error => error.message,
  );
  await vi.advanceTimersByTimeAsync(1000);
  expect(await told).toBe(outcome);
  expect(fetch).toHaveBeenCalledTimes(times);
});

test.each<[string, Partial<HttpRequest>, head: number, body: number, outcome: string]>([
  ['that says nothing fails what reads', {}, never, 0, 'The service does not answer'],
  ['that says nothing fails what posts', { method: 'POST' }, never, 0, 'The service does not answer'],
  ['that never comes to an end fails, too', {}, 10, never, 'The service does not answer'],
  ['that takes its time is heard by a patient request', { patience: 900_000 }, 80_000, 10_000, 'paid'],
])('a service %s', async (_what, request, head, body, outcome) => {
  const signals: AbortSignal[] = [];
  vi.stubGlobal('fetch', async (_address: string, { signal }: { signal: AbortSignal }) => {
    signals.push(signal);
    const text = () => (body === never ? new Promise(() => {}) : after(body, 'paid'));
    return head === never ? new Promise(() => {}) : after(head, { status: 200, text });
  });
  const told = http('a', { method: 'GET', headers: {}, ...request }).then(
    reply => reply.text(),
    error => error.message,
  );
  await vi.advanceTimersByTimeAsync(90_000);
  expect(await told).toBe(outcome);
  // A silent connection is given up: phones keep few of them open.
  expect(signals[0]?.aborted).toBe(outcome !== 'paid');
});
