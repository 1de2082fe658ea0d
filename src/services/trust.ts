/**
 * One handshake serves everybody who waits for it. After one that failed or outlasted the patience, the next who needs
 * it tries again; so does whoever asks for a new one, while the others go on with the last. What else all have to wait
 * for goes the same way.
 */
export function createTrust<Proof>(shakeHands: () => Promise<Proof>, patience: () => Promise<void>) {
  let current: Promise<Proof | false> | undefined;
  let renewal: Promise<Proof | false> | undefined;
  async function attempt() {
    const proof = await Promise.race([shakeHands().catch(() => false as const), patience().then(() => false as const)]);
    if (!proof) current = undefined;
    return proof;
  }
  function renew() {
    renewal ??= attempt().finally(() => {
      renewal = undefined;
    });
    return renewal;
  }
  return (isAnew = false): Promise<Proof | false> => {
    if (isAnew) return renew();
    current ??= attempt();
    return current;
  };
}
