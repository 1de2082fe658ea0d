import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { isRTL, markRTL } from '../../platform/layoutDirection';
import type { Connection } from '../../platform/network';
import { createTestStore, type TestParts } from '../../store/testStore';
import { onReconnection, startUp } from './startUp';

const understood = async () => true;
const never = () => new Promise<never>(() => {});
const returning = { isFirstUseNew: 'true', token: 'sealed:t0ken', donorId: 'sealed:4711', tempDonorId: '88' };
const advert = { StoryId: 31, MobileImageFullUrl: 'https://example.org/advert.png', IsSplashScreen: true, Duration: 5 };

async function launch(parts: TestParts, handshake: () => Promise<boolean> = understood) {
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, ...parts });
  const hasStarted = await store.dispatch(startUp(handshake));
  return { ...store, hasStarted, names: store.routes().map(({ name }) => name) };
}

beforeEach(() => markRTL(false));
afterEach(() => markRTL(false));

test('a first launch writes the defaults, tells of the installation and asks for the language', async () => {
  const { names, device, reports, getState } = await launch({});
  expect(names).toEqual(['ChooseLanguage']);
  expect([...device.keys()]).toEqual([
    'isFirstUseNew',
    'SHOW_NOTIFICATION_INDICATOR',
    'ENABLE_LOGIN_BY_FACEID',
    'ENABLE_LOGIN_BY_FINGERPRINT',
    'SMS_OPT_IN',
    'EMAIL_OPT_IN',
  ]);
  expect(reports).toContainEqual([
    'marketing.logEvent',
    'app_install',
    expect.objectContaining({ device_type: 'android' }),
  ]);
  expect(getState().auth.callingCode).toBeNull();
});

describe('a later launch', () => {
  test('restores the session before it asks for the home page', async () => {
    let donorAtHome: unknown;
    const store = createTestStore({
      stack: ['SplashScreen'],
      wait: never,
      kept: returning,
      api: {
        GetHVAppHomePageInfo: async () => {
          donorAtHome = store.getState().auth.donorId;
        },
      },
    });
    await store.dispatch(startUp(understood));
    expect(donorAtHome).toBe('4711');
    expect(store.getState().auth).toMatchObject({ token: 't0ken', tempDonorId: '88' });
  });

  test.each<[string, TestParts, unknown]>([
    ['no advert', {}, ['MainPage']],
    [
      'an advert for the home tab',
      { api: { CheckNewAds: async () => ({ ...advert, IsSplashScreen: false }) } },
      ['MainPage'],
    ],
    [
      'a failed look for adverts',
      { api: { CheckNewAds: async () => Promise.reject(new Error('down')) } },
      ['MainPage'],
    ],
    [
      'an advert that takes too long',
      { api: { CheckNewAds: never }, wait: async limit => void (limit < 20_000 || (await never())) },
      ['MainPage'],
    ],
    ['a start-up advert', { api: { CheckNewAds: async () => advert } }, ['SplashScreen', 'AdsSplash']],
  ])('%s', async (_name, parts, routes) => {
    expect((await launch({ kept: returning, ...parts })).names).toEqual(routes);
  });

  test.each([
    ['AdsIdEn', '31', false],
    ['AdsIdEn', '30', true],
    ['AdsIdAr', '31', true],
  ])('knows by the id of the active language whether the advert is new: %s %s', async (key, id, firstTimeAd) => {
    const kept = { ...returning, [key]: id };
    const { routes } = await launch({ kept, api: { CheckNewAds: async () => advert } });
    expect(routes().at(-1)?.params).toMatchObject({ firstTimeAd, Duration: 5 });
  });
});

test('the home page is asked for while fonts and code are still on their way; the first screen waits for them', async () => {
  const asked: string[] = [];
  const api = { GetHVAppHomePageInfo: async () => void asked.push('home') };
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, kept: returning, api });
  let arrive = () => {};
  const started = store.dispatch(startUp(understood, new Promise<void>(resolve => (arrive = resolve))));
  await vi.waitFor(() => expect(asked).toEqual(['home']));
  expect(store.routes()[0]?.name).toBe('SplashScreen');
  arrive();
  await started;
  expect(store.routes()[0]?.name).toBe('MainPage');
});

test('English chosen while the layout still runs from right to left restarts the app, before any request', async () => {
  markRTL(true);
  const { names, reports } = await launch({ kept: { ...returning, language: 'en' } }, never);
  expect(isRTL).toBe(false);
  expect(reports).toEqual([['restart']]);
  expect(names).toEqual(['SplashScreen']);
});

test.each<[string, TestParts, () => Promise<boolean>]>([
  ['a refused handshake', {}, async () => false],
  ['a broken handshake', {}, async () => Promise.reject(new Error('down'))],
  ['a handshake without end', { wait: async () => {} }, never],
])('%s can be tried again, and is never taken for a first launch', async (_name, parts, handshake) => {
  const { hasStarted, names, device } = await launch(parts, handshake);
  expect(hasStarted).toBe(false);
  expect(names).toEqual(['SplashScreen']);
  expect(device.size).toBe(0);
});

test('a device whose store cannot be read is asked again, not greeted as new', async () => {
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, kept: returning });
  store.device.get = () => {
    throw new Error('locked');
  };
  expect(await store.dispatch(startUp(understood))).toBe(false);
  expect(store.routes()).toEqual([{ name: 'SplashScreen' }]);
});

test.each<[Connection[], number]>([
  [['connected', 'connected'], 0],
  [['unknown', 'connected', 'unknown', 'connected'], 0],
  [['disconnected', 'connected', 'connected'], 1],
  [['disconnected', 'unknown', 'connected'], 1],
])('%s restarts %i times', (connections, times) => {
  let restarts = 0;
  const hear = onReconnection(() => restarts++);
  for (const connection of connections) hear(connection);
  expect(restarts).toBe(times);
});
