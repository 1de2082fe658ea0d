/** Phones draw beside JavaScript: nothing has to wait. */
export function whenDrawn(run: () => void): () => void {
  run();
  return () => {};
}
