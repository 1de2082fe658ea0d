import { loadFonts } from '../platform/fonts';
import { performHandshake } from '../services/client';
import { fontFiles } from '../theme/fonts';
import { faces } from '../theme/theme';

/** Fonts that take longer come while the donor reads already. */
const LONGEST_WAIT = 5_000;

/** Asks for all that the first tab needs, side by side: the service's trust and the fonts. */
function prepare() {
  const patience = new Promise(resolve => setTimeout(resolve, LONGEST_WAIT));
  return {
    isTrusted: performHandshake().catch(() => false),
    screens: Promise.race([loadFonts(fontFiles, faces).catch(() => {}), patience]),
  };
}

let begun: ReturnType<typeof prepare> | undefined;

/** Begins before anything is drawn. */
export function prepareAhead(): void {
  begun = prepare();
}

/** What has begun already or, when that was used up, a new try. */
export function prepared(): ReturnType<typeof prepare> {
  const current = begun ?? prepare();
  begun = undefined;
  return current;
}
