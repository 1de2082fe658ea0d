import { leadsToSignOn, namesDonor, plain, SIGN_ON, withoutParameters } from '../../domain/common/donorInAddress';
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

/**
 * By what the charity's own pages know the app. Android calls itself so on every later page as well, and sites that don't
 * know such a browser may play no films.
 */
export const headersFor = (asked: string, authorization: string): Record<string, string> | undefined =>
  isOwnPage(asked) ? { Authorization: authorization, 'User-Agent': 'hv-mobile-app' } : undefined;

/** The page that signs the donor in on the web site, and then leads on to the page that was asked for. */
const signOnAddress = (address: string, credential: string): string =>
  `${settings.siteUrl}ar/qa/${SIGN_ON}?url=${address.replaceAll('&', ';').replaceAll('#', '%23')}&auth=${credential}`;

/**
 * The address of the page in front, as it may be shown and handed on: never with the donor's credential, whatever it is
 * called there. A page that is to lead back to the sign-on stands for the one that was asked for.
 */
export function openAddress(reported: string, asked: string, credential?: string): string {
  return withoutParameters(
    leadsToSignOn(reported) ? asked : reported,
    parameter => namesDonor(parameter) || Boolean(credential && plain(parameter).includes(plain(credential))),
  );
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
  if (!donor.donorId || !donor.token || !isOwnPage(asked)) return asGuest;
  const credential = await encryptDonor().catch(() => undefined);
  return credential ? { address: signOnAddress(asked, credential), authorization: donor.token, credential } : asGuest;
}
