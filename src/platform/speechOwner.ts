interface SpeechHandlers {
  onStart?(): void;
  onEnd(): void;
  /** The recognised alternatives, the likeliest first. */
  onResults(texts: string[]): void;
  onError(): void;
}

/** Who hears the app's one recogniser. */
export function createSpeechOwner(stopListening: () => void) {
  let owner: SpeechHandlers | undefined;
  return {
    current: () => owner,
    /** Takes the recogniser over. The result lets go of it, and ends its listening unless another took over. */
    take(handlers: SpeechHandlers): () => void {
      owner = handlers;
      return () => {
        if (owner !== handlers) return;
        owner = undefined;
        stopListening();
      };
    },
  };
}
