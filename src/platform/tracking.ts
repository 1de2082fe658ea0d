import { settings } from '../settings';
import { browserStore, remember } from './browserStore';

const ANSWERED = 'tracking.answered';

/** Whether the donor has yet to answer the system's question about tracking; only an iPhone asks it. */
export async function isTrackingUndecided(): Promise<boolean> {
  return settings.previewOs === 'ios' && browserStore().getItem(ANSWERED) === null;
}

/** Asks the question, if it is open, and waits for the answer. */
export async function requestTracking(): Promise<void> {
  remember(ANSWERED, 'true');
}
