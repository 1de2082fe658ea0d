import { device } from './device';
import { openLink } from './links';

/** Opens another app or, where it is missing, its page in the store. */
export async function openApp(link: string, storePage: string): Promise<void> {
  await openLink(link).catch(() => openLink(storePage));
}

/** Opens the dialler with a number; an iPhone asks first. */
export function dial(digits: string): Promise<void> {
  return openLink(`${device.os === 'ios' ? 'telprompt' : 'tel'}:${digits}`);
}
