import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const file = fileURLToPath(new URL('../.env', import.meta.url));

function read(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`${name} is not set; the repository's .env has it`);
  return value;
}

/** What the app's build and the service must agree on. Values of the environment win over the file's. */
export function readSettings() {
  if (existsSync(file)) process.loadEnvFile(file);
  return {
    timeLabel: read('EXPO_PUBLIC_TIME_LABEL'),
    aesKey: read('EXPO_PUBLIC_AES_KEY'),
    aesIv: read('EXPO_PUBLIC_AES_IV'),
    ctrStart: Number(read('EXPO_PUBLIC_CTR_START')),
    /** 32 places: `x` any digit, `y` the variant digit, the rest fixed marks. */
    requestIdTemplate: read('EXPO_PUBLIC_REQUEST_ID_TEMPLATE'),
    /** Stands for every donor who has no account. */
    guestDonorId: Number(read('EXPO_PUBLIC_GUEST_DONOR_ID')),
    /** Saved-card payments are refused while the app's build has no secret to sign them with. */
    savedCardSecret: process.env.EXPO_PUBLIC_SAVED_CARD_SECRET ?? '',
  };
}

export type ServiceSettings = ReturnType<typeof readSettings>;
