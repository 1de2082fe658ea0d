import { appStrings } from '../../localization/strings';
import { pauseAfter, within } from '../../platform/wait';
import { observable } from '../../store/observable';
import type { Run } from '../../store/run';

/** The newest look-up that is on its way, and whether the donor is still where it was asked for. */
export const lookUps = observable<{ newest?: { isHere: () => boolean } }>({});

/** Long enough for a second handshake with a busy service. */
const PATIENCE = 40_000;
const PAUSE = 2000;

/** Nothing, once the answer has failed; null is one, too. */
type Answer<Found> = Found | null | undefined;

/**
 * Waits for what a shortcut has to ask the service first, and asks once more where that fails: nobody finds a message's
 * link again. The donor sees that at once and hears when it fails, or when there is no such thing any more: null. For one
 * who has moved on meanwhile, or pressed another shortcut, the answer opens nothing.
 */
export async function lookUp<Found>(
  run: Run,
  question: Promise<Answer<Found>>,
  askAgain: () => Answer<Found> | Promise<Answer<Found>>,
): Promise<Found | undefined> {
  const { navigation, showToast, wait } = run;
  const own = { isHere: navigation.visit() };
  const isWanted = () => lookUps.get().newest === own && own.isHere();
  async function askTwice() {
    const found = await question.catch(() => undefined);
    if (found !== undefined || !isWanted()) return found;
    await wait(pauseAfter(1, PAUSE));
    return isWanted() ? askAgain() : undefined;
  }

  lookUps.set({ newest: own });
  const found = await within(wait(PATIENCE), askTwice());
  const isStillWanted = isWanted();
  if (lookUps.get().newest === own) lookUps.set({ newest: undefined });
  if (!isStillWanted) return undefined;
  const { failedToLoad, gone, goneDesc } = appStrings.kit;
  if (found) return found;
  showToast({ type: 'error', ...(found === null ? { title: gone, message: goneDesc } : { title: failedToLoad }) });
  return undefined;
}
