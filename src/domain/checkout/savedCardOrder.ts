import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { toBase64 } from '../../platform/base64';
import type { Id } from '../../services/records/replies';

export interface SavedCardOrder {
  donorId: Id;
  /** Two letters. */
  country: string;
  amount: number;
  ids: string;
}

const toBase64Url = (bytes: Uint8Array) => toBase64(bytes).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

const encode = (part: object) => toBase64Url(utf8ToBytes(JSON.stringify(part)));

/** An order is good for this long, in milliseconds; the service reads its end in milliseconds, too. */
const LIFETIME = 1000;

/** Signs what a saved card is to be charged (a web token, HS256). The service charges exactly what it says. */
export function signOrder(order: SavedCardOrder, issuer: string, secret: string, now = Date.now()): string {
  const claims = {
    iss: issuer.replace(/\/$/, ''),
    exp: now + LIFETIME,
    additional: JSON.stringify({
      DonorId: order.donorId,
      CountryData: order.country,
      DonationAmount: order.amount,
      donationIds: order.ids,
      makeDefaultCredit: 'false',
      SelectCreditMethod: true,
    }),
  };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${toBase64Url(hmac(sha256, utf8ToBytes(secret), utf8ToBytes(text)))}`;
}
