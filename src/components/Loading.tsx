import { useSyncExternalStore } from 'react';
import { BusyCover } from './BusyCover';

let isShown = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setShown(shown: boolean) {
  isShown = shown;
  for (const listener of listeners) listener();
}

/** Covers the whole app while something runs that the donor has to wait for. The root component draws it once. */
export function Loading() {
  return useSyncExternalStore(subscribe, () => isShown) && <BusyCover />;
}

Loading.show = () => setShown(true);
Loading.hide = () => setShown(false);
