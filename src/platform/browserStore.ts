const inMemory = new Map<string, string>();

const memoryStore: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
  getItem: (key: string) => inMemory.get(key) ?? null,
  setItem: (key: string, value: string) => void inMemory.set(key, value),
  removeItem: (key: string) => void inMemory.delete(key),
};

/** The browser's own store, looked up at each use since a browser may refuse it. Plain Node gets one in memory. */
export const browserStore = (): typeof memoryStore => globalThis.localStorage ?? memoryStore;

/** What a phone itself would remember; a browser without room forgets it. */
export function remember(key: string, value: string): void {
  try {
    browserStore().setItem(key, value);
  } catch {}
}
