import { showAlert } from '../platform/alert';
import { device } from '../platform/device';
import { http } from '../platform/http';
import { isRTL } from '../platform/layoutDirection';
import { settings } from '../settings';
import { createCiphers } from './ciphers';
import type { ServiceSession } from './session';
import { createWebServices, shakeHands, type WebServices } from './webServices';

let connected: ServiceSession | undefined;

function current(): ServiceSession {
  if (!connected) throw new Error('The service client has no session yet');
  return connected;
}

const ciphers = createCiphers(settings, () => showAlert('Some problem occured !'));

const { os, version, model, getUniqueId } = device;

const parts = {
  http,
  device: { os, version, model, getUniqueId, isRTL },
  session: {
    read: () => current().read(),
    change: (prop, value) => current().change(prop, value),
    forgetGuest: () => current().forgetGuest(),
  } satisfies ServiceSession,
  settings,
  ciphers,
  clock: Date.now,
  random: Math.random,
};

export const webServices: WebServices = createWebServices(parts);

/** Gives the client the session that it reads at every call. */
export function connectSession(session: ServiceSession): WebServices {
  connected = session;
  return webServices;
}

/** Once at every start, before any other request; false when the service cannot be reached or understood. */
export const performHandshake = (): Promise<boolean> => shakeHands(webServices, parts);

/** For the session values that the device keeps. */
export const { encryptWithCTR, decryptWithCTR } = ciphers;
