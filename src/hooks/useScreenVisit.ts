import { useEffect } from 'react';
import { trackScreen } from '../platform/reports';
import { screenNames } from './screenNames';
import { useScreenFocus } from './useScreenFocus';

const tell = (name: string) => trackScreen(screenNames[name] ?? name);

/** Reports the visit when the screen first shows. */
export function useScreenVisit(name: string): void {
  useEffect(() => tell(name), [name]);
}

/** Reports a visit whenever the screen comes to the front, also after a return. One without a name isn't reported. */
export function useScreenVisits(name: string | undefined): void {
  useScreenFocus(() => {
    if (name) tell(name);
  });
}
