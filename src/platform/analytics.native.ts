import { settings } from '../settings';
import type { Analytics } from './analytics';
import { outsideService } from './outsideService';

type Firebase = typeof import('@react-native-firebase/analytics');

const withAnalytics = outsideService(
  'Analytics',
  settings.firebase,
  (): Firebase => require('@react-native-firebase/analytics'),
);

function log(name: string, parameters?: object): void {
  void withAnalytics(({ getAnalytics, logEvent }) => logEvent(getAnalytics(), name, { ...parameters }));
}

export const analytics: Analytics = {
  logScreenView: (screenName, screenClass = screenName) =>
    log('screen_view', { screen_class: screenClass, screen_name: screenName }),
  logEvent: log,
};
