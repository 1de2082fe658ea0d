import { type Address, Location } from 'expo-location/next';
import { isRTL } from '../layoutDirection';
import type * as Browser from './addresses';

const inLanguage = { locale: isRTL ? 'ar' : 'en' };

const textOf = ({ formattedAddress, name }: Address) => formattedAddress ?? name ?? undefined;

export const addressAt: typeof Browser.addressAt = async place => {
  const [address] = await Location.reverseGeocode(place, inLanguage);
  return address && textOf(address);
};

export const findAddresses: typeof Browser.findAddresses = async text => {
  const found = await Location.geocode(text, inLanguage);
  return found.map(address => ({ place: address.coordinates, text: textOf(address) ?? text }));
};
