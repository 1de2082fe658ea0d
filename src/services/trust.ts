/**
 * One handshake serves everybody who waits for it. After one that failed or outlasted the patience, the next who needs
 * it tries again. What else all have to wait for goes the same way.
 */
export function createTrust<Proof>(
  shakeHands: () => Promise<Proof>,
  patience: () => Promise<void>,
): () => Promise<Proof | false> {
  let current: Promise<Proof | false> | undefined;
  async function attempt() {
    const proof = await Promise.race([shakeHands().catch(() => false as const), patience().then(() => false as const)]);
    if (!proof) current = undefined;
    return proof;
  }
  return () => {
    current ??= attempt();
    return current;
  };
}
