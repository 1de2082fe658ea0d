import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { sumToPay } from '../../domain/checkout/checkout';
import type { CheckoutState } from '../../domain/checkout/till';

/** A page or a sheet that comes or goes is on its way for so long. */
const MOVING = 300;
const READING = 600;

/** Whether something has held for that long, and been about the same all the while. */
function useHasHeld(holds: boolean, time: number, about = ''): boolean {
  const [hasHeld, setHeld] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever it is about, the time begins anew with it
  useLayoutEffect(() => {
    if (!holds) return;
    const timer = setTimeout(() => setHeld(true), time);
    return () => {
      clearTimeout(timer);
      setHeld(false);
    };
  }, [holds, time, about]);
  return hasHeld;
}

/** Whether the donor can have read what would be paid now, and how. A second tap hasn't: it was meant for what was here. */
export function useReading(state: CheckoutState, isCovered: boolean): boolean {
  const { method, savedCard, sheet } = state;
  const isInSight = useHasHeld(useIsFocused() && !sheet, MOVING);
  return useHasHeld(isInSight && !isCovered, READING, [sumToPay(state), method, savedCard].join());
}
