import { useEffect, useState } from 'react';
import type { StorageKey } from '../../platform/keyValueStore';
import { storage } from '../../platform/storage';

/**
 * What the device keeps of a switch, and how to show it otherwise. It shows on until it is read, and then `unset` where
 * nothing is kept.
 */
export function useKeptSwitch(key: StorageKey, unset = false) {
  const [isOn, show] = useState(true);
  useEffect(() => {
    let isOpen = true;
    storage.get(key).then(
      kept => isOpen && show(kept === null ? unset : kept === 'true'),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [key, unset]);
  return [isOn, show] as const;
}
