import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';

export async function restart(): Promise<void> {
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
}
