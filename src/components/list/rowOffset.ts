import { isRTL } from '../../platform/layoutDirection';

/** Where a horizontal scroll view stands after so many points from its start; browsers count down from 0 in Arabic. */
export const rowOffset = (fromStart: number, _reach: number): number => (isRTL ? -fromStart : fromStart);
