import { useEffect, useState } from 'react';
import { whenDrawn } from '../platform/whenDrawn';

/** False until what was first drawn stands on the screen. What waits for that comes in one piece. */
export function useIsSeen(): boolean {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => whenDrawn(() => setSeen(true)), []);
  return isSeen;
}
