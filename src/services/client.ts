import { showAlert } from '../platform/alert';
import { device } from '../platform/device';
import { http } from '../platform/http';
import { isRTL } from '../platform/layoutDirection';
import { wait } from '../platform/wait';
import { settings } from '../settings';
import { createCiphers } from './ciphers';
import { createClock } from './clock';
import type { ServiceSession } from './session';
import { createTrust } from './trust';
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
    end: () => current().end(),
  } satisfies ServiceSession,
  settings,
  ciphers,
  clock: createClock(),
  random: Math.random,
  isTrusted: () => performHandshake(),
  renewTrust: () => handshake.newProof(),
};

export const webServices: WebServices = createWebServices(parts);

/** Gives the client the session that it reads at every call. */
export function connectSession(session: ServiceSession): WebServices {
  connected = session;
  return webServices;
}

const HANDSHAKE_LIMIT = 20_000;

const handshake = createTrust(
  isOvertaken => shakeHands(webServices, parts, isOvertaken),
  () => wait(HANDSHAKE_LIMIT),
);

/** Goes before any other request; false when the service cannot be reached or understood. */
export const performHandshake = handshake.proof;

/** For the session values that the device keeps. */
export const { encryptWithCTR, decryptWithCTR } = ciphers;
