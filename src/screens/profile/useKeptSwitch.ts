import { useState } from 'react';
import { useKept } from '../../hooks/useKept';
import type { StorageKey } from '../../platform/keyValueStore';

/**
 * What the device keeps of a switch, and how to show it otherwise. It shows on until it is read, and then `unset` where
 * nothing is kept. What is `known` of it elsewhere counts more.
 */
export function useKeptSwitch(key: StorageKey, unset = false, known?: boolean) {
  const kept = useKept(key);
  const [shown, show] = useState<boolean>();
  const isKeptOn = kept === undefined || (kept === null ? unset : kept === 'true');
  return [shown ?? known ?? isKeptOn, show] as const;
}
