import { useRef, useState } from 'react';

/** Runs one piece of work after the other: a press while one runs waits for its turn. */
export function useQueue() {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const [waiting, setWaiting] = useState(0);

  function run(work: () => Promise<unknown>): void {
    setWaiting(count => count + 1);
    last.current = last.current.then(work, work).finally(() => setWaiting(count => count - 1));
  }
  return [waiting > 0, run] as const;
}
