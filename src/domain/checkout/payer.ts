import type { Run } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import { remembered } from './remembered';

const KEY = 'encryptDonor';

async function fetchPayer({ api, getState, storage }: Run): Promise<string> {
  const kept = await storage.get(KEY).catch(() => null);
  if (kept) return kept;
  const owner = donorIdOf(getState());
  const reply = await api.EncryptDonor();
  // Whoever has signed in meanwhile pays under another id; a refusal is no id at all.
  if (typeof reply !== 'string' || donorIdOf(getState()) !== owner) return '';
  await storage.set(KEY, reply).catch(() => undefined);
  return reply;
}

/** Who the payment pages charge, encrypted; empty when nobody says. Whoever signs in above an open checkout pays it. */
export function payerOf(run: Run): () => Promise<string> {
  const ask = () => remembered(() => fetchPayer(run));
  let owner = donorIdOf(run.getState());
  let payer = ask();
  return () => {
    const now = donorIdOf(run.getState());
    if (now !== owner) payer = ask();
    owner = now;
    return payer();
  };
}
