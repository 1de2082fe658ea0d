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

/** The credential, plain or inside another address: a site may send the donor to a page that is to lead back. */
const CREDENTIAL = /(?:[?&;]|%(?:25)*(?:3f|26|3b))auth(?:=|%(?:25)*3d)/i;

/** The address of the page in front, as it may be shown and handed on: never with the donor's credential. */
export function openAddress(reported: string, asked: string): string {
  if (reported.toLowerCase().startsWith(SIGN_ON.toLowerCase())) return asked;
  if (!CREDENTIAL.test(reported)) return reported;
  const address = parse(reported);
  address?.searchParams.delete('auth');
  return address && !CREDENTIAL.test(address.href) ? address.href : asked;
}

/** What heads a page without a title. */
export const headingOf = (address: string): string => address.replace(/[?#].*$/, '');

interface PreparedPage {
  address: string;
  /** For the request of this one address. */
  authorization: string;
}

/** Signed-in donors reach the charity's own pages signed in. Every other page learns nothing of them. */
export async function preparePage(
  asked: string,
  donor: { donorId: Id | null; token: string | null },
  encryptDonor: () => Promise<string | undefined>,
): Promise<PreparedPage> {
  const plain = { address: asked, authorization: '' };
  if (!donor.donorId || !isOwnPage(asked)) return plain;
  const credential = await encryptDonor().catch(() => undefined);
  return credential ? { address: signOnAddress(asked, credential), authorization: donor.token ?? '' } : plain;
}
