import { loadFonts } from '../platform/fonts';
import { wait, within } from '../platform/wait';
import { startUp } from '../screens/start/startUp';
import { performHandshake } from '../services/client';
import type { AppDispatch } from '../store/store';
import { fontFiles } from '../theme/fonts';
import { faces } from '../theme/theme';

/** Fonts that take longer come while the donor reads already. */
const LONGEST_WAIT = 5_000;

let open = () => {};
let begun: Promise<boolean> | undefined;

/** Begins before the first drawing: the service's answer and the fonts come while that is under way. */
export function startAhead(dispatch: AppDispatch): void {
  // The launch picture's route is there: others can take its place.
  const isOpen = new Promise<void>(resolve => {
    open = resolve;
  });
  const fonts = within(wait(LONGEST_WAIT), loadFonts(fontFiles, faces));
  begun = dispatch(startUp(performHandshake, Promise.all([fonts, isOpen])));
}

/** Lets the start go on to its first screen or, when it had none, tries anew. */
export function started(dispatch: AppDispatch): Promise<boolean> {
  open();
  const start = begun ?? dispatch(startUp(performHandshake));
  begun = undefined;
  return start;
}
