import { startTransition, useEffect, useState } from 'react';

/** False while something is first drawn, and true right after: what nobody sees at once can wait for that, and gives way to taps. */
export function useSecondDrawing(): boolean {
  const [isSecond, setSecond] = useState(false);
  useEffect(() => startTransition(() => setSecond(true)), []);
  return isSecond;
}
