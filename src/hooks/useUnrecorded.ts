import { sessionRecording } from '../platform/sessionRecording';
import { useScreenFocus } from './useScreenFocus';

/** The next page is in front before the last one knows that it no longer is. */
let inFront = 0;

/** While its page is in front, the session recording sees nothing of it. */
export function useUnrecorded(): void {
  useScreenFocus(() => {
    if (++inFront === 1) sessionRecording.pause();
    return () => {
      if (--inFront === 0) sessionRecording.resume();
    };
  });
}
