import { wait, within } from './wait';

/** A window that Android has ended gives no answer any more. */
const PATIENCE = 60_000;

let last: Promise<unknown> = Promise.resolve();

/**
 * Puts the system's questions that nobody has pressed for one after the other: of two at once, Android hands on neither
 * answer, and none to later questions of Expo's.
 */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = within(wait(PATIENCE), answer);
  return answer;
}
