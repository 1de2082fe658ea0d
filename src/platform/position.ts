import { located, type PositionReading, reading } from './positionReading';

const faults = { 1: 'refused', 2: 'unknown', 3: 'late' } as const;

const locate = () =>
  new Promise<PositionReading>(resolve =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(located(coords)),
      ({ code }) => resolve({ fault: faults[code as keyof typeof faults] }),
      { ...reading, enableHighAccuracy: false },
    ),
  );

/** Where the device is, roughly. The system asks the donor first if it hasn't yet, unless nobody `asks`. */
export async function readPosition({ asks = true } = {}): Promise<PositionReading> {
  const isAllowed = asks || (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
  return isAllowed ? locate() : { fault: 'refused' };
}
