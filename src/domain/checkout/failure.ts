import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';

/** The service's words for a payment that failed, if it has any. A link may bring an old one: it says nothing of others. */
export const loadFailureMessage = act(async ({ api }, checkoutId: Id): Promise<string | undefined> => {
  const reply = await api.GetFailedCheckoutMessage(checkoutId).catch(() => undefined);
  return reply?.Message || undefined;
});
