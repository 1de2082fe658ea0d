import { version } from '../../package.json';
import { settings } from '../settings';
import { browserStore, remember } from './browserStore';

export interface Device {
  os: 'android' | 'ios';
  /** Version of the app. */
  version: string;
  /** The model, in plain ASCII. */
  model: string;
  /** For example "ar-QA". */
  locale: string;
  /** For example "QA"; empty when the device doesn't say. */
  region: string;
  /** For example "Asia/Qatar". */
  timeZone: string;
  /** The same for every run of one installation. */
  getUniqueId(): Promise<string>;
}

const UNIQUE_ID = 'device.uniqueId';

function newId(): string {
  return Array.from(crypto.getRandomValues(new Uint8Array(8)), byte => byte.toString(16).padStart(2, '0')).join('');
}

export const device: Device = {
  os: settings.previewOs,
  version,
  model: 'Browser',
  locale: navigator.language,
  region: new Intl.Locale(navigator.language).region ?? '',
  // Asked for only when needed: a browser takes long over the first answer.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone;
  },
  async getUniqueId() {
    const id = browserStore().getItem(UNIQUE_ID) ?? newId();
    remember(UNIQUE_ID, id);
    return id;
  },
};
