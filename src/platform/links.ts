import { APP_SCHEME, opensInBrowser } from './appLinks';
import { hear, report, say } from './preview';

/** The link that started the app: in a browser, `?link=halvera://Cart` in the page's own address. */
export async function getInitialLink(): Promise<string | null> {
  return new URLSearchParams(window.location.search).get('link');
}

/** Hears links that arrive while the app runs. */
export const subscribeLinks = (listener: (link: string) => void): (() => void) => hear('link', listener);

/** Opens the app's own page in the system's settings; a browser has none. */
export async function openAppSettings(): Promise<void> {
  report('links', 'open', 'app-settings:');
}

/** Opens an address outside the app: a web page, a dialler number, another app. Rejects when nothing can open it. */
export async function openOutside(address: string): Promise<void> {
  report('links', 'open', address);
  if (address.startsWith(APP_SCHEME)) say('link', address);
  else if (opensInBrowser(address)) window.open(address, '_blank', 'noopener');
  else throw new Error(`No app opens ${address}`);
}
