/** Keeps order among requests of one kind. */
export interface Turns {
  /** Begins a request of these kinds; what comes back is true until a newer one begins. */
  take(...kinds: string[]): () => boolean;
  /** Does work of which there is one at a time: while it runs, a second call does nothing. */
  alone(kind: string, work: () => Promise<void>): Promise<void>;
}

export function createTurns(): Turns {
  const newest = new Map<string, symbol>();
  const running = new Set<string>();
  return {
    take(...kinds) {
      const turn = Symbol();
      for (const kind of kinds) newest.set(kind, turn);
      return () => kinds.every(kind => newest.get(kind) === turn);
    },
    async alone(kind, work) {
      if (running.has(kind)) return;
      running.add(kind);
      try {
        await work();
      } finally {
        running.delete(kind);
      }
    },
  };
}
