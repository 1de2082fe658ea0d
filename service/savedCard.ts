import { createHmac, timingSafeEqual } from 'node:crypto';
import { Refusal } from './ask.ts';

/** The order that a saved-card payment carries. */
interface SavedCardOrder {
  DonorId: number;
  DonationAmount: number;
  donationIds: string;
}

/** An order is good for a second; slow connections get some more. */
const GRACE = 20_000;

const decode = (part = '') => JSON.parse(Buffer.from(part, 'base64url').toString('utf8'));

/** Reads the signed order; one that was changed, or is old, pays nothing. */
export function readSavedCardOrder(token: string, secret: string, now: number): SavedCardOrder {
  const [header, claims, signature = ''] = token.split('.');
  const expected = createHmac('sha256', secret).update(`${header}.${claims}`).digest();
  const given = Buffer.from(signature, 'base64url');
  if (!secret || given.length !== expected.length || !timingSafeEqual(given, expected))
    throw new Refusal(401, 'The payment is not signed');
  if (decode(header).alg !== 'HS256') throw new Refusal(401, 'The payment is not signed as agreed');
  const { exp, additional } = decode(claims);
  if (!(exp > now - GRACE)) throw new Refusal(401, 'The payment order has expired');
  return JSON.parse(additional);
}
