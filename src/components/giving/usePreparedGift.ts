import { useLayoutEffect, useState } from 'react';
import { useAppSelector } from '../../hooks/store';
import { preparedGift } from '../../store/selectors';

/**
 * The gift that a donation becomes: the one that was filled in for it, or before its page opened if that is kept. It stays
 * filled in as long as the page lives: the donor may come back from paying.
 */
export function usePreparedGift(name: string, isKept = false) {
  const [isOn, setOn] = useState(true);
  const donation = isKept ? undefined : name;
  const form = useAppSelector(state => preparedGift(state, donation));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each donation begins anew
  useLayoutEffect(() => setOn(true), [name]);
  return {
    form,
    /** By this name the gift form knows what it asks for. */
    donation,
    isOn,
    setOn,
    given: isOn ? form : undefined,
  };
}
