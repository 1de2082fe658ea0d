import { hear, report } from './preview';

interface PushMessage {
  data?: Record<string, string | object>;
}

/** "askable": the donor hasn't decided. "blocked": only the phone's settings can change it. */
type PushPermission = 'granted' | 'askable' | 'blocked';

/** Firebase Cloud Messaging. */
export interface Messaging {
  getToken(): Promise<string | undefined>;
  getPermission(): Promise<PushPermission>;
  /** Asks for alerts and sounds. */
  requestPermission(): Promise<void>;
  /** Hears messages while the app is in front. */
  subscribe(listener: (message: PushMessage) => void): () => void;
  /** Hears messages while the app isn't in front; to be set before the root component is registered. */
  setBackgroundHandler(handler: (message: PushMessage) => void): void;
}

export const messaging: Messaging = {
  getToken: async () => 'browser-push-token',
  async getPermission() {
    if (Notification.permission === 'granted') return 'granted';
    return Notification.permission === 'denied' ? 'blocked' : 'askable';
  },
  async requestPermission() {
    report('messaging', 'requestPermission');
    await Notification.requestPermission();
  },
  subscribe: listener => hear('message', listener),
  setBackgroundHandler: handler => void hear('background-message', handler),
};
