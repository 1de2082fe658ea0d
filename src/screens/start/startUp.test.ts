/*
 * Runs `startUp` against a test store and checks which screen it opens, what it keeps on the
 * device and in what order it asks. Cases that run to their end go through `launch`; those that
 * look at a start still under way dispatch it themselves. A second start is played by handing the
 * device contents of the first to a new store.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { isRTL, markRTL } from '../../platform/layoutDirection';
import { createTestStore, type TestParts } from '../../store/testStore';
import { startUp } from './startUp';

const understood = async () => true;
/**
 * As `wait`, a time limit that never runs out; as an answer, a service that stays silent.
 */
const never = () => new Promise<never>(() => {});
/**
 * Despite its name, a kept `isFirstUseNew` marks a donor who was here before: `startUp` asks
 * whether there is a value, not which.
 */
const returning = { isFirstUseNew: 'true', token: 'sealed:t0ken', donorId: 'sealed:4711', tempDonorId: '88' };
/** The last start knew of an advert for this one. */
const expecting = { ...returning, startAdvert: 'true' };
/**
 * Goes before the tabs because it has both a picture and `IsSplashScreen`; without either it would
 * not.
 */
const advert = { StoryId: 31, MobileImageFullUrl: 'https://example.org/advert.png', IsSplashScreen: true, Duration: 5 };

async function launch(parts: TestParts, handshake: () => Promise<boolean> = understood) {
  // `parts` comes last and replaces whole entries: a `kept` given by a test is not merged with
  // another.
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, ...parts });
  const hasStarted = await store.dispatch(startUp(handshake));
  return { ...store, hasStarted, names: store.routes().map(({ name }) => name) };
}

// The direction is state of a module, shared by all tests, so it is put back around each.
beforeEach(() => markRTL(false));
afterEach(() => markRTL(false));

test('a first launch writes the defaults, tells of the installation and asks for the language', async () => {
  const { names, device, reports, getState } = await launch({});
  expect(names).toEqual(['ChooseLanguage']);
  // Compares the full list in order, so a further key written at a first launch fails here.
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
          // Read at the moment of the request: a session restored later would leave no donor here.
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
      'no answer at all, after a start without an advert',
      { kept: { ...returning, startAdvert: 'false' }, api: { CheckNewAds: never, GetHVAppHomePageInfo: never } },
      ['MainPage'],
    ],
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
      { kept: expecting, api: { CheckNewAds: never }, wait: async () => {} },
      ['MainPage'],
    ],
    [
      'a start-up advert in time',
      { kept: expecting, api: { CheckNewAds: async () => advert } },
      ['SplashScreen', 'AdsSplash'],
    ],
  ])('%s', async (_name, parts, routes) => {
    const store = createTestStore({ stack: ['SplashScreen'], wait: never, kept: returning, ...parts });
    // Not awaited, because `startUp` goes on waiting for the advert after the tabs have opened,
    // and with a silent service it never ends. A reset leaves one route, while the advert is put
    // on top of the launch picture.
    void store.dispatch(startUp(understood));
    await vi.waitFor(() => expect(store.routes().map(({ name }) => name)).toEqual(routes));
  });

  test('a start-up advert that comes too late is new to the next start, which waits for it', async () => {
    let answer = (_advert: object) => {};
    const api = { CheckNewAds: () => new Promise<object>(resolve => (answer = resolve)) };
    // "false" means a patience of 0, so the tabs open while the answer is still out.
    const kept = { ...returning, startAdvert: 'false' };
    const first = createTestStore({ stack: ['SplashScreen'], wait: never, kept, api });
    const started = first.dispatch(startUp(understood));
    await vi.waitFor(() => expect(first.routes()).toEqual([{ name: 'MainPage' }]));
    answer(advert);
    await started;
    // The late advert belongs before the tabs, so it is not shown over them; the device just notes
    // "true" for the next start.
    expect(first.getState().main.newAdsPopUpData).toBeNull();

    const { routes } = await launch({
      kept: Object.fromEntries(first.device),
      api: { CheckNewAds: async () => advert },
    });
    expect(routes().at(-1)).toMatchObject({ name: 'AdsSplash', params: { firstTimeAd: true } });
  });

  test('shows the home page of the last time until the new one comes', async () => {
    const home = (name: string) => ({
      AppInitialInfo: { Data: { GeneralData: {} } },
      UrgentHelpProjects: [{ ItemId: 7 }],
      DonationClassifications: [{ DonationClassificationName: name, DonationCategories: [] }],
    });
    const names = ({ getState }: Pick<ReturnType<typeof createTestStore>, 'getState'>) =>
      getState().main.mainList.map(({ DonationClassificationName }) => DonationClassificationName);
    const first = await launch({
      kept: returning,
      api: { GetHVAppHomePageInfo: async () => home('old') },
      wait: async () => {},
    });
    // `startUp` doesn't wait for the home page, so it may be kept after `launch` is over.
    await vi.waitFor(() => expect(first.device.get('homeEn')).toBeDefined());
    // `ItemId` occurs in the urgent project alone, so its absence shows that those projects are
    // not kept.
    expect(first.device.get('homeEn')).not.toContain('ItemId');

    let answer = (_page: object) => {};
    const api = { GetHVAppHomePageInfo: () => new Promise<object>(resolve => (answer = resolve)) };
    const second = await launch({ kept: Object.fromEntries(first.device), api });
    // The new page is still unanswered here, so "old" can come from nowhere but the device.
    expect([second.names, names(second)]).toEqual([['MainPage'], ['old']]);
    answer(home('new'));
    await vi.waitFor(() => expect(names(second)).toEqual(['new']));
  });

  test.each([
    ['AdsIdEn', '31', false],
    ['AdsIdEn', '30', true],
    ['AdsIdAr', '31', true],
  ])('knows by the id of the active language whether the advert is new: %s %s', async (key, id, firstTimeAd) => {
    // The advert has id 31. Kept as the English id it is known, 30 makes it new, and an Arabic 31
    // doesn't count while the layout runs left to right.
    const kept = { ...expecting, [key]: id };
    const { routes } = await launch({ kept, api: { CheckNewAds: async () => advert } });
    expect(routes().at(-1)?.params).toMatchObject({ firstTimeAd, Duration: 5 });
  });
});

