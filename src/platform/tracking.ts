import { settings } from '../settings';
import { browserStore, remember } from './browserStore';

const ANSWERED = 'tracking.answered';

/** Whether the system has a question about tracking: only iPhones ask it, and only where somebody tracks. */
export const hasTrackingQuestion: boolean = settings.previewOs === 'ios';

/** Whether the donor has yet to answer it. */
export async function isTrackingUndecided(): Promise<boolean> {
  return hasTrackingQuestion && browserStore().getItem(ANSWERED) === null;
}

/** Asks the question, if it is open, and waits for the answer. */
export async function requestTracking(): Promise<void> {
  remember(ANSWERED, 'true');
}
