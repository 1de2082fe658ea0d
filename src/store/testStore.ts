import { deviceStorage, type StorageKey } from '../platform/keyValueStore';
import type { WebServices } from '../services/webServices';
import { openPage } from './openPage';
import type { Navigation, OpenRoute, RouteName, ToastOptions } from './ports';
import { rootReducer } from './rootReducer';
import { type AppAction, createStore, type StoreParts } from './store';

type Told = [name: string, ...values: unknown[]];

/** Answers to any method and notes each call. */
const recorder = <Port extends object>(told: Told[], name = ''): Port =>
  new Proxy({} as Port, {
    get:
      (_port, method) =>
      (...values: unknown[]) =>
        void told.push([name + String(method), ...values]),
  });

/** A navigation that keeps a real stack, as the root stack does. */
function createStack(...names: RouteName[]) {
  let stack: OpenRoute[] = names.map(name => ({ name }));
  const navigation: Navigation = {
    current: () => stack.at(-1),
    visit() {
      const visited = stack.at(-1);
      return () => stack.at(-1) === visited;
    },
    navigate(name, ...[params]) {
      const place = openPage(stack, { name, params });
      stack = place === -1 ? [...stack, { name, params }] : stack.slice(0, place + 1);
    },
    replace: (name, ...[params]) => void stack.splice(-1, 1, { name, params }),
    goBack: () => void stack.pop(),
    pop: count => void stack.splice(-count),
    reset(name, ...[params]) {
      stack = [{ name, params }];
    },
    setParams: params => void Object.assign(stack.at(-1) ?? {}, { params }),
    remove(isGone) {
      stack = stack.filter(route => !isGone(route));
    },
  };
  return { navigation, routes: () => stack };
}

/** Of home's answer, what donations go by. */
export const homeInfo = {
  AppInitialInfo: { Data: { GeneralData: { GeneralCountryId: 613 } } },
  DonationClassifications: [],
};

export interface TestParts extends Partial<StoreParts> {
  /** The methods of the web service that the test needs; any other answers nothing. */
  api?: { [Name in keyof WebServices]?: unknown };
  /** What the device keeps at the start. */
  kept?: Partial<Record<StorageKey, string>>;
  /** The routes that are open at the start; a test may make up their names. */
  stack?: string[];
}

/** A store over stand-ins that remember what they were told. */
export function createTestStore({ api = {}, kept = {}, stack = ['MainPage'], ...parts }: TestParts = {}) {
  const device = new Map(Object.entries(kept));
  const { navigation, routes } = createStack(...(stack as RouteName[]));
  const reports: Told[] = [];
  const toasts: ToastOptions[] = [];
  const actions: AppAction[] = [];

  const known = {
    language: '2',
    isIOS: 'false',
    currentVersion: '1.0.0',
    now: () => Date.now(),
    contact: () => 'silent',
    GetHVAppHomePageInfo: async () => homeInfo,
  };
  const answers: Record<string, unknown> = { ...known, ...api };
  const client = new Proxy(answers, { get: (known, name: string) => known[name] ?? (async () => undefined) });

  const store = createStore({
    connect: () => client as unknown as WebServices,
    ciphers: {
      encryptWithCTR: value => `sealed:${value}`,
      decryptWithCTR: value => (value ? value.replace('sealed:', '') : value),
    },
    storage: deviceStorage({
      get: async key => device.get(key) ?? null,
      set: async (key, value) => void device.set(key, value),
      remove: async key => void device.delete(key),
    }),
    navigation,
    showToast: options => void toasts.push(options),
    problemInSight: () => () => {},
    showNativeToast: text => void toasts.push({ message: text }),
    analytics: recorder(reports, 'analytics.'),
    attribution: recorder(reports, 'attribution.'),
    marketing: recorder(reports, 'marketing.'),
    sessionRecording: recorder(reports, 'sessionRecording.'),
    device: { os: 'android', getUniqueId: async () => 'device-1' },
    pushService: { getPlayerId: async () => 'player-1' },
    facebook: recorder(reports, 'facebook.'),
    google: recorder(reports, 'google.'),
    webCookies: recorder(reports, 'webCookies.'),
    restart: async () => void reports.push(['restart']),
    wait: async () => {},
    endSession: () => () => {},
    ...parts,
  });
  store.replaceReducer((state, action) => {
    actions.push(action as AppAction);
    return rootReducer(state, action);
  });
  actions.length = 0;
  return { ...store, actions, types: () => actions.map(({ type }) => type), routes, reports, toasts, device };
}
