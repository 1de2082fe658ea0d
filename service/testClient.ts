/*
 * Gives tests two ways to call the service over HTTP: a bare caller that makes its own handshake
 * and signatures, and the app's own web services built around a fixed device. startService opens a
 * service on a local port and returns it together with a bare caller for its address. That caller
 * keeps its handshake values and the last token given to signIn, and uses both for later calls.
 * appClient takes its session from outside, for which sessionOf wraps a plain object held by the
 * test.
 */
import type { AddressInfo } from 'node:net';
import type { Http } from '../src/platform/http.ts';
import { createCiphers } from '../src/services/ciphers.ts';
import type { ServiceSession, SessionValues } from '../src/services/session.ts';
import {
  createRequestId,
  type HandshakeValues,
  handshakeDigest,
  minuteCount,
  parseHandshake,
  requestToken,
  signRequest,
} from '../src/services/signing.ts';
import { createWebServices, shakeHands } from '../src/services/webServices.ts';
import { withoutNulls } from '../src/services/withoutNulls.ts';
import { createService, type ServiceOptions } from './service.ts';
import { readSettings } from './settings.ts';

/** The plainest caller that knows how to sign. */
export function callerOf(address: string) {
  const settings = readSettings();
  // Worked out anew for each request, since both the handshake digest and the request token depend
  // on the current minute.
  const minute = () => minuteCount(Date.now());
  let values: HandshakeValues | undefined;
  let token: string | null = null;

  // The address ends with a slash, so paths must not begin with one. Only an undefined body makes
  // a GET; null or an empty object is still posted.
  const send = (path: string, headers: Record<string, string>, body?: unknown) =>
    fetch(address + path, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { 'Content-Type': 'application/json', 'User-Agent': 'Halvera/android/1.0.0', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });

  async function shakeHands(): Promise<HandshakeValues> {
    const reply = await send(
      'api/mobiledevice/Getappinfo?appId=1',
      { Auth: handshakeDigest(settings.timeLabel, minute()) },
      {},
    );
    const { Data } = (await reply.json()) as { Data: string };
    return parseHandshake(createCiphers(settings).decryptFunc(Data) ?? '');
  }

  async function signed(): Promise<Record<string, string>> {
    // Shakes hands before the first signed call and keeps the values. If the handshake throws,
    // nothing is kept and the next call tries again.
    values ??= await shakeHands();
    const id = createRequestId(settings.requestIdTemplate, Date.now(), Math.random);
    return {
      ...signRequest(requestToken(values, settings.timeLabel, minute()), values.Key, id),
      Authorization: `Bearer ${token}`,
    };
  }

  return {
    signIn: (given: string | null) => {
      token = given;
    },
    /** GET without a body, POST with one; extra headers win. */
    async call<T = Record<string, unknown>>(path: string, body?: unknown, headers: Record<string, string> = {}) {
      // An error status is returned rather than thrown, so a test can check refusals; a reply that
      // isn't JSON rejects.
      const reply = await send(path, { ...(await signed()), ...headers }, body);
      return { status: reply.status, body: withoutNulls(await reply.json()) as T };
    },
  };
}

/** A session that a test reads and changes as it likes. */
export const sessionOf = (values: SessionValues): ServiceSession => ({
  // Hands out the very object the test passed in, and change writes into it, so both sides see
  // each other's changes.
  read: () => values,
  change: (name, value) => void Object.assign(values, { [name]: value }),
  forgetGuest: async () => {},
  end: () => {},
});

/** The app's own client, as a phone would have it. */
export function appClient(
  serviceUrl: string,
  session: ServiceSession,
  { http = fetch, isRTL = false }: { http?: Http; isRTL?: boolean } = {},
) {
  const settings = readSettings();
  // Shared by the client and its handshake, so that both work on the same session, settings and
  // ciphers.
  const parts = {
    http,
    device: { os: 'android', version: '1.0.0', model: 'Test', isRTL, getUniqueId: async () => 'd1' } as const,
    session,
    settings: { ...settings, guestDonorId: String(settings.guestDonorId), serviceUrl },
    ciphers: createCiphers(settings),
    clock: Date.now,
    random: Math.random,
    pause: async () => {},
  };
  const api = createWebServices(parts);
  return { api, shakeHands: () => shakeHands(api, parts) };
}

/** A service on a free port, and a caller. */
export async function startService(options?: ServiceOptions) {
  const service = createService(options);
  // Port 0 lets the system pick a free one, which is known only once the server listens; hence the
  // wait before the address is read.
  await new Promise<void>(done => service.listen(0, '127.0.0.1', done));
  const address = `http://127.0.0.1:${(service.address() as AddressInfo).port}/`;
  return {
    ...callerOf(address),
    service,
    address,
    control: service.control,
    close: () => new Promise(done => service.close(done)),
  };
}

export type TestClient = Awaited<ReturnType<typeof startService>>;
