import type { Fields } from '../ask.ts';
import { tiles } from '../data/tiles.ts';
import type { Language } from '../language.ts';
import type { State } from '../state/state.ts';
import { type Answer, type Page, redirect } from './layout.ts';
import { paymentPages } from './payment.ts';
import { sitePage } from './site.ts';

/** By which donors share a campaign: the app opens its page. */
const shortLinks: Record<string, { id: number }> = {
  '/10x10': tiles.tenDays,
  '/10by10': tiles.lastTen,
  '/traweehapp': tiles.taraweeh,
};

/** The charity's web page at an address; nothing when the address is none of theirs. */
export function pageAt(
  state: State,
  method: string,
  address: URL,
  form: Fields,
  cookies = '',
): Answer<Page | undefined> {
  const campaign = shortLinks[address.pathname];
  if (campaign) return redirect(`/?link=halvera://pageByTabIndex/${campaign.id}`);
  const [, language, path] = /^\/+(ar|en)\/(.+)$/.exec(address.pathname) ?? [];
  if (!path) return undefined;
  const request = { state, language: language as Language, address, form, cookies };
  return paymentPages[`${method} ${path}`]?.(request) ?? sitePage(method, path, request);
}
