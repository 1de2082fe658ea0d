import { isRTL } from '../../platform/layoutDirection';

/** Phones count from the left edge, also in Arabic; `reach` is how far the row can scroll. */
export const rowOffset = (fromStart: number, reach: number): number =>
  isRTL ? Math.max(0, reach - fromStart) : fromStart;
