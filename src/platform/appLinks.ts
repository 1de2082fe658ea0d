export const APP_SCHEME = 'halvera:';

const OPENED_ELSEWHERE = ['http:', 'https:', 'tel:', 'telprompt:', 'sms:', 'mailto:'];

/** Whether a browser may be asked to open an address; other schemes belong to apps that only phones have. */
export function opensInBrowser(address: string): boolean {
  return URL.canParse(address) && OPENED_ELSEWHERE.includes(new URL(address).protocol);
}

/** Expo Go wraps the app's own links in the address of the bundle: exp://192.168.1.5:8081/--/Cart. */
export function unwrapLink(link: string | null): string | null {
  const wrapped = link && /^exps?:\/\/[^/?#]+(?:\/--\/(.*))?/.exec(link);
  if (!wrapped) return link;
  return wrapped[1] ? `${APP_SCHEME}//${wrapped[1]}` : null;
}
