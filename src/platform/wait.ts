export const wait = (milliseconds: number): Promise<void> => new Promise(resolve => setTimeout(resolve, milliseconds));

/** The answer, or nothing where it fails or isn't there before the patience is over. */
export const within = <Answer>(patience: Promise<unknown>, answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([answer.catch(() => undefined), patience.then(() => undefined)]);

const LONGEST_PAUSE = 5 * 60_000;

/**
 * How long to wait before asking again by itself, once the last request has failed. One message brings all phones in a
 * minute: they come ever more seldom, each at a moment of its own, or together they keep a busy service down.
 */
export const pauseAfter = (failures: number, first: number): number =>
  Math.min(first * 2 ** (failures - 1), LONGEST_PAUSE) * (0.5 + Math.random());
