import type { IncomingHttpHeaders } from 'node:http';
import { createCiphers } from '../src/services/ciphers.ts';
import { handshakeDigest, minuteCount, requestToken, sha256Hex, TOKEN_LENGTH } from '../src/services/signing.ts';
import { Refusal } from './ask.ts';
import type { ServiceSettings } from './settings.ts';

const AGENT = /^(Halvera\/(android|ios)\/|Mozilla\/)/;

const one = (value: string | string[] | undefined) => (Array.isArray(value) ? value[0] : value) ?? '';

/** Opens the handshake and checks what every later request proves with it. */
export function createGuard(settings: ServiceSettings, now: () => number) {
  const ciphers = createCiphers(settings);
  // Drawn from the build's own key, so that an app stays signed in over a restart of the service.
  const secret = (name: string) => sha256Hex(`${name} ${settings.aesKey}`);
  const requestId = new RegExp(
    `^${settings.requestIdTemplate.replace(/[xy]/g, place => (place === 'x' ? '[0-9a-f]' : '[89ab]'))}$`,
  );
  const values = { Segment: secret('segment').slice(0, 24), Pass: secret('pass').slice(0, 24), Key: secret('key') };

  /** Phone and service may stand on either side of a minute. */
  const aroundNow = (proof: string, of: (minute: number) => string) =>
    [0, -1, 1].some(shift => of(minuteCount(now()) + shift) === proof);

  /** What has come once may come again, whenever the line broke. */
  const accepted = new Set<string>();

  return {
    ciphers,

    handshake(headers: IncomingHttpHeaders) {
      if (!aroundNow(one(headers.auth), minute => handshakeDigest(settings.timeLabel, minute)))
        throw new Refusal(401, 'The handshake digest is wrong');
      return { Data: ciphers.encryptString(`${values.Segment},${values.Pass},AppKey=${values.Key},Version=1`) };
    },

    /** `anyAgent`: the upload of a profile sends no agent of its own. */
    check(headers: IncomingHttpHeaders, anyAgent = false) {
      const auth = one(headers.auth);
      const id = auth.slice(TOKEN_LENGTH);
      const problem =
        (!accepted.has(auth) &&
          !aroundNow(auth.slice(0, TOKEN_LENGTH), minute => requestToken(values, settings.timeLabel, minute)) &&
          'Auth does not hold the token of this minute') ||
        (!requestId.test(id) && 'Auth does not end in a request id') ||
        (one(headers.kth) !== sha256Hex(id) && 'KTH is not the digest of the request id') ||
        (one(headers.key) !== values.Key && 'Key is not the one of the handshake') ||
        (!anyAgent && !AGENT.test(one(headers['user-agent'])) && 'User-Agent is not the app or a browser');
      if (problem) throw new Refusal(401, problem);
      accepted.add(auth);
    },
  };
}
