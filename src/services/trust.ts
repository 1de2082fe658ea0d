import { within } from '../platform/wait';

/*
 * Many ask for one proof, and its answers may come late. Four variables of `createTrust` keep that in order:
 *
 * - `current` is the proof that everybody goes by, if there is one.
 * - `asked` numbers the questions.
 * - `overtaken` is the newest question whose answer counts no more: an answer that counts raises it to its own number, and
 *   whoever was refused by the last proof raises it to that of the last question.
 * - `arrive` hands an answer that counts to all who wait for a first proof, whichever question it answers.
 */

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
 * patience, the next who needs it asks again. An answer counts however late it comes, for whoever waits by then, too: of a
 * busy service, a newer one would always be on its way.
 */
export function createTrust<Proof>(
  prove: (isOvertaken: () => boolean) => Promise<Proof | false>,
  patience: () => Promise<void>,
) {
  let current: Proof | false = false;
  let asked = 0;
  let overtaken = 0;
  let arrive = (_proof: Proof) => {};

  async function ask(): Promise<Proof | false> {
    const turn = ++asked;
    const isOvertaken = () => turn <= overtaken;
    const proof = await prove(isOvertaken);
    if (!proof || isOvertaken()) return false;
    overtaken = turn;
    current = proof;
    arrive(proof);
    return proof;
  }

  const first = shared(async () => {
    const arrival = new Promise<Proof>(resolve => {
      arrive = resolve;
    });
    return (await within(patience(), Promise.race([arrival, ask()]))) || false;
  });
  const next = shared(async () => {
    overtaken = asked;
    const proof = (await within(patience(), ask())) || false;
    if (!proof) current = false;
    return proof;
  });
  return {
    /** The last proof or, where there is none, the first to come. */
    proof: async (): Promise<Proof | false> => current || first(),
    /** For whom the service has refused by the last proof; all others go on with that until there is a new one. */
    newProof: (): Promise<Proof | false> => (current ? next() : first()),
  };
}
