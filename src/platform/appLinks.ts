export const APP_SCHEME = 'halvera:';

const OPENED_ELSEWHERE = ['http:', 'https:', 'tel:', 'telprompt:', 'sms:', 'mailto:'];

/** Whether a browser may be asked to open an address; other schemes belong to apps that only phones have. */
export function opensInBrowser(address: string): boolean {
  return URL.canParse(address) && OPENED_ELSEWHERE.includes(new URL(address).protocol);
}

/** Pages for Android may wrap another app's link in what it wants besides: intent://pay/7#Intent;scheme=bank;end. */
export function appAddress(link: string): string {
  const [, rest, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+)/i.exec(link) ?? [];
  return scheme ? `${scheme}:${rest}` : link;
}

const LINK = new RegExp(`^(https?:|${APP_SCHEME})`, 'i');

/**
 * The link in what the phone hands over: sign-in services answer by addresses, too, and Expo Go wraps the app's own links in
 * that of the bundle, exp://192.168.1.5:8081/--/Cart.
 */
export function linkIn(address: string | null): string | null {
  const [, wrapped] = /^exps?:\/\/[^/?#]+\/--\/(.+)/.exec(address ?? '') ?? [];
  if (wrapped) return `${APP_SCHEME}//${wrapped}`;
  return address && LINK.test(address) ? address : null;
}
