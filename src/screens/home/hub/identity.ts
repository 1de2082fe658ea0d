import { isRTL } from '../../../platform/layoutDirection';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { RootState } from '../../../store/rootReducer';
import { act } from '../../../store/run';
import { donorIdOf, hasSessionEnded, isSignedIn } from '../../../store/selectors';

/** By what the outside services know who uses the app now. A new guest gets an id only after the first page. */
export function identityOf(state: RootState): string {
  if (hasSessionEnded(state)) return '';
  const donorId = donorIdOf(state);
  if (donorId) return String(donorId);
  return state.auth.tempDonorId ? `Temp_${state.auth.tempDonorId}` : '';
}

/**
 * Tells the outside services who uses the app now. What a donor allows, marketing knows from when they joined or changed
 * it: of that, a further phone knows nothing.
 */
export const tellIdentity = act(({ getState, marketing }, identity: string) => {
  if (!identity) return;
  const isDonor = isSignedIn(getState());
  sessionRecording.setUser(identity);
  sessionRecording.setUserProperty('role', isDonor ? 'Donor' : 'Guest');
  if (!isDonor) return;
  marketing.logIn(identity);
  marketing.setLanguage(isRTL ? 'ar' : 'en');
});
