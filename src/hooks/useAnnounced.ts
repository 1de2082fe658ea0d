import { useEffect } from 'react';
import { announce } from '../platform/announce';

/** Says what comes into sight without a press, to those who don't see it come. */
export function useAnnounced(text?: string | false): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
