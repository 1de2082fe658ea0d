/** Keeps order among requests of one kind. */
export interface Turns {
  /** Begins a request of these kinds; what comes back is true until a newer one begins. */
  take(...kinds: string[]): () => boolean;
  /** Does work of which there is one at a time: a second call only waits for the end of the first. */
  alone(kind: string, work: () => Promise<unknown>): Promise<unknown>;
  /** Waits for the end of such work, if any is under way. */
  ended(kind: string): Promise<unknown>;
}

export function createTurns(): Turns {
  const newest = new Map<string, symbol>();
  const running = new Map<string, Promise<unknown>>();
  return {
    take(...kinds) {
      const turn = Symbol();
      for (const kind of kinds) newest.set(kind, turn);
      return () => kinds.every(kind => newest.get(kind) === turn);
    },
    alone(kind, work) {
      const started = running.get(kind) ?? work().finally(() => running.delete(kind));
      running.set(kind, started);
      return started;
    },
    ended: async kind => running.get(kind),
  };
}
