/** The phone's clock, but one that runs on when it is set back: what has begun before never lies ahead. */
export function createClock(phone = () => Date.now(), uptime = () => performance.now()): () => number {
  let start = Number.NEGATIVE_INFINITY;
  return () => {
    const passed = uptime();
    start = Math.max(start, phone() - passed);
    return Math.floor(start + passed);
  };
}
