import { appStrings } from '../../localization/strings';
import { within } from '../../platform/wait';
import { observable } from '../../store/observable';
import type { Run } from '../../store/run';

/** The newest look-up that is on its way, and whether the donor is still where it was asked for. */
export const lookUps = observable<{ newest?: { isHere: () => boolean } }>({});

const PATIENCE = 20_000;

/**
 * Waits for what a shortcut has to ask the service first. The donor sees that at once and hears when it fails, or when
 * there is no such thing any more: null. For one who has moved on meanwhile, or pressed another shortcut, the answer
 * opens nothing.
 */
export async function lookUp<Found>(run: Run, question: Promise<Found | null | undefined>): Promise<Found | undefined> {
  const { navigation, showToast, wait } = run;
  const own = { isHere: navigation.visit() };
  lookUps.set({ newest: own });
  const found = await within(wait(PATIENCE), question);
  if (lookUps.get().newest !== own) return undefined;
  lookUps.set({ newest: undefined });
  if (!own.isHere()) return undefined;
  const { failedToLoad, gone, goneDesc } = appStrings.kit;
  if (found) return found;
  showToast({ type: 'error', ...(found === null ? { title: gone, message: goneDesc } : { title: failedToLoad }) });
  return undefined;
}
