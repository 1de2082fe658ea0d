/**
 * One handshake serves everybody who waits for it. After one that failed or outlasted the patience, the next who needs
 * it tries again.
 */
export function createTrust(shakeHands: () => Promise<boolean>, patience: () => Promise<void>): () => Promise<boolean> {
  let current: Promise<boolean> | undefined;
  async function attempt() {
    const isTrusted = await Promise.race([shakeHands().catch(() => false), patience().then(() => false)]);
    if (!isTrusted) current = undefined;
    return isTrusted;
  }
  return () => {
    current ??= attempt();
    return current;
  };
}
