import { within } from '../platform/wait';

/** Whoever asks while an answer is on its way gets that one. */
export function shared<Args extends unknown[], Answer>(ask: (...args: Args) => Promise<Answer>) {
  let running: Promise<Answer> | undefined;
  return (...args: Args): Promise<Answer> => {
    running ??= ask(...args).finally(() => {
      running = undefined;
    });
    return running;
  };
}

/**
 * What all have to wait for, such as the handshake: one attempt serves everybody. After one that failed or outlasted the
 * patience, the next who needs it tries again; so does whoever asks for a new one, while the others go on with the last.
 */
export function createTrust<Proof>(prove: () => Promise<Proof>, patience: () => Promise<void>) {
  let current: Promise<Proof | false> | undefined;
  async function attempt() {
    const proof = (await within(patience(), prove())) || false;
    if (!proof) current = undefined;
    return proof;
  }
  const renew = shared(attempt);
  return (isAnew = false): Promise<Proof | false> => {
    if (isAnew) return renew();
    current ??= attempt();
    return current;
  };
}
