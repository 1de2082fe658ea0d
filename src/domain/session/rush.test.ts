import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { http } from '../../platform/http';
import { wait } from '../../platform/wait';
import { createCiphers } from '../../services/ciphers';
import { createTrustedServices } from '../../services/handshake';
import { settings } from '../../settings';
import { createTestStore, homeInfo } from '../../store/testStore';
import { askForHome, waitForHome } from './homeRequest';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const ciphers = createCiphers(settings);
const handshake = { Data: ciphers.encryptString('one,two,AppKey=three,more') };

/** Answers one request after the other, those that nobody waits for any more, too. */
function busyService(answersInSecond: number) {
  const queue: (() => void)[] = [];
  let asked = 0;
  vi.stubGlobal('fetch', (address: string) => {
    asked++;
    const text = JSON.stringify(address.includes('Getappinfo') ? handshake : homeInfo);
    const headers = new Headers({ date: new Date().toUTCString() });
    return new Promise(resolve => queue.push(() => resolve({ status: 200, headers, text: async () => text })));
  });
  setInterval(() => queue.shift()?.(), SECOND / answersInSecond);
  return { asked: () => asked };
}

/** Opens the app, and tells whether home has come. Who is impatient asks for it every ten seconds, too. */
function openApp(isImpatient: boolean): () => boolean {
  const device = { isRTL: false, os: 'android' as const, version: '1', model: 'Phone', getUniqueId: async () => 'one' };
  const parts = { http, device, settings, ciphers, clock: Date.now, random: Math.random };
  const store = createTestStore({
    wait,
    connect: session => createTrustedServices({ ...parts, session }).webServices,
  });
  void store.dispatch(waitForHome());
  const isThere = () => Boolean(store.getState().globalData.isKnown);
  if (isImpatient) setInterval(() => isThere() || void store.dispatch(askForHome()), 10 * SECOND);
  return isThere;
}

/** Time jumps; what one moment brings about comes before the next. */
async function pass(time: number) {
  for (let passed = 0; passed < time; passed += SECOND / 10) {
    vi.advanceTimersByTime(SECOND / 10);
    await new Promise(setImmediate);
  }
}

beforeEach(
  () => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] }),
);
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('hundreds who open the app at once all get their home page from a busy service, which none asks often', async () => {
  const phones = 300;
  const service = busyService(6);
  const opened: (() => boolean)[] = [];
  for (let phone = 0; phone < phones; phone++)
    setTimeout(() => opened.push(openApp(phone % 2 === 0)), (phone / phones) * 20 * SECOND);
  await pass(5 * MINUTE);
  expect(opened.filter(isThere => isThere())).toHaveLength(phones);
  expect(service.asked()).toBeLessThan(3 * phones);
});
