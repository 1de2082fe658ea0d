import type { NotificationClickEvent } from 'react-native-onesignal';
import { settings } from '../settings';
import { outsideService } from './outsideService';
import type { PushService } from './pushService';

type Sdk = typeof import('react-native-onesignal');

const withOneSignal = outsideService(
  'The push service',
  settings.oneSignalAppId,
  (): Sdk => require('react-native-onesignal'),
);

export const pushService: PushService = {
  start(onOpened) {
    withOneSignal(({ LogLevel, OneSignal }) => {
      if (__DEV__) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
      OneSignal.Debug.setAlertLevel(LogLevel.None);
      OneSignal.initialize(settings.oneSignalAppId ?? '');
      OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
        onOpened({ ...notification.additionalData }),
      );
      void OneSignal.Notifications.requestPermission(false);
    });
  },
  getPlayerId: async () =>
    (await withOneSignal(({ OneSignal }) => OneSignal.User.pushSubscription.getIdAsync())) || undefined,
};
