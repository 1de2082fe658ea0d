import { setTimeout as wait } from 'node:timers/promises';
import type { Place } from '../src/platform/map/place';
import type { Device } from './device';
import { INSETS, SIZE } from './layout';
import type { Answers } from './modules';
import { answerPage } from './pageQuestions';
import type { Questions } from './questions';
import { reactNative, type Tools } from './reactNative';

/* What a phone answers where "nothing" of the right type won't do. A page with another device service adds a row. */

/** The donor allows whatever the app asks for, once it has asked, but for what they refuse. */
export function permission({ allowed, refused }: Device, { askByExpo }: Questions, owner: string, method: string) {
  const [, step] = /^(get|request)\w*PermissionsAsync$/.exec(method) ?? [];
  if (!step) return undefined;
  return async () => {
    const granted = step === 'request' ? await askByExpo(owner) : allowed.has(owner);
    const isRefused = refused.has(owner);
    const status = granted ? 'granted' : isRefused ? 'denied' : 'undetermined';
    return { granted, status, canAskAgain: !isRefused, expires: 'never' };
  };
}

/** An iPhone draws Apple's map: the build links no other. */
export const hasView = ({ os }: Device, name: string) => os === 'android' || name !== 'AIRGoogleMap';

const regions = { languageRegionCode: 'QA', regionCode: 'QA', currencyCode: 'QAR' };
const locales = {
  en: { languageTag: 'en-QA', languageCode: 'en', textDirection: 'ltr', ...regions },
  ar: { languageTag: 'ar-QA', languageCode: 'ar', textDirection: 'rtl', ...regions },
};

/** The package for languages forgets, when it first starts, what the app has asked for before. */
export function settleLayout(device: Device) {
  if (!device.hasSettledLayout) device.layout = { forcesRTL: false, allowsRTL: true };
  device.hasSettledLayout = true;
}

/** Android writes the dates of events in the phone's own digits. */
const ownDigits = ({ os, language }: Device, date: string) =>
  os === 'android' && language === 'ar' ? date.replace(/\d/g, digit => '٠١٢٣٤٥٦٧٨٩'[Number(digit)]) : date;

/** A build asks for the service on this address; each test has one of its own. */
const BUILT_IN = 'http://localhost:4600/';

export function servedAt({ service }: Device, address: string): string {
  if (!address.startsWith(BUILT_IN)) throw new Error(`Nothing stands in for ${address}`);
  return address.replace(BUILT_IN, service);
}

/** An iPhone doesn't say what lies behind it. */
export const connectionOf = ({ isOnline, os }: Device) => ({
  type: isOnline ? 'wifi' : 'none',
  isConnected: isOnline,
  ...(os === 'android' && { isInternetReachable: isOnline }),
  details: isOnline ? {} : null,
});

const contacts = [['Sara', '+966 50 123 4567'], ['Grandmother']].map(([givenName, number], id) => ({
  id: `${id}`,
  givenName,
  phones: number ? [{ id: '1', number }] : [],
}));

/** Unasked, Android gives them as they were written down, and an iPhone mostly by their family names. */
const getAllDetails = (_fields: unknown, { sortOrder }: { sortOrder?: string } = {}) =>
  sortOrder === 'givenName' ? contacts.toSorted((one, other) => (one.givenName < other.givenName ? -1 : 1)) : contacts;

interface Request {
  response: { answer?: Response };
  abort: AbortController;
}
type Reply = { answer?: Response };

interface FilmPlayer {
  isMeantToPlay?: boolean;
  state: 'readyToPlay' | 'loading' | 'error';
  emit(event: string, change: object): void;
}

interface SavedFile {
  address: string;
  uri: string;
}

/** What the test makes of an answer on its way. */
async function changed({ changes }: Device, address: string, ask: () => Promise<Response>): Promise<Response> {
  const [, change] = [...changes].find(([part]) => address.includes(part)) ?? [];
  if (!change) return ask();
  // Nothing stands in for what is outside of the charity.
  const text = address.startsWith(BUILT_IN) ? await (await ask()).text() : '';
  return new Response(await change(text));
}

/** A file or a folder that is there. */
const savedFile = {
  created(this: SavedFile, address: string) {
    this.address = address;
  },
  uri(this: SavedFile) {
    return this.address;
  },
  exists: true,
};

/** The classes of the package that draws pictures. */
interface Drawing {
  Context: new () => object;
  Image: new () => object;
}

/** Until it has looked, which takes it a moment, an Android phone doesn't know. */
const unknown = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
const LOOK = 20;

