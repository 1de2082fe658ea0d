import type { Fields } from '../ask.ts';
import type { Language } from '../language.ts';
import type { State } from '../state/state.ts';
import type { Answer, Page } from './layout.ts';
import { paymentPages } from './payment.ts';
import { sitePage } from './site.ts';

/** The charity's web page at an address; nothing when the address is none of theirs. */
export function pageAt(state: State, method: string, address: URL, form: Fields): Answer<Page | undefined> {
  const [, language, path] = /^\/+(ar|en)\/(.+)$/.exec(address.pathname) ?? [];
  if (!path) return undefined;
  const request = { state, language: language as Language, address, form };
  return paymentPages[`${method} ${path}`]?.(request) ?? sitePage(method, path, request);
}
