import { PermissionsAndroid, Platform } from 'react-native';
import { inTurn } from './question';

const FIRST_ANDROID_THAT_ASKS = 33;

export async function requestNotificationPermission(): Promise<void> {
  if (Number(Platform.Version) < FIRST_ANDROID_THAT_ASKS) return;
  await inTurn(() => PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS));
}
