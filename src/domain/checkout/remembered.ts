/** Asks once, however often it is called; again only when the last answer was empty. */
export function remembered(ask: () => Promise<string>): () => Promise<string> {
  let asked: Promise<string> | undefined;
  return async () => {
    asked ??= ask().catch(() => '');
    const answer = await asked;
    if (!answer) asked = undefined;
    return answer;
  };
}
