import type { RecaptchaClient } from '../platform/recaptchaClient';
import { within } from '../platform/wait';
import { createTrust } from '../services/trust';

/** Whoever asks for a token waits for the client that is on its way, and has another one fetched after a failure. */
export function createCaptcha(fetchClient: () => Promise<RecaptchaClient>, patience: () => Promise<void>) {
  const { proof: ready } = createTrust(fetchClient, patience);
  return {
    ready,
    /** A token for the action; nothing when there is none to be had in time. */
    async generateToken(action: string): Promise<string | undefined> {
      const client = await ready();
      if (!client) return undefined;
      return within(patience(), client.execute(action));
    },
  };
}
