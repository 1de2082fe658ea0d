import type { Place } from './place';

export interface Address {
  place: Place;
  /** In the donor's language. */
  text: string;
}

const book = () => import('./drawn');

/** How people call a place: its street and quarter; nothing where the map knows none. */
export const addressAt = async (place: Place): Promise<string | undefined> => (await book()).addressAt(place);

/** Places that may be meant, the likeliest first. */
export const findAddresses = async (text: string): Promise<Address[]> => (await book()).findAddresses(text);
