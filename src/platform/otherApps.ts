import { device } from './device';
import { openOutside } from './links';

/** How the two stores know an app. */
interface StoreIds {
  android?: string;
  ios?: string;
}

const storePage = ({ android, ios }: StoreIds) =>
  device.os === 'ios'
    ? `https://apps.apple.com/app/id${ios}`
    : `https://play.google.com/store/apps/details?id=${android}`;

/** Opens another app or, where it is missing, its page in the store. */
export async function openApp(link: string, ids: StoreIds): Promise<void> {
  await openOutside(link).catch(() => openOutside(storePage(ids)));
}

/** Opens the dialler with a number; an iPhone asks first. */
export function dial(digits: string): Promise<void> {
  return openOutside(`${device.os === 'ios' ? 'telprompt' : 'tel'}:${digits}`);
}
