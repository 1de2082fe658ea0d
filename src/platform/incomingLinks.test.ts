/*
 * Tests how a link reaches its page through restarts, lost connections and redraws, with fake
 * timers, a Map behind localStorage and a bare EventTarget as the window. Starting the app imports
 * the module afresh, so what it held in memory is gone, while the Map carries over what keepLinks
 * wrote. Opened links are collected in order, which shows both a lost link and one that opens
 * twice.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/**
 * Survives vi.resetModules, which is how one start hands its links to the next.
 */
const kept = new Map<string, string>();

beforeEach(() => {
  vi.useFakeTimers();
  kept.clear();
  vi.stubGlobal('navigator', { onLine: true });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** The app on a phone that has opened it by a link, or by none. */
async function start(first = '') {
  // Without this, the import below would give back the loaded module, with its waiting link still
  // in memory.
  vi.resetModules();
  vi.stubGlobal('window', Object.assign(new EventTarget(), { location: { search: first && `?link=${first}` } }));
  const links = await import('./incomingLinks');
  const opened: string[] = [];
  let end = links.hearLinks();
  return {
    opened,
    tap: (link: string) => window.dispatchEvent(new CustomEvent('halvera:link', { detail: link })),
    connect(onLine: boolean) {
      vi.stubGlobal('navigator', { onLine });
      window.dispatchEvent(new Event(onLine ? 'online' : 'offline'));
    },
    async showTabs() {
      const close = links.openLinksWith(({ link }) => opened.push(link));
      // The opener is set by a timer of 200 ms; the async form also lets the promises of the first
      // read settle.
      await vi.advanceTimersByTimeAsync(200);
      return close;
    },
    /** Android ends the app's window, and draws it anew. */
    drawAnew(link: string) {
      // Ends the old subscriptions first, or one tap would be heard twice. The module is not reset
      // here, so its state stays.
      end();
      window.location.search = link && `?link=${link}`;
      end = links.hearLinks();
    },
    keepLinks: links.keepLinks,
  };
}

test('the last link that comes before the tabs waits for them, through a restart too, and opens once', async () => {
  let app = await start('halvera://Cart');
  // Lets the first read finish before the tap: coming later, Cart would replace Gift as the link
  // that waits.
  await vi.advanceTimersByTimeAsync(0);
  app.tap('halvera://Gift');
  const opened: string[][] = [];
  for (const _restart of [1, 2]) {
    await app.keepLinks();
    app = await start('halvera://Cart');
    await app.showTabs();
    opened.push(app.opened);
  }
  expect(opened).toEqual([['halvera://Gift'], []]);
});

test('the link that opened the app is followed once, however often the app restarts', async () => {
  let app = await start('halvera://Cart');
  await vi.advanceTimersByTimeAsync(0);
  const opened: string[][] = [];
  for (const _restart of [1, 2, 3]) {
    await app.keepLinks();
    app = await start('halvera://Cart');
    await app.showTabs();
    opened.push(app.opened);
  }
  expect(opened).toEqual([['halvera://Cart'], [], []]);
  // The phone has closed the app meanwhile: who taps the link again wants to see it again.
  for (const link of ['halvera://Gift', 'halvera://Cart']) {
    // The start before has removed what it read, and keepLinks has not run since, so even Cart
    // counts as new.
    app = await start(link);
    await app.showTabs();
    expect(app.opened).toEqual([link]);
  }
});

test('a link that is tapped without a connection opens when there is one', async () => {
  const app = await start();
  await app.showTabs();
  app.connect(false);
  app.tap('halvera://Cart');
  expect(app.opened).toEqual([]);
  app.connect(true);
  // A second event finds nothing waiting, because the link is cleared before it is opened.
  app.connect(true);
  expect(app.opened).toEqual(['halvera://Cart']);
});

test('each time that the app is drawn, the link that has opened it is read', async () => {
  const app = await start('halvera://Cart');
  for (const link of ['halvera://Cart', 'halvera://Gift', 'halvera://Gift', '']) {
    const close = await app.showTabs();
    close();
    app.drawAnew(link);
  }
  await app.showTabs();
  expect(app.opened).toEqual(['halvera://Cart', 'halvera://Cart', 'halvera://Gift', 'halvera://Gift']);
});
