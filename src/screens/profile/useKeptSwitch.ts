import { useEffect, useState } from 'react';
import { storage } from '../../platform/storage';

/** A switch that the device keeps. It shows on until it is read. */
export function useKeptSwitch(key: string) {
  const [isOn, setOn] = useState(true);
  useEffect(() => {
    let isOpen = true;
    storage.get(key).then(
      kept => isOpen && setOn(kept === 'true'),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [key]);
  const turn = (next: boolean) => {
    setOn(next);
    return storage.set(key, String(next));
  };
  return { isOn, turn, toggle: () => void turn(!isOn).catch(() => {}) };
}
