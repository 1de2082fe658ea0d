export const wait = (milliseconds: number): Promise<void> => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The answer, or nothing where it fails or isn't there before the patience is over. */
export const within = <Answer>(patience: Promise<unknown>, answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([answer.catch(() => undefined), patience.then(() => undefined)]);
