import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type * as Browser from './position';
import { type PositionReading, reading } from './positionReading';

const late = () =>
  new Promise<PositionReading>(resolve => setTimeout(() => resolve({ fault: 'late' }), reading.timeout));

async function locate(): Promise<PositionReading> {
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: reading.maximumAge })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }));
  return { place: { latitude: coords.latitude, longitude: coords.longitude } };
}

export const readPosition: typeof Browser.readPosition = async ({ asks = true } = {}) => {
  try {
    const { granted } = await (asks ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync());
    return granted ? await Promise.race([locate(), late()]) : { fault: 'refused' };
  } catch {
    return { fault: 'unknown' };
  }
};
