import { useEffect, useState } from 'react';

/** False until what was first drawn stands on the screen. */
export function useIsSeen(): boolean {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    // A frame is drawn right after its callbacks.
    const frame = requestAnimationFrame(() => setTimeout(setSeen, 0, true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isSeen;
}
