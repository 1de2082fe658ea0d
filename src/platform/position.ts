import { type PositionReading, reading } from './positionReading';

const faults = { 1: 'refused', 2: 'unknown', 3: 'late' } as const;

/** Where the device is, roughly. The system asks the donor first, if it hasn't yet. */
export const readPosition = (): Promise<PositionReading> =>
  new Promise(resolve =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ place: { latitude, longitude } }),
      ({ code }) => resolve({ fault: faults[code as keyof typeof faults] }),
      { ...reading, enableHighAccuracy: false },
    ),
  );
