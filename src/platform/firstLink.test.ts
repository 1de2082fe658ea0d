import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

const link = 'halvera://receipt/77/card/250';

test('the link that started the app is followed once, however often the app restarts', async () => {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  });
  const start = (search = `?link=${link}`) => {
    vi.resetModules();
    vi.stubGlobal('window', { location: { search } });
    return import('./firstLink');
  };

  // A new donor chooses a language before any page can follow the link.
  const first = await start();
  await first.keepFollowedLink();
  const followed: (string | null)[] = [];
  for (const _restart of [1, 2, 3]) {
    const app = await start();
    followed.push(await app.takeFirstLink());
    await app.keepFollowedLink();
  }
  expect(followed).toEqual([link, null, null]);

  const other = await start('?link=halvera://Gift');
  expect(await other.takeFirstLink()).toBe('halvera://Gift');
  // The phone has closed the app meanwhile: who taps the link again wants to see it again.
  const later = await start();
  expect(await later.takeFirstLink()).toBe(link);
});
