import { wellFormed } from '../../services/address';
import { settings } from '../../settings';

/** A link in the three forms that routing needs. They differ in more than looks: none can stand for another. */
export interface LinkText {
  /** As received. */
  raw: string;
  /** Readable, without what the attribution service added. */
  decoded: string;
  /** The first word behind the scheme and the short-link host. */
  word: string;
  /** What stands at a place behind the word, up to a "?"; nothing where the link is shorter. */
  at(place: number): string | undefined;
}

const host = (address: string | undefined) => address?.replace(/^.*:\/\//, '').replace(/\/*$/, '/');
const shortLinkHosts = [host(settings.attributionLinksUrl), host(settings.shortLinksUrl)].filter(
  name => name !== undefined,
);

const upToQuery = (text: string) => text.split('?', 1)[0] as string;

/** The redirection holds a whole address, with parameters of its own, so all that follows it is part of it. */
const withoutAttribution = (text: string) =>
  text
    .replace(/[?&]adj_redirect=.*$/s, '')
    .replace(/([?&])adj_t=[^&]*&?/, '$1')
    .replace(/[?&]$/, '');

function normalise(decoded: string): string {
  const plain = decoded
    .replace(/[?&]adj_(t|redirect)=.*$/s, '')
    .replace(/^.*:\/\//s, '')
    .replace('%7B', '{')
    .replace('%7D', '}');
  return shortLinkHosts.reduce((text, name) => text.replace(name, ''), plain);
}

export function decodeText(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Nothing when the link can't be read, or names the app alone: that is open by then. */
export function readLink(received: unknown): LinkText | undefined {
  if (typeof received !== 'string') return undefined;
  const raw = wellFormed(received);
  const decoded = decodeText(raw);
  if (!decoded) return undefined;
  const [word = '', ...places] = normalise(decoded).split('/').map(upToQuery);
  if (!word && !places.some(Boolean)) return undefined;
  return { raw, decoded: withoutAttribution(decoded), word, at: place => places[place - 1] };
}
