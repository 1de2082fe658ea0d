import { createClock } from '../../services/clock';

/** What is on the screen is old by then, and asked for again when the donor comes back. */
const RELOAD_AFTER = 10 * 60 * 1000;

export function createReloadClock() {
  const now = createClock();
  let since = now();
  const restart = () => {
    since = now();
  };
  return {
    restart,
    /** Whether it is time to reload. If so, the next reload waits as long again. */
    isDue(): boolean {
      if (now() - since < RELOAD_AFTER) return false;
      restart();
      return true;
    },
  };
}