export const answersOf = (tools: Tools): Answers => {
  const { device, later, tell } = tools;
  const calendar: { startDate: string; endDate: string }[] = [];
  let hasLooked = device.os === 'ios';
  let isGoogleKnown = false;
  const links = {
    getInitialURL: () => device.link ?? null,
    /** Other apps open, unless they are missing; this one hears of its own links. */
    openURL(url: string) {
      if (device.refused.has('LinkingManager')) throw new Error(`Unable to open URL: ${url}`);
      device.calls.push(`System.open(${url})`);
      if (url.startsWith('halvera:')) tell('url', { url });
    },
  };
  return {
    ...reactNative(tools),

    RNCAsyncStorage: {
      multiGet: (keys: string[], hear: (errors: null, pairs: unknown[]) => void) =>
        hear(
          null,
          keys.map(key => [key, device.stored.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], hear: (errors: null) => void) {
        for (const [key, value] of pairs) device.stored.set(key, value);
        hear(null);
      },
      multiRemove(keys: string[], hear: (errors: null) => void) {
        for (const key of keys) device.stored.delete(key);
        hear(null);
      },
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: (key: string) => device.keyChain.get(key) ?? null,
      setValueWithKeyAsync: (value: string, key: string) => void device.keyChain.set(key, value),
      deleteValueWithKeyAsync: (key: string) => void device.keyChain.delete(key),
    },
    ExpoLocalAuthentication: {
      isEnrolledAsync: () => device.allowed.has('ExpoLocalAuthentication'),
      supportedAuthenticationTypesAsync: () => [1, 2],
      authenticateAsync: () =>
        device.refused.has('ExpoLocalAuthentication') ? { success: false, error: 'user_cancel' } : { success: true },
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SIZE } } }),
    },
    RNCNetInfo: {
      getCurrentState() {
        if (hasLooked) return connectionOf(device);
        later(() => {
          hasLooked = true;
          tell('netInfo.networkStatusDidChange', connectionOf(device));
        }, LOOK);
        return unknown;
      },
    },
    IntentAndroid: links,
    LinkingManager: links,
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier: answerPage },

    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      androidId: 'a1b2c3d4e5f60718',
      getIosIdForVendorAsync: () => '6F9619FF-8B86-D011-B42D-00C04FC964FF',
    },
    ExpoLocalization: {
      getLocales: () => [locales[device.language]],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Asia/Qatar', uses24hourClock: true, firstWeekday: 1 }],
    },
    ExpoCalendar: {
      getCalendarsAsync: () => [{ id: 'own', accessLevel: 'owner', isPrimary: true }],
      getDefaultCalendarAsync: () => ({ id: 'own' }),
      getEventsAsync: () =>
        calendar.map(event => ({
          ...event,
          startDate: ownDigits(device, event.startDate),
          endDate: ownDigits(device, event.endDate),
        })),
      saveEventAsync: (event: (typeof calendar)[number]) => String(calendar.push(event)),
    },
    ExpoLocation: {
      getLastKnownPositionAsync: () => null,
      getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
        const { accuracy } = device;
        if (accuracy === undefined && mayShowUserSettingsDialog) device.calls.push('System.askForLocation');
        if (accuracy === undefined) throw new Error('Current location is unavailable');
        return { coords: { latitude: 25.2836, longitude: 51.52, accuracy }, timestamp: Date.now() };
      },
    },
    LocationModuleNext: {
      geocode() {
        if (device.refused.has('LocationModuleNext')) throw new Error('The geocoding service could not be reached');
        return [{ coordinates: { latitude: 25.3172, longitude: 51.534 }, formattedAddress: 'Corniche, Doha' }];
      },
      reverseGeocode: ({ latitude, longitude }: Place) => [
        { coordinates: { latitude, longitude }, formattedAddress: 'Al Corniche Street, West Bay, Doha' },
      ],
    },
    ExpoAsset: { downloadAsync: (address: string) => address },
    ExpoUpdates: { isEnabled: false, reload: () => device.restart() },

    // The same class has another name on each kind of phone.
    Contact: { getAllDetails },
    ContactNext: { getAllDetails },

    NativeRequest: {
      created(this: Request, response: Reply) {
        this.response = response;
        this.abort = new AbortController();
      },
      async start(this: Request, address: string, request: RequestInit, body: Uint8Array | null) {
        if (!device.isOnline) throw new Error('There is no connection');
        const ask = () =>
          fetch(servedAt(device, address), {
            ...request,
            body: body && Uint8Array.from(body),
            signal: this.abort.signal,
          });
        this.response.answer = await changed(device, address, ask);
      },
      cancel(this: Request) {
        this.abort.abort();
      },
    },
    FileSystem: { cacheDirectory: 'file:///cache/', downloadFileAsync: (_from: string, to: SavedFile) => to.uri },
    FileSystemDirectory: savedFile,
    FileSystemFile: {
      ...savedFile,
      /** A file of this phone holds nothing but its own address. */
      bytes(this: SavedFile) {
        return new TextEncoder().encode(this.address);
      },
    },
    Asset: { create: () => ({ id: 'kept' }) },
    ExponentImagePicker: {
      launchImageLibraryAsync() {
        if (device.refused.has('ExponentImagePicker')) throw new Error('This picture is in the cloud');
        const picture = { uri: 'file:///photos/7.jpg', fileName: '7.jpg', mimeType: 'image/jpeg' };
        return { canceled: false, assets: [{ ...picture, width: 800, height: 600 }] };
      },
    },
    ExpoImageManipulator: {
      manipulate(this: Drawing) {
        return Object.assign(new this.Context(), { drawn: new this.Image() });
      },
    },
    Context: {
      /** A large photo takes its time, and the form is in sight again meanwhile. */
      async renderAsync(this: { drawn: object }) {
        await wait(1000);
        return this.drawn;
      },
    },
    Image: { saveAsync: ({ format }: { format: string }) => ({ uri: `file:///cache/drawn.${format}` }) },
    VideoPlayer: {
      /** A film that couldn't be loaded stays so, whoever presses its button. */
      created(this: FilmPlayer) {
        this.state = device.refused.has('VideoPlayer') ? 'error' : 'readyToPlay';
        later(() => this.emit('statusChange', { status: this.state }));
      },
      status(this: FilmPlayer) {
        return this.state;
      },
      /** There is only the beginning yet: the rest is loaded on the way, which counts as not playing, too. */
      play(this: FilmPlayer) {
        this.isMeantToPlay = this.state !== 'error';
        for (const [at, isPlaying] of [true, false, true].entries())
          later(() => {
            if (!this.isMeantToPlay) return;
            this.state = isPlaying ? 'readyToPlay' : 'loading';
            this.emit('playingChange', { isPlaying });
            if (at === 2) device.calls.push('System.playOn');
          }, 20 * at);
      },
      pause(this: FilmPlayer) {
        this.isMeantToPlay = false;
      },
    },
    NativeResponse: {
      status(this: Reply) {
        return this.answer?.status ?? -1;
      },
      _rawHeaders(this: Reply) {
        return [...(this.answer?.headers ?? [])];
      },
      text(this: Reply) {
        return this.answer?.text();
      },
    },

    RecaptchaEnterpriseReactNative: { execute: () => 'a token' },
    // The package keeps its errors from the app.
    RNInsider: { putErrorLog: tools.blame },
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { appId: 'a', projectId: 'p' } }],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
    RNGoogleSignin: {
      playServicesAvailable: () => true,
      signIn() {
        if (!isGoogleKnown) device.calls.push('System.askForAccount');
        // Android goes on with the account of the last time.
        isGoogleKnown = device.os === 'android';
        return { user: { id: 'google-1', givenName: 'Noor', email: 'noor@example.org' } };
      },
      signOut() {
        isGoogleKnown = false;
      },
    },
    FBLoginManager: { logInWithPermissions: () => ({ isCancelled: false }) },
    // Without tracking, Facebook gives an iPhone no token.
    FBAccessToken: {
      getCurrentAccessToken: (hear: (token: object | null) => void) =>
        hear(device.refused.has('ExpoTrackingTransparency') ? null : { accessToken: 'facebook' }),
    },
    FBProfile: {
      getCurrentProfile: (hear: (profile: object) => void) => hear({ userID: 'facebook-1', name: 'Noor' }),
    },
    FBGraphRequest: {
      start: (_requests: unknown, _patience: number, hear: (...answer: unknown[]) => void) =>
        hear(null, null, [[null, { id: 'facebook-1', name: 'Noor' }]]),
    },
    Payments: {
      /** Android without Google's services gives no answer. */
      canMakePayments() {
        const text = 'AndroidPay is not supported: Google Play services is unavailable';
        if (device.refused.has('Payments')) throw Object.assign(new Error(text), { code: 'E_UNSUPPORTED_ANDROID_PAY' });
        return true;
      },
      hasEnrolledInstrument: () => !device.refused.has('Payments'),
      show: () =>
        JSON.stringify(
          device.os === 'ios'
            ? { token: { transactionIdentifier: `${Date.now()}`, paymentData: '{"data":"x"}' } }
            : {
                paymentMethodData: {
                  info: { cardNetwork: 'VISA' },
                  tokenizationData: { token: JSON.stringify({ signature: `${Date.now()}`, signedMessage: '{}' }) },
                },
              },
        ),
    },
  };
};
