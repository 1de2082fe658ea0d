import { useState } from 'react';
import { createReloadClock } from '../domain/common/reloadClock';
import { useAppReturn } from './useAppReturn';
import { useScreenFocus } from './useScreenFocus';

/**
 * Others give, prices rise, and the donor changes things on the pages that open from this one: what is shown is loaded
 * again whenever they come back to it, and from another app once it is ten minutes old. `slowly`: never before that. What
 * is there stays until something newer is.
 */
export type Ages = boolean | 'slowly';

interface Shown {
  state: 'waiting' | 'failed' | 'there';
  again(): void;
}

/** Loads again what has grown old, and what the donor comes back to without having seen it. */
export function useAges(ages: Ages, { state, again }: Shown): void {
  const [clock] = useState(() => createReloadClock());
  useScreenFocus(() => {
    const isOld = ages === 'slowly' ? clock.isDue() : ages;
    if (state !== 'failed' && !(isOld && state === 'there')) return;
    clock.restart();
    again();
  });
  useAppReturn(() => {
    if (ages && clock.isDue()) again();
  });
}
