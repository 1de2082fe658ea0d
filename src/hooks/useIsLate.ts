import { useEffect, useState } from 'react';

/** Whether something has been waited for this long. */
export function useIsLate(patience: number): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  return isLate;
}
