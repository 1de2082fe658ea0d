import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type * as Browser from './tracking';

export const isTrackingUndecided: typeof Browser.isTrackingUndecided = async () =>
  (await getTrackingPermissionsAsync()).status === PermissionStatus.UNDETERMINED;

export const requestTracking: typeof Browser.requestTracking = async () => {
  await requestTrackingPermissionsAsync();
};
