import { geocodeAsync, reverseGeocodeAsync } from 'expo-location';
import { isRTL } from '../layoutDirection';
import type * as Browser from './addresses';

/** A phone asks its maker's service, which takes only so many questions. */
const MOST = 4;

export const addressAt: typeof Browser.addressAt = async place => {
  const [address] = await reverseGeocodeAsync(place);
  const parts = [address?.street ?? address?.name, address?.district ?? address?.subregion, address?.city];
  return [...new Set(parts.filter(Boolean))].join(isRTL ? '، ' : ', ') || undefined;
};

export const findAddresses: typeof Browser.findAddresses = async text => {
  const places = (await geocodeAsync(text)).slice(0, MOST);
  return Promise.all(places.map(async place => ({ place, text: (await addressAt(place)) ?? text })));
};
