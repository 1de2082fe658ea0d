import { settings } from '../settings';
import type { Attribution } from './attribution';
import { outsideService } from './outsideService';

type Sdk = typeof import('react-native-adjust');

const withAdjust = outsideService('Attribution', settings.adjustToken, (): Sdk => require('react-native-adjust'));

export const attribution: Attribution = {
  start: onDeferredLink =>
    withAdjust(({ Adjust, AdjustConfig }) => {
      const config = new AdjustConfig(settings.adjustToken ?? '', AdjustConfig.EnvironmentProduction);
      // The app routes the link itself; opened by the service too, it would arrive twice.
      config.disableDeferredDeeplinkOpening();
      config.setDeferredDeeplinkCallback(({ deeplink }) => onDeferredLink(deeplink));
      Adjust.initSdk(config);
    }),
  trackEvent: (name, { revenue, parameters = {} } = {}) =>
    withAdjust(({ Adjust, AdjustEvent }) => {
      const token = settings.adjustEvents[name];
      if (!token) return;
      const event = new AdjustEvent(token);
      if (revenue !== undefined) event.setRevenue(revenue, 'QAR');
      for (const [key, value] of Object.entries(parameters)) event.addCallbackParameter(key, value);
      Adjust.trackEvent(event);
    }),
  openedLink: link => withAdjust(({ Adjust, AdjustDeeplink }) => Adjust.processDeeplink(new AdjustDeeplink(link))),
  setPushToken: token => withAdjust(({ Adjust }) => Adjust.setPushToken(token)),
};
