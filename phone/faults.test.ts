/*
 * Runs one-line apps on a whole phone and compares the faults that gather in `device.faults`. Each
 * line becomes a bundle with a source map in a temporary folder, `startPhone` runs it, and the
 * phone is closed once a fault or a closing sound has shown that the line was reached. The tests
 * share one bundle path, so they must run one after another.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, inject, test, vi } from 'vitest';
import type { Device } from './device';
import { timeLeft } from './patience';
import { startPhone } from './phone';

const folder = mkdtempSync(join(tmpdir(), 'phone-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** Runs one line as an app of its own, and tells its faults. */
async function faultsOf(line: string): Promise<string[]> {
  const bundle = join(folder, 'app.js');
  // The sound is the sign that the line ran to its end: without it a line that causes no fault
  // would wait until time runs out.
  writeFileSync(bundle, `${line}\nnativeModuleProxy.SoundManager.playTouchSound()`);
  writeFileSync(
    `${bundle}.map`,
    JSON.stringify({ version: 3, sources: ['/src/page.ts'], names: [], mappings: 'AAAA' }),
  );
  const device = { os: 'android', keyChain: new Map(), calls: [] as string[], faults: [] as string[] } as Device;
  const phone = startPhone(device, bundle, inject('sides').plain.android);
  await vi.waitUntil(
    () => device.faults.length > 0 || device.calls.includes('SoundManager.playTouchSound'),
    timeLeft(),
  );
  // The sound can end the wait before a rejected promise is reported, so the phone stays open for
  // one more turn of the event loop.
  await new Promise(setImmediate);
  phone.close();
  return device.faults;
}

const view = (name: string, props = '{}') => `nativeFabricUIManager.createNode(1, '${name}', 1, ${props}, {})`;

// A `catch` in the app must not hide a fault. The 30 comparisons pass the limit of 20, yet are
// told once, as the count is compared for equality.
test.each([
  ["try { nativeModuleProxy.ToastAndroid.shout('Hello') } catch {}", 'This phone has no ToastAndroid.shout'],
  ["try { nativeModuleProxy.ToastAndroid?.shout('Hello') } catch {}", 'This phone has no ToastAndroid.shout'],
  ["try { nativeModuleProxy.LinkingManager.openURL('/') } catch {}", 'This phone has no module LinkingManager'],
  ['nativeModuleProxy.ToastAndroid.show(5, 0)', 'ToastAndroid.show: argument 1 is 5, must be a string'],
  [
    "for (const name of Array(30).fill('a')) name.localeCompare('b', 'en')",
    'Rows are sorted or written with a locale each: one serves them all',
  ],
  ["nativeModuleProxy.ToastAndroid.show('Hello')", 'ToastAndroid.show: got 1 arguments, takes 2'],
  [
    'expo.modules.ExpoSecureStore.getValueWithKeyAsync(null, {})',
    'ExpoSecureStore.getValueWithKeyAsync: argument 1 is null, must be a string',
  ],
  ["Promise.reject(new Error('Lost'))", 'Lost'],
  ["setTimeout(() => { throw new Error('Late') })", 'Late'],
  [
    `nativeFabricUIManager.appendChild(${view('RCTView')}, ${view('RCTRawText', "{ text: 'Hello' }")})`,
    '"Hello" stands outside of any text',
  ],
])('a phone tells of the fault in %s', async (line, fault) => {
  expect(await faultsOf(line)).toEqual([`Error: ${fault}\n    at /src/page.ts:1`]);
});

// What counts as use is a dot or a bracket right after the name. Here `||` follows the first name
// and the line ends after the second.
test('to ask whether a phone has something is no fault', async () => {
  expect(await faultsOf('nativeModuleProxy.LinkingManager || nativeModuleProxy.ToastAndroid.shout')).toEqual([]);
});
