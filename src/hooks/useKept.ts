import { useState } from 'react';
import type { StorageKey } from '../platform/keyValueStore';
import { storage } from '../platform/storage';
import { useScreenFocus } from './useScreenFocus';

/** What the device keeps, read whenever the screen comes to the front: null for nothing, undefined until it is known. */
export function useKept(key: StorageKey): string | null | undefined {
  const [kept, setKept] = useState<string | null>();
  useScreenFocus(() => void storage.get(key).then(setKept, () => {}));
  return kept;
}
