import type { Connection } from './network';

/** Calls once the device, known to have been offline, is connected again. */
export function onReconnection(reconnected: () => void): (connection: Connection) => void {
  let wasOffline = false;
  return connection => {
    if (connection === 'connected' && wasOffline) reconnected();
    if (connection !== 'unknown') wasOffline = connection === 'disconnected';
  };
}
