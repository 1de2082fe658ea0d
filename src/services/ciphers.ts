import { cbc, ctr } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { fromBase64, toBase64 } from '../platform/base64';

interface CipherSettings {
  /** 16, 24 or 32 bytes, hexadecimal. */
  aesKey: string;
  /** 16 bytes, hexadecimal; used for request fields and the handshake only. */
  aesIv: string;
  /** The counter that every stored value starts from. */
  ctrStart: number;
}

const ENCRYPTION_MARKER = '!=!enc!=!';
const BLOCK = 16;

function counterBlock(start: number): Uint8Array {
  const block = new Uint8Array(BLOCK);
  new DataView(block.buffer).setUint32(BLOCK - 4, start);
  return block;
}

/** The ciphers of one build. `onUnreadable` hears of a handshake answer that cannot be decrypted. */
export function createCiphers(settings: CipherSettings, onUnreadable: () => void = () => {}) {
  const fieldCipher = (options?: { disablePadding: boolean }) =>
    cbc(hexToBytes(settings.aesKey), hexToBytes(settings.aesIv), options);
  const storedValueCipher = () => ctr(hexToBytes(settings.aesKey), counterBlock(settings.ctrStart));

  return {
    /** Encrypts a field of a request; yields nothing when it cannot. */
    encryptString(text: string): string | undefined {
      try {
        return toBase64(fieldCipher().encrypt(utf8ToBytes(text)));
      } catch {
        return undefined;
      }
    },

    /** Decrypts the service's text. The padding characters stay at its end: its readers stop before them. */
    decryptFunc(text: string): string | undefined {
      try {
        return bytesToUtf8(fieldCipher({ disablePadding: true }).decrypt(fromBase64(text)));
      } catch {
        onUnreadable();
        return undefined;
      }
    },

    /** Encrypts a value that is kept on the device. */
    encryptWithCTR(value: string | number): string {
      return bytesToHex(storedValueCipher().encrypt(utf8ToBytes(String(value)))) + ENCRYPTION_MARKER;
    },

    /** Reads a kept value back; one that was stored plain comes back as it is. */
    decryptWithCTR<T extends string | null | undefined>(value: T): T | string {
      if (!value?.endsWith(ENCRYPTION_MARKER)) return value;
      return bytesToUtf8(storedValueCipher().decrypt(hexToBytes(value.replace(ENCRYPTION_MARKER, ''))));
    },
  };
}

export type Ciphers = ReturnType<typeof createCiphers>;
