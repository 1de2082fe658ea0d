import type { WebServices } from '../services/webServices';
import type { Reports, Services, ToastOptions } from './ports';
import { rootReducer } from './rootReducer';
import { type AppAction, createStore, type StoreParts } from './store';

type Told = [what: string, ...values: unknown[]];

/** Notes every call under its name. */
function recorder<Port extends object>(told: Told[], methods: readonly (keyof Port & string)[], prefix = ''): Port {
  const note = (name: string) => [name, (...values: unknown[]) => void told.push([prefix + name, ...values])];
  return Object.fromEntries(methods.map(note)) as Port;
}

export interface TestParts extends Partial<Omit<StoreParts, 'storage' | 'connect'>> {
  /** The methods of the web service that the test needs; any other answers nothing. */
  api?: { [Name in keyof WebServices]?: unknown };
  connect?: StoreParts['connect'];
  /** What the device keeps at the start. */
  kept?: Record<string, string>;
}

/** A store over stand-ins that remember what they were told. */
export function createTestStore({ api = {}, kept = {}, connect, ...parts }: TestParts = {}) {
  const device = new Map(Object.entries(kept));
  const routes: Told[] = [];
  const reports: Told[] = [];
  const toasts: ToastOptions[] = [];
  const actions: AppAction[] = [];

  const answers = { language: '2', isIOS: 'false', currentVersion: '1.0.0', ...api } as Record<string, unknown>;
  const client = new Proxy(answers, { get: (known, name: string) => known[name] ?? (async () => undefined) });

  const store = createStore({
    connect: connect ?? (() => client as unknown as WebServices),
    ciphers: {
      encryptWithCTR: text => `sealed:${text}`,
      decryptWithCTR: text => text?.replace('sealed:', '') as never,
    },
    storage: {
      read: async keys => Object.fromEntries(keys.map(key => [key, device.get(key) ?? null])) as never,
      write: async values => Object.entries(values).forEach(([key, value]) => void device.set(key, value)),
      remove: async keys => keys.forEach(key => void device.delete(key)),
    },
    navigation: recorder<Services['navigation']>(routes, [
      'navigate',
      'replace',
      'goBack',
      'pop',
      'reset',
      'setParams',
      'remove',
    ]),
    showToast: options => void toasts.push(options),
    reports: {
      ...recorder<Omit<Reports, 'marketing'>>(reports, ['analytics', 'recording', 'attribution']),
      marketing: recorder<Reports['marketing']>(
        reports,
        ['event', 'signedUp', 'productVisited', 'productAdded', 'basketVisited'],
        'marketing.',
      ),
    },
    device: {
      uniqueId: async () => 'device-1',
      pushUserId: async () => 'player-1',
      restart: () => void routes.push(['restart']),
      socialSignOut: () => {},
    },
    wait: async () => {},
    ...parts,
  });
  store.replaceReducer((state, action) => {
    actions.push(action as AppAction);
    return rootReducer(state, action);
  });
  actions.length = 0;
  return { ...store, actions, types: () => actions.map(({ type }) => type), routes, reports, toasts, device };
}
