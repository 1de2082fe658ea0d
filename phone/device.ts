import type { Language } from '../src/localization/texts';
import type { OS } from './native/side';

/** What a phone keeps when the app restarts. */
export interface Device {
  os: OS;
  language: Language;
  /** What decides the direction of the layout from the next start on. */
  layout: { forcesRTL: boolean; allowsRTL: boolean };
  /** An installed version had this one's package for languages. */
  hasSettledLayout?: boolean;
  isOnline: boolean;
  /** The app has the keys of all outside services. */
  hasServices: boolean;
  /** The link that opened the app. */
  link?: string;
  /** The phone starts the app without a window, as Android does for a message. */
  isUnseen?: boolean;
  stored: Map<string, string>;
  keyChain: Map<string, string>;
  /** Modules that the donor lets the app use. */
  allowed: Set<string>;
  /** Modules that the donor doesn't let the app use, whenever it asks. */
  refused: Set<string>;
  /** How many metres its position may be off; absent while location is switched off. */
  accuracy?: number;
  /** Where the stand-in service answers. */
  service: string;
  /** What becomes of answers on their way, by a part of their address. */
  changes: Map<string, (text: string) => string | Promise<string>>;
  /** What a screen reader has been given to say. */
  said: string[];
  /** Every call of the native side, as "Module.method". */
  calls: string[];
  /** All that went wrong, with the places in the source. */
  faults: string[];
  restart(): void;
}
