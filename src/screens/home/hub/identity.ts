import { isRTL } from '../../../platform/layoutDirection';
import { sessionRecording } from '../../../platform/sessionRecording';
import { act, type Run } from '../../../store/run';
import { donorIdOf } from '../../../store/selectors';

function recognise(id: string, role: 'Donor' | 'Guest'): void {
  sessionRecording.setUser(id);
  sessionRecording.setUserProperty('role', role);
}

async function tellMarketing({ marketing, storage }: Run, donorId: string): Promise<void> {
  marketing.logIn(donorId);
  marketing.setLanguage(isRTL ? 'ar' : 'en');
  const { SMS_OPT_IN, EMAIL_OPT_IN } = await storage.getMany(['SMS_OPT_IN', 'EMAIL_OPT_IN']);
  marketing.setSmsOptIn(SMS_OPT_IN === 'true');
  marketing.setEmailOptIn(EMAIL_OPT_IN === 'true');
}

/** Tells the outside services who uses the app now. */
export const tellIdentity = act(async run => {
  const donorId = donorIdOf(run.getState());
  const { tempDonorId } = run.getState().auth;
  if (donorId) {
    recognise(String(donorId), 'Donor');
    await tellMarketing(run, String(donorId)).catch(() => {});
  } else if (tempDonorId) recognise(`Temp_${tempDonorId}`, 'Guest');
});
