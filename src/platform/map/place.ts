/** In decimal degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

/** What a map shows: its middle, and how close it is. Each further step halves what fits in; 0 shows the whole world. */
export interface View extends Place {
  zoom: number;
}

/** Of the world at zoom 0, in points. */
export const WORLD = 256;

/** Metres between two places that aren't far from each other. */
export function distance(from: Place, to: Place): number {
  const METRES = 111_320;
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return METRES * Math.hypot(east, to.latitude - from.latitude);
}
