import { openOutside } from './links';
import { share } from './share';
import { wait } from './wait';

const addresses = {
  whatsapp: (text: string) => `whatsapp://send?text=${text}`,
  messenger: (_text: string, url: string) => `fb-messenger://share?link=${url}`,
  facebook: (_text: string, url: string) => `https://www.facebook.com/sharer/sharer.php?u=${url}`,
  instagram: (text: string) => `instagram://sharesheet?text=${text}`,
  snapchat: (_text: string, url: string) => `snapchat://creativeKitWeb/camera/1?attachmentUrl=${url}`,
  linkedin: (_text: string, url: string) => `https://www.linkedin.com/sharing/share-offsite/?url=${url}`,
};

/** The sheet from which the donor shares has gone by then: an iPhone freezes where its own opens over one that goes. */
const CLOSING_TIME = 300;

export type ShareApp = keyof typeof addresses;

/** Shares with one app; where it is missing, the share sheet offers the others. */
export async function shareWith(app: ShareApp, message: string, url: string): Promise<void> {
  const text = `${message} ${url}`;
  const address = addresses[app](encodeURIComponent(text), encodeURIComponent(url));
  await openOutside(address).catch(() => wait(CLOSING_TIME).then(() => share(text)));
}
