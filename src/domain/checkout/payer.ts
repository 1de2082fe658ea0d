import type { Run } from '../../store/run';
import { donorIdOf, hasSessionEnded } from '../../store/selectors';
import { inTime } from './patience';

const KEY = 'encryptDonor';

/**
 * Who a payment page charges, encrypted; empty when nobody says. It stands in the page's address, where others may find
 * it: each page gets a new one, and the kept one serves while the service is silent.
 */
export async function askPayer({ api, getState, storage, wait }: Run): Promise<string> {
  const owner = donorIdOf(getState());
  const reply = await inTime({ wait }, api.EncryptDonor());
  const payer = reply ?? (await storage.get(KEY).catch(() => null));
  // Whoever has signed in meanwhile pays under another id; a refusal is no id at all.
  if (typeof payer !== 'string' || donorIdOf(getState()) !== owner || hasSessionEnded(getState())) return '';
  if (reply) await storage.set(KEY, payer).catch(() => undefined);
  return payer;
}
