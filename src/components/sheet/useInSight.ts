import { useEffect, useState } from 'react';

/** How long a sheet is on its way up or down. */
export const SLIDE = 300;

/** Whether a sheet is open, or still on its way out. */
export function useInSight(isOpen: boolean): boolean {
  const [isInSight, setInSight] = useState(isOpen);
  if (isOpen && !isInSight) setInSight(true);
  useEffect(() => {
    if (isOpen) return;
    const gone = setTimeout(() => setInSight(false), SLIDE);
    return () => clearTimeout(gone);
  }, [isOpen]);
  return isInSight;
}
