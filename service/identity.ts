import type { Ciphers } from '../src/services/ciphers.ts';

/** Ids that travel in web addresses: encrypted, and in letters that every address takes. */
export const sealId = (ciphers: Ciphers, id: number) =>
  Buffer.from(ciphers.encryptString(`id ${id}`) ?? '', 'base64').toString('hex');

/** The id behind a sealed text; 0 when the text was not made here. */
export function openId(ciphers: Ciphers, sealed: string): number {
  if (!/^([0-9a-f]{32})+$/.test(sealed)) return 0;
  const text = ciphers.decryptFunc(Buffer.from(sealed, 'hex').toString('base64')) ?? '';
  return Number(/^id (\d+)/.exec(text)?.[1] ?? 0);
}
