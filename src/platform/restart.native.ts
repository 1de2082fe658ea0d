/*
 * Waits for `keepLinks`, then reloads: through React Native's developer settings in development,
 * through expo-updates otherwise.
 */
import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';
import { keepLinks } from './incomingLinks';

export async function restart(): Promise<void> {
  await keepLinks();
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
}
