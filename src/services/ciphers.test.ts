/*
 * Compares the app's ciphers with Node's own, so that an error made alike in encrypting and
 * decrypting can't go unnoticed. Both sides share one key and vector, and the texts cover the
 * edges of a block.
 */
import { createCipheriv } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { createCiphers } from './ciphers';

const aesKey = '000102030405060708090a0b0c0d0e0f101112131415161718191a1b1c1d1e1f';
const aesIv = 'f0f1f2f3f4f5f6f7f8f9fafbfcfdfeff';
const { encryptString, decryptFunc, encryptWithCTR, decryptWithCTR } = createCiphers({ aesKey, aesIv, ctrStart: 5 });

/**
 * Nothing, less than a block, exactly one, letters of more than one byte, and several blocks.
 */
const TEXTS = ['', '97433123456', 'exactly 16 bytes', 'فاعل خير', 'a text that needs more than a single block'];

/** What Node's own cipher makes of a text. */
function reference(mode: 'cbc' | 'ctr', vector: string, text: string) {
  const cipher = createCipheriv(`aes-256-${mode}`, Buffer.from(aesKey, 'hex'), Buffer.from(vector, 'hex'));
  return Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
}

test.each(TEXTS)('a request field is what the service can decrypt: %j', text => {
  const encrypted = encryptString(text) as string;
  expect(encrypted).toBe(reference('cbc', aesIv, text).toString('base64'));
  const decrypted = decryptFunc(encrypted) as string;
  // Padding is never empty: 11 bytes get 5 characters with the code 5, and a full block of 16 gets
  // 16 more.
  const padding = 16 - (Buffer.byteLength(text) % 16);
  expect(decrypted).toBe(text + String.fromCharCode(padding).repeat(padding));
});

test.each(TEXTS)('a kept value reads back, on every version of the app: %j', text => {
  const kept = encryptWithCTR(text);
  // The start value 5 fills the end of the 16-byte counter block, hence the vector ending in 05.
  expect(kept).toBe(`${reference('ctr', '00000000000000000000000000000005', text).toString('hex')}!=!enc!=!`);
  expect(decryptWithCTR(kept)).toBe(text);
});

test('a value that was kept plain, or not at all, comes back as it is', () => {
  // The mark counts at the very end of a value; elsewhere it is plain text.
  for (const value of [undefined, null, '', '4711', 'the mark !=!enc!=! within'])
    expect(decryptWithCTR(value)).toBe(value);
  expect(decryptWithCTR(encryptWithCTR(4711))).toBe('4711');
});

test('what cannot be encrypted or read yields nothing; a damaged kept value is an error', () => {
  const onUnreadable = vi.fn();
  const ciphers = createCiphers({ aesKey, aesIv, ctrStart: 5 }, onUnreadable);
  expect(ciphers.decryptFunc('not Base64!')).toBeUndefined();
  // These are 14 bytes, valid Base64 but not a multiple of 16.
  expect(ciphers.decryptFunc(btoa('no whole block'))).toBeUndefined();
  expect(onUnreadable).toHaveBeenCalledTimes(2);
  expect(createCiphers({ aesKey: '', aesIv, ctrStart: 5 }).encryptString('97433123456')).toBeUndefined();
  expect(() => decryptWithCTR('xyz!=!enc!=!')).toThrow();
});
