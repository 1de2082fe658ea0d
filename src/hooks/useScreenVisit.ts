import { useEffect } from 'react';
import { type ScreenNames, trackScreen } from '../platform/reports';
import { screenNames } from './screenNames';
import { useScreenFocus } from './useScreenFocus';

const tell = (screen: string | ScreenNames) =>
  trackScreen(typeof screen === 'string' ? (screenNames[screen] ?? screen) : screen);

/** Reports the visit when the screen first shows. */
export function useScreenVisit(name: string): void {
  useEffect(() => tell(name), [name]);
}

/** Reports a visit whenever the screen comes to the front, also after a return. One without a name isn't reported. */
export function useScreenVisits(screen: string | ScreenNames | undefined): void {
  useScreenFocus(() => {
    if (screen) tell(screen);
  });
}
