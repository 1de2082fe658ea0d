import { hear, report } from './preview';

/** OneSignal, which sends the charity's own notifications. */
export interface PushService {
  /** Starts the service, asks for the permission, and hears the data of each notification that the donor opens. */
  start(onOpened: (data: Record<string, unknown>) => void): void;
  /** The id under which the service knows this device; nothing before it has one. */
  getPlayerId(): Promise<string | undefined>;
}

export const pushService: PushService = {
  start(onOpened) {
    report('pushService', 'start');
    hear('push-opened', onOpened);
  },
  getPlayerId: async () => 'browser-player',
};
