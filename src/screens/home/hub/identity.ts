import { isRTL } from '../../../platform/layoutDirection';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { RootState } from '../../../store/rootReducer';
import { act, type Run } from '../../../store/run';
import { donorIdOf, hasSessionEnded, isSignedIn } from '../../../store/selectors';

/** By what the outside services know who uses the app now. A new guest gets an id only after the first page. */
export function identityOf(state: RootState): string {
  if (hasSessionEnded(state)) return '';
  const donorId = donorIdOf(state);
  if (donorId) return String(donorId);
  return state.auth.tempDonorId ? `Temp_${state.auth.tempDonorId}` : '';
}

async function tellMarketing({ marketing, storage }: Run, donorId: string): Promise<void> {
  marketing.logIn(donorId);
  marketing.setLanguage(isRTL ? 'ar' : 'en');
  const { SMS_OPT_IN, EMAIL_OPT_IN } = await storage.getMany(['SMS_OPT_IN', 'EMAIL_OPT_IN']);
  // Where the phone doesn't know what the donor allows, marketing does from before.
  if (SMS_OPT_IN) marketing.setSmsOptIn(SMS_OPT_IN === 'true');
  if (EMAIL_OPT_IN) marketing.setEmailOptIn(EMAIL_OPT_IN === 'true');
}

/** Tells the outside services who uses the app now. */
export const tellIdentity = act(async (run, identity: string) => {
  if (!identity) return;
  const isDonor = isSignedIn(run.getState());
  sessionRecording.setUser(identity);
  sessionRecording.setUserProperty('role', isDonor ? 'Donor' : 'Guest');
  if (isDonor) await tellMarketing(run, identity).catch(() => {});
});
