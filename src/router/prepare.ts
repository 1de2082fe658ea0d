import { loadFonts } from '../platform/fonts';
import { performHandshake } from '../services/client';
import { fontFiles } from '../theme/fonts';
import { faces } from '../theme/theme';
import { routes, tabs } from './routes';
import { fetchScreen } from './screenCode';

/** Fonts that take longer come while the donor reads already; code that does shows in its screen's place. */
const LONGEST_WAIT = 5_000;

/** Gets all that the first tab is made of side by side, and with it the service's trust: false when that is refused. */
async function prepare(): Promise<boolean> {
  const parts = Promise.allSettled([
    loadFonts(fontFiles, faces),
    ...[routes.MainPage, tabs.Main].map(([load]) => fetchScreen(load)),
  ]);
  const isUnderstood = await performHandshake().catch(() => false);
  if (isUnderstood) await Promise.race([parts, new Promise(resolve => setTimeout(resolve, LONGEST_WAIT))]);
  return isUnderstood;
}

let begun: Promise<boolean> | undefined;

/** Begins before anything is drawn. */
export function prepareAhead(): void {
  begun = prepare();
}

/** What has begun already or, when that was used up, a new try. */
export function prepared(): Promise<boolean> {
  const current = begun ?? prepare();
  begun = undefined;
  return current;
}
