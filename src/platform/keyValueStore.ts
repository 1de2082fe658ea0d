/** All that the device keeps, by whose it is. Donors' phones hold these very names. */
export const storageKeys = {
  /** Who is signed in. */
  session: ['token', 'donorId', 'fullname', 'mobile', 'callingCode'],
  /** What else tells who they are; `encryptDonor` is who the payment page charges. */
  identity: ['UserImage', 'encryptDonor'],
  /** The copy of a session, by which its donor signs in again after a sign-out. */
  copy: ['idToken', 'idDonorId', 'idFullname'],
  /** What else the donor has begun, looked for and allowed: the next one begins as on a new phone. */
  donor: [
    'tempDonorId',
    'loginType',
    'recentSearches',
    'SMS_OPT_IN',
    'EMAIL_OPT_IN',
    'waitingDonations',
    'spokenDonation',
  ],
  /** Stays whoever signs in: how the phone is set up, what it has shown, reported or sent, what everybody sees. */
  phone: [
    'installed',
    'isFirstUseNew',
    'language',
    'deviceId',
    'designPreference',
    'ENABLE_LOGIN_BY_FACEID',
    'ENABLE_LOGIN_BY_FINGERPRINT',
    'SHOW_NOTIFICATION_INDICATOR',
    'isAttShownBeforeHome',
    'siriAlertVisibility1',
    'homeAr',
    'homeEn',
    'donationRules',
    'startAdvert',
    'AdsIdAr',
    'AdsIdEn',
    'repeatAdsAr',
    'repeatAdsEn',
    'giftId',
    'repeatGift',
    'incomingLink',
    'sentOrders',
    'reportedReceipts',
  ],
} as const;

export type StorageKey = (typeof storageKeys)[keyof typeof storageKeys][number];

/** One place where values are kept. A failed read rejects; null means that nothing is kept. */
export interface KeyValueStore {
  get(key: StorageKey): Promise<string | null>;
  set(key: StorageKey, value: string): Promise<void>;
  remove(key: StorageKey): Promise<void>;
}

export interface DeviceStorage extends KeyValueStore {
  has(key: StorageKey): Promise<boolean>;
  getMany<Key extends StorageKey>(keys: readonly Key[]): Promise<Record<Key, string | null>>;
  setMany(values: { [Key in StorageKey]?: string }): Promise<void>;
  removeMany(keys: readonly StorageKey[]): Promise<void>;
  /** Keeps nothing more under these keys, and no others, until the app starts anew. */
  freeze(keys: readonly StorageKey[]): void;
}

export function deviceStorage(store: KeyValueStore): DeviceStorage {
  let frozen: readonly StorageKey[] = [];
  const set: KeyValueStore['set'] = async (key, value) => {
    if (!frozen.includes(key)) await store.set(key, value);
  };
  return {
    ...store,
    set,
    has: async key => (await store.get(key)) !== null,
    async getMany<Key extends StorageKey>(keys: readonly Key[]) {
      const values = await Promise.all(keys.map(async key => [key, await store.get(key)]));
      return Object.fromEntries(values) as Record<Key, string | null>;
    },
    async setMany(values) {
      const entries = Object.entries(values) as [StorageKey, string][];
      await Promise.all(entries.map(([key, value]) => set(key, value)));
    },
    async removeMany(keys) {
      await Promise.all(keys.map(store.remove));
    },
    freeze(keys) {
      frozen = keys;
    },
  };
}

const secretKeys: readonly StorageKey[] = [...storageKeys.session, ...storageKeys.identity, ...storageKeys.copy];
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
      secretKeys.map(async key => {
        const kept = await ordinary.get(key);
        await (kept === null ? keyChain.remove(key) : keyChain.set(key, kept));
      }),
    );
    await ordinary.set(INSTALLED, 'true');
    await Promise.all(secretKeys.map(ordinary.remove));
  }

  async function storeOf(key: StorageKey): Promise<KeyValueStore> {
    if (!secretKeys.includes(key)) return ordinary;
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
