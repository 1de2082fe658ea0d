import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';
import { keepFollowedLink } from './firstLink';

export async function restart(): Promise<void> {
  await keepFollowedLink();
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
}
