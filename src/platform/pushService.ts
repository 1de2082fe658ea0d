import { hear, report } from './preview';

interface PushListeners {
  /** Hears the data of each notification that the donor opens. */
  onOpened(data: Record<string, unknown>): void;
  /** Hears the id that the service gives this device: a new one gets it only after a while. */
  onPlayerId(id: string): void;
}

/** OneSignal, which sends the charity's own notifications. */
export interface PushService {
  /** Starts the service, and asks for the permission. */
  start(listeners: PushListeners): void;
  /** The id under which the service knows this device; nothing before it has one. */
  getPlayerId(): Promise<string | undefined>;
}

export const pushService: PushService = {
  start({ onOpened, onPlayerId }) {
    report('pushService', 'start');
    hear('push-opened', onOpened);
    hear('push-id', onPlayerId);
  },
  getPlayerId: async () => 'browser-player',
};
