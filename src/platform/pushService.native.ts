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
  start({ onOpened, onPlayerId }) {
    withOneSignal(({ LogLevel, OneSignal }) => {
      if (__DEV__) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
      OneSignal.Debug.setAlertLevel(LogLevel.None);
      OneSignal.initialize(settings.oneSignalAppId ?? '');
      OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
        onOpened({ ...notification.additionalData }),
      );
      OneSignal.User.pushSubscription.addEventListener('change', ({ previous, current }) => {
        if (current.id && current.id !== previous.id) onPlayerId(current.id);
      });
      void OneSignal.Notifications.requestPermission(false);
    });
  },
  getPlayerId: async () =>
    (await withOneSignal(({ OneSignal }) => OneSignal.User.pushSubscription.getIdAsync())) || undefined,
};
