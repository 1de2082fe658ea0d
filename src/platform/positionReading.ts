import type { Place } from './map/place';

/** Where the device is; or the donor refuses to tell, the device doesn't know, or it takes too long. */
export type PositionReading = { place: Place } | { fault: 'refused' | 'unknown' | 'late' };

/** How long to wait for a position, and how old it may be. */
export const reading = { timeout: 20_000, maximumAge: 1000 };
