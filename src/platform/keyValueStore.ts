/** One place where values are kept. A failed read rejects; null means that nothing is kept. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export interface DeviceStorage extends KeyValueStore {
  has(key: string): Promise<boolean>;
  getMany<Key extends string>(keys: readonly Key[]): Promise<Record<Key, string | null>>;
  setMany(values: Record<string, string>): Promise<void>;
  removeMany(keys: readonly string[]): Promise<void>;
  /** Keeps nothing more under these keys, and no others, until the app starts anew. */
  freeze(keys: readonly string[]): void;
}

export function deviceStorage(store: KeyValueStore): DeviceStorage {
  let frozen: readonly string[] = [];
  const set: KeyValueStore['set'] = async (key, value) => {
    if (!frozen.includes(key)) await store.set(key, value);
  };
  return {
    ...store,
    set,
    has: async key => (await store.get(key)) !== null,
    async getMany<Key extends string>(keys: readonly Key[]) {
      const values = await Promise.all(keys.map(async key => [key, await store.get(key)]));
      return Object.fromEntries(values) as Record<Key, string | null>;
    },
    async setMany(values) {
      await Promise.all(Object.entries(values).map(([key, value]) => set(key, value)));
    },
    async removeMany(keys) {
      await Promise.all(keys.map(store.remove));
    },
    freeze(keys) {
      frozen = keys;
    },
  };
}

const SESSION_KEYS = [
  'token',
  'donorId',
  'fullname',
  'mobile',
  'callingCode',
  'UserImage',
  'encryptDonor',
  'idToken',
  'idDonorId',
  'idFullname',
];
const INSTALLED = 'installed';

/**
 * Keeps the donor's session in the key chain and all else in the ordinary store. A key chain may outlive the app, so a
 * new installation first forgets the session of the one before. Versions without a key chain kept the session in the
 * ordinary store: it moves, and the donor stays signed in.
 */
export function withKeyChain(ordinary: KeyValueStore, keyChain: KeyValueStore): KeyValueStore {
  let ready: Promise<void> | undefined;

  async function settleIn() {
    if ((await ordinary.get(INSTALLED)) !== null) return;
    await Promise.all(
      SESSION_KEYS.map(async key => {
        const kept = await ordinary.get(key);
        await (kept === null ? keyChain.remove(key) : keyChain.set(key, kept));
      }),
    );
    await ordinary.set(INSTALLED, 'true');
    await Promise.all(SESSION_KEYS.map(ordinary.remove));
  }

  async function storeOf(key: string): Promise<KeyValueStore> {
    if (!SESSION_KEYS.includes(key)) return ordinary;
    ready ??= settleIn().catch(error => {
      ready = undefined;
      throw error;
    });
    await ready;
    return keyChain;
  }

  return {
    get: async key => (await storeOf(key)).get(key),
    set: async (key, value) => (await storeOf(key)).set(key, value),
    remove: async key => (await storeOf(key)).remove(key),
  };
}
