import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { amountWithCama } from '../../theme/format';
import { Text } from '../../theme/kit';
import { prefersStillness } from './motion';

const ROLL = 1000;

/** A number that runs from what it showed to what it is now; at first it shows 0. */
export function RollingNumber({ value, ...text }: { value: number } & ComponentProps<typeof Text>) {
  const [shown, setShown] = useState(0);
  const latest = useRef(0);
  useEffect(() => {
    const from = latest.current;
    const start = performance.now();
    let frame = 0;
    const roll = (now: number) => {
      const share = prefersStillness() ? 1 : Math.min(1, (now - start) / ROLL);
      latest.current = Math.round(from + (value - from) * (1 - (1 - share) ** 3));
      setShown(latest.current);
      if (share < 1) frame = requestAnimationFrame(roll);
    };
    frame = requestAnimationFrame(roll);
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return <Text {...text}>{amountWithCama(shown)}</Text>;
}
