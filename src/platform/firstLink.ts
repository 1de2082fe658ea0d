import { getInitialLink } from './links';
import { storage } from './storage';

const FOLLOWED = 'followedLink';

let followed: string | null = null;

/** The link that started the app, once: a restart within the same process is handed it again. */
export async function takeFirstLink(): Promise<string | null> {
  const [link, earlier] = await Promise.all([getInitialLink(), storage.get(FOLLOWED).catch(() => null)]);
  followed = link;
  if (earlier !== null) storage.remove(FOLLOWED).catch(() => {});
  return link === earlier ? null : link;
}

/** To be told before the app restarts. A link that nobody has followed yet waits for the next start. */
export async function keepFollowedLink(): Promise<void> {
  if (followed) await storage.set(FOLLOWED, followed).catch(() => {});
}
