import { useMemo, useRef } from 'react';
import { trackScreen } from '../platform/reports';

/** Reports how far down a page the donor has come, by screenfuls from 1 on. */
export function useDepthReport(page: string) {
  const seen = useRef(1);
  return useMemo(() => {
    const tell = () =>
      trackScreen({
        recording: `${page}_{language}_Screen ${seen.current}`,
        analytics: `${page}_Screen ${seen.current}`,
      });
    return {
      /** The screenful that is in sight, once more. */
      tell,
      reach(screenful = seen.current) {
        if (screenful === seen.current) return;
        seen.current = screenful;
        tell();
      },
    };
  }, [page]);
}
