import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** What the handshake hands out; every later request is signed with it. */
export interface HandshakeValues {
  Segment: string;
  Pass: string;
  Key: string;
}

export interface RequestHeaders {
  Auth: string;
  Key: string;
  KTH: string;
  Authorization: string;
  CTH: string;
  DeviceId: string;
  DeviceUniqueId: string;
  'User-Agent': string;
  EncryptedCheckoutId: string;
}

interface RequestSignature {
  Auth: string;
  Key: string;
  KTH: string;
}

/** `Auth` is the token, this many characters long, and then the request's id. */
export const TOKEN_LENGTH = 64;

export const sha256Hex = (text: string) => bytesToHex(sha256(utf8ToBytes(text)));

/** Whole minutes since 1970, the clock that app and service share. */
export const minuteCount = (milliseconds: number) => Math.floor(milliseconds / 60_000);

/** What the app opens the handshake with. */
export const handshakeDigest = (timeLabel: string, minute: number) => sha256Hex(timeLabel + minute);

/** The proof that a request comes from an app that has passed the handshake; it changes every minute. */
export const requestToken = (values: Pick<HandshakeValues, 'Segment' | 'Pass'>, timeLabel: string, minute: number) =>
  sha256Hex(`${values.Segment},${values.Pass},${timeLabel}${minute}`);

/**
 * A fresh id for one request, drawn over the template: `x` is any digit, `y` the variant digit (8, 9, a, b),
 * everything else stands as it is.
 */
export function createRequestId(template: string, milliseconds: number, random: () => number): string {
  let running = milliseconds;
  return template.replace(/[xy]/g, place => {
    const digit = Math.floor((running + random() * 16) % 16);
    running = Math.floor(running / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}

/** The three headers that prove a request: its token, its id and the id's digest. */
export const signRequest = (token: string, key: string, id: string): RequestSignature => ({
  Auth: token + id,
  Key: key.trim(),
  KTH: sha256Hex(id),
});

const before = (text: string, mark: string) => text.slice(0, Math.max(text.indexOf(mark), 0));
const after = (text: string, mark: string) => text.slice(Math.max(text.indexOf(mark), 0) + 1);

/** Reads the decrypted handshake answer: segment, pass, label=key, and more that is of no concern here. */
export function parseHandshake(text: string): HandshakeValues {
  const rest = after(text, ',');
  const labelled = after(rest, ',');
  return { Segment: before(text, ','), Pass: before(rest, ','), Key: before(after(labelled, '='), ',') };
}