test('the home page is asked for while fonts are still on their way; the first screen waits for them', async () => {
  const asked: string[] = [];
  const api = { GetHVAppHomePageInfo: async () => void asked.push('home') };
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, kept: returning, api });
  let arrive = () => {};
  // The promise stands for the fonts; its executor runs at once, so `arrive` is set before it is
  // called below.
  const started = store.dispatch(startUp(understood, new Promise<void>(resolve => (arrive = resolve))));
  await vi.waitFor(() => expect(asked).toEqual(['home']));
  expect(store.routes()[0]?.name).toBe('SplashScreen');
  arrive();
  await started;
  expect(store.routes()[0]?.name).toBe('MainPage');
});

test.each([
  ['en', {}],
  ['en', { installed: 'true' }],
  ['ar', {}],
])(
  'a layout that runs against the chosen language (%s) restarts the app, before any request: %o',
  async (language, kept) => {
    // Sets the layout against the language: right to left for English, left to right for Arabic.
    markRTL(language === 'en');
    const { names, reports } = await launch({ kept: { ...returning, ...kept, language } }, never);
    // `isRTL` is a live import, so it shows the direction that the switch of language has set.
    expect(isRTL).toBe(language === 'ar');
    // The exact list proves that the restart was the one thing reported.
    expect(reports).toEqual([['restart']]);
    expect(names).toEqual(['SplashScreen']);
  },
);

test('where Arabic does not last, the app starts all the same', async () => {
  // With `installed` kept, Arabic in a left-to-right layout no longer calls for a restart, which
  // could otherwise repeat at every start.
  const { names } = await launch({ kept: { ...returning, language: 'ar', installed: 'true' }, wait: async () => {} });
  expect(names).toEqual(['MainPage']);
});

test.each<[string, TestParts, () => Promise<boolean>]>([
  ['a refused handshake', {}, async () => false],
  ['a broken handshake', {}, async () => Promise.reject(new Error('down'))],
])('%s can be tried again, and is never taken for a first launch', async (_name, parts, handshake) => {
  const { hasStarted, names, device } = await launch(parts, handshake);
  expect(hasStarted).toBe(false);
  expect(names).toEqual(['SplashScreen']);
  // The defaults are written after the handshake, so a failed one leaves the device empty and the
  // next try is still a first launch.
  expect(device.size).toBe(0);
});

test('a device whose store cannot be read is asked again, not greeted as new', async () => {
  const store = createTestStore({ stack: ['SplashScreen'], wait: never, kept: returning });
  // Replaced before the start, which is why `launch` doesn't serve here. Were a failed read taken
  // for an empty one, this donor would be asked for a language again.
  store.device.get = () => {
    throw new Error('locked');
  };
  expect(await store.dispatch(startUp(understood))).toBe(false);
  expect(store.routes()).toEqual([{ name: 'SplashScreen' }]);
});
