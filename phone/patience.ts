import { type RunnerTestCase, TestRunner } from 'vitest';

/** To tell what hasn't come before the test is ended. */
const LAST_WORDS = 2000;

/** How long a test may wait for something, in milliseconds: a busy machine is no fault of the app. */
export function timeLeft(): number {
  const { timeout, result } = TestRunner.getCurrentTest<RunnerTestCase>();
  return (result?.startTime ?? 0) + timeout - LAST_WORDS - Date.now();
}
