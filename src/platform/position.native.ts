import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type * as Browser from './position';
import { located, type PositionReading, reading } from './positionReading';
import { inTurn } from './question';
import { wait } from './wait';

const late = () => wait(reading.timeout).then((): PositionReading => ({ fault: 'late' }));

/** Where location is switched off, Android would ask whether to switch it on, and again with each further reading. */
const options = { accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false };

async function locate(): Promise<PositionReading> {
  const known = await getLastKnownPositionAsync({ maxAge: reading.maximumAge });
  return located((known ?? (await getCurrentPositionAsync(options))).coords);
}

export const readPosition: typeof Browser.readPosition = async ({ asks = true } = {}) => {
  try {
    const { granted } = await (asks ? inTurn(requestForegroundPermissionsAsync) : getForegroundPermissionsAsync());
    return granted ? await Promise.race([locate(), late()]) : { fault: 'refused' };
  } catch {
    return { fault: 'unknown' };
  }
};
