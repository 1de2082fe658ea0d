import { Platform } from 'react-native';
import { settings } from '../settings';
import type { Messaging } from './messaging';
import { requestNotificationPermission } from './notificationPermission';
import { outsideService } from './outsideService';

type Firebase = typeof import('@react-native-firebase/messaging');

const withMessaging = outsideService(
  'Cloud messaging',
  settings.firebase,
  (): Firebase => require('@react-native-firebase/messaging'),
);

export const messaging: Messaging = {
  getToken: async () => withMessaging(({ getMessaging, getToken }) => getToken(getMessaging())),

  async getPermission() {
    const status = await withMessaging(({ getMessaging, hasPermission }) => hasPermission(getMessaging()));
    if (status === undefined) return 'blocked';
    if (status > 0) return 'granted';
    // Android doesn't tell "not asked" from "refused"; asking again does no harm there.
    return status < 0 || Platform.OS === 'android' ? 'askable' : 'blocked';
  },

  async requestPermission() {
    await requestNotificationPermission();
    await withMessaging(({ getMessaging, requestPermission }) =>
      requestPermission(getMessaging(), { alert: true, sound: true, badge: false }),
    );
  },

  subscribe: listener =>
    withMessaging(({ getMessaging, onMessage }) => onMessage(getMessaging(), listener)) ?? (() => {}),

  setBackgroundHandler(handler) {
    withMessaging(({ getMessaging, setBackgroundMessageHandler }) =>
      setBackgroundMessageHandler(getMessaging(), async message => handler(message)),
    );
  },
};
