import { useState } from 'react';
import { useKept } from '../../hooks/useKept';
import type { StorageKey } from '../../platform/keyValueStore';

/**
 * What the device keeps of a switch, and how to show it otherwise. It shows on until it is read, and then `unset` where
 * nothing is kept.
 */
export function useKeptSwitch(key: StorageKey, unset = false) {
  const kept = useKept(key);
  const [shown, show] = useState<boolean>();
  const isOn = kept === undefined || (kept === null ? unset : kept === 'true');
  return [shown ?? isOn, show] as const;
}
