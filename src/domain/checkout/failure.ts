import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';
import { callOffAll } from './underWay';

/**
 * The service's words for a payment that failed, if it has any. Then nothing is charged any more, also of what the donor
 * was paying on a page outside the app.
 */
export const loadFailureMessage = act(async (run, checkoutId: Id): Promise<string | undefined> => {
  const reply = await run.api.GetFailedCheckoutMessage(checkoutId).catch(() => undefined);
  if (checkoutId && reply?.Message) await callOffAll(run);
  return reply?.Message || undefined;
});
