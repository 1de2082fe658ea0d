/** Tells whether a request is still the newest of its kind. */
export interface Turns {
  /** Begins a request of these kinds; what comes back is true until a newer one begins. */
  take(...kinds: string[]): () => boolean;
}

export function createTurns(): Turns {
  const newest = new Map<string, symbol>();
  return {
    take(...kinds) {
      const turn = Symbol();
      for (const kind of kinds) newest.set(kind, turn);
      return () => kinds.every(kind => newest.get(kind) === turn);
    },
  };
}
