import type { Place } from './map/place';

/** Where the device is; or the donor refuses to tell, the device doesn't know, or it takes too long. */
export type PositionReading = Located | { fault: 'refused' | 'unknown' | 'late' };

export interface Located {
  place: Place;
  /** The device knows the town, or the donor tells no more: it is nobody's address. */
  isRough: boolean;
}

/** How far off a position may be, in metres, to be called somebody's own. */
const NEAR = 500;

export const located = ({ latitude, longitude, accuracy }: Place & { accuracy: number | null }): Located => ({
  place: { latitude, longitude },
  isRough: (accuracy ?? 0) > NEAR,
});

/** How long to wait for a position, and how old it may be. */
export const reading = { timeout: 20_000, maximumAge: 1000 };
