import { useRef } from 'react';
import { subscribeAppState } from '../platform/appState';
import { useScreenFocus } from './useScreenFocus';

/** Runs when the donor comes back to the app, and it shows this screen. It always runs as it was last drawn. */
export function useAppReturn(comeBack: () => void): void {
  const latest = useRef(comeBack);
  latest.current = comeBack;
  useScreenFocus(() => {
    let isAway = false;
    return subscribeAppState(state => {
      if (state === 'active' && isAway) latest.current();
      if (state !== 'inactive') isAway = state === 'background';
    });
  });
}
