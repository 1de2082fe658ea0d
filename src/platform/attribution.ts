import type { AttributionEvent } from '../settings';
import { hear, report } from './preview';

interface AttributionDetails {
  /** In QAR. */
  revenue?: number;
  parameters?: Record<string, string>;
}

/** Adjust. */
export interface Attribution {
  /** Starts the service and hears the link that brought the donor to install the app. */
  start(onDeferredLink: (link: string) => void): void;
  trackEvent(event: AttributionEvent, details?: AttributionDetails): void;
  openedLink(link: string): void;
  setPushToken(token: string): void;
}

export const attribution: Attribution = {
  start(onDeferredLink) {
    report('attribution', 'start');
    hear('deferred-link', onDeferredLink);
  },
  trackEvent: (event, details) => report('attribution', event, details),
  openedLink: link => report('attribution', 'openedLink', link),
  setPushToken: token => report('attribution', 'setPushToken', token),
};
