/** What takes longer says little of the time: the phone has slept, or its clock was set meanwhile. */
const LONGEST_ANSWER = 60_000;

/**
 * How far the service's clock is ahead of the phone's: 0 as long as both can be right. The service names whole seconds,
 * of a moment between the question and its answer.
 */
function lead(date: string, asked: number, heard: number): number {
  const told = Date.parse(date);
  const [least, most] = [told - heard, told + 1000 - asked];
  return least > 0 || most < 0 ? most : 0;
}

/** The time by the service's clock, which each answer tells anew. */
export function createServiceTime(clock: () => number) {
  let ahead = 0;
  let isSure = false;
  const now = () => clock() + ahead;
  return {
    /** As well as it is known. */
    now,
    /** Nothing before the service has told. */
    sure: () => (isSure ? now() : undefined),
    /** To be told of each answer at once; `asked` is by the phone's clock. */
    hear(date: string | null | undefined, asked: number): void {
      const heard = clock();
      if (date) ahead = lead(date, asked, heard);
      isSure = heard - asked < LONGEST_ANSWER;
    },
  };
}
