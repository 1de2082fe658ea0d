import type { Id } from '../../services/records/replies';
import { settings } from '../../settings';

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** The browser shows web pages and nothing else. */
export function webAddress(address: string | undefined): string | undefined {
  const trimmed = address?.trim() ?? '';
  return /^https?:$/.test(parse(trimmed)?.protocol ?? '') ? trimmed : undefined;
}

const ownHosts = [settings.siteUrl, settings.cardPaymentUrl, settings.debitPaymentUrl].map(address =>
  new URL(address).host.replace(/^www\./, ''),
);

/** Whether a page is the charity's: on its site, or on a part of it. */
function isOwnPage(address: string): boolean {
  const host = parse(address)?.host ?? '';
  return ownHosts.some(own => host === own || host.endsWith(`.${own}`));
}

const SIGN_ON = `${settings.siteUrl}ar/qa/account/singlesignon`;

/** The page that signs the donor in on the web site, and then leads on to the page that was asked for. */
const signOnAddress = (address: string, credential: string): string =>
  `${SIGN_ON}?url=${address.replaceAll('&', ';').replaceAll('#', '%23')}&auth=${credential}`;

/** What an address holds, also inside others, in plain small letters. */
function plain(text: string): string {
  const decoded = text.replace(/%([2-7][\da-f])/gi, (_all, code) => String.fromCharCode(Number.parseInt(code, 16)));
  return decoded === text ? text.toLowerCase() : plain(decoded);
}

/** By these names the charity's pages know a donor. */
const NAMES_DONOR = /[?&;#](auth|donorid)=/;

/**
 * The address of the page in front, as it may be shown and handed on: never with the donor's credential, whatever it is
 * called there. A page that is to lead back to the sign-on stands for the one that was asked for.
 */
export function openAddress(reported: string, asked: string, credential?: string): string {
  const address = plain(reported).includes(plain(SIGN_ON)) ? asked : reported;
  const [page = '', ...parameters] = address.split(/(?=[?&#])/);
  const open = parameters.filter(parameter => {
    const held = plain(parameter);
    return !NAMES_DONOR.test(held) && !(credential && held.includes(plain(credential)));
  });
  // The first that is left takes the place of the first.
  return page + open.join('').replace(/^&/, parameters[0]?.charAt(0) ?? '');
}

/** What heads a page without a title: where it is, and nothing that only looks like it, such as a name before an "@". */
export function headingOf(address: string): string {
  const { protocol, host, pathname } = new URL(address);
  return `${protocol}//${host}${pathname}`;
}

export interface PreparedPage {
  address: string;
  /** For the request of this one address. */
  authorization: string;
  /** What proves the donor to the site; a guest has none. */
  credential?: string;
}

/** Signed-in donors reach the charity's own pages signed in. Every other page learns nothing of them. */
export async function preparePage(
  asked: string,
  donor: { donorId: Id | null; token: string | null },
  encryptDonor: () => Promise<string | undefined>,
): Promise<PreparedPage> {
  const asGuest = { address: asked, authorization: '' };
  if (!donor.donorId || !isOwnPage(asked)) return asGuest;
  const credential = await encryptDonor().catch(() => undefined);
  return credential
    ? { address: signOnAddress(asked, credential), authorization: donor.token ?? '', credential }
    : asGuest;
}
