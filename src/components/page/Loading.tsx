import { useSyncExternalStore } from 'react';
import { observable } from '../../store/observable';
import { BusyCover } from './BusyCover';

const cover = observable({ isShown: false });

/** Covers the whole app while something runs that the donor has to wait for. The root component draws it once. */
export function Loading() {
  return useSyncExternalStore(cover.subscribe, () => cover.get().isShown) && <BusyCover />;
}

/** Covers it until this has ended, one way or another. */
Loading.during = <Result,>(work: Promise<Result>): Promise<Result> => {
  cover.set({ isShown: true });
  return work.finally(() => cover.set({ isShown: false }));
};
