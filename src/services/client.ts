/*
 * Builds the app's one service client as soon as it is imported, while the session follows later
 * through `connectSession`. Importing is therefore possible before there is a session, but using
 * it too early throws.
 */
import { showAlert } from '../platform/alert';
import { device } from '../platform/device';
import { http } from '../platform/http';
import { isRTL } from '../platform/layoutDirection';
import { settings } from '../settings';
import { createCiphers } from './ciphers';
import { createClock } from './clock';
import { createTrustedServices } from './handshake';
import type { ServiceSession } from './session';
import type { WebServices } from './webServices';

let connected: ServiceSession | undefined;

function current(): ServiceSession {
  if (!connected) throw new Error('The service client has no session yet');
  return connected;
}

const ciphers = createCiphers(settings, () => showAlert('Some problem occured !'));

/**
 * `getUniqueId` is taken off `device` here, so it must not rely on `device` as its `this`.
 */
const { os, version, model, getUniqueId } = device;

export const { webServices, performHandshake } = createTrustedServices({
  http,
  device: { os, version, model, getUniqueId, isRTL },
  session: {
    // Each member looks the session up when it is called; passing `connected` itself would fix it
    // at undefined.
    read: () => current().read(),
    change: (prop, value) => current().change(prop, value),
    forgetGuest: () => current().forgetGuest(),
    end: () => current().end(),
  } satisfies ServiceSession,
  settings,
  ciphers,
  clock: createClock(),
  random: Math.random,
});

/** Gives the client the session that it reads at every call. */
export function connectSession(session: ServiceSession): WebServices {
  // A later call replaces the session for the same client.
  connected = session;
  return webServices;
}

/** For the session values that the device keeps. */
export const { encryptWithCTR, decryptWithCTR } = ciphers;
