import { http } from '../../platform/http';
import { isRTL } from '../../platform/layoutDirection';
import { settings } from '../../settings';

/** What the charity puts at the top of the home page for a season. */
export interface LogoDocument {
  /** Opens when the logo is pressed. */
  deepLink?: string;
  /** A Lottie animation that takes the logo's place. */
  jsonObject?: object;
}

/** An empty one when it can't be had: the usual logo does. */
export async function fetchLogoDocument(): Promise<LogoDocument> {
  const name = isRTL ? 'newappintro1' : 'newappintroen1';
  try {
    const reply = await http(settings.shortLinksUrl + name, { method: 'GET', headers: {} });
    return JSON.parse(await reply.text()) ?? {};
  } catch {
    return {};
  }
}
