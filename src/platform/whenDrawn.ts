/** Runs once all that has changed stands on the screen. */
export function whenDrawn(run: () => void): () => void {
  // A frame is drawn right after its callbacks.
  const frame = requestAnimationFrame(() => setTimeout(run));
  return () => cancelAnimationFrame(frame);
}
