import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import type { DonorProfile } from '../../services/records/profile';
import { actHere } from '../../store/visit';
import { showRefusal } from '../common/toasts';
import { keepName } from '../session/session';
import { changePersonalData, fetchProfile, showMissing } from './profile';

/** The form always holds these three: what the donor doesn't change goes out as the profile has it. */
const formOf = ({ FullName = '', Address = '', UserName = '' }: DonorProfile) => ({
  fullName: { name: 'FullName', data: FullName },
  address: { name: 'Address', data: Address },
  userName: { name: 'UserName', data: UserName },
});

/** The profile as it is now: the form would overwrite what was changed since, on this phone or another. */
const currentProfile = actHere(async (run): Promise<DonorProfile | undefined> => {
  const profile = (await run.dispatch(fetchProfile()))?.profile;
  if (!profile) showMissing(run);
  return profile;
});

/** What the donor has written over the profile that they saw. */
function changedFrom(shown: DonorProfile | null, entered: Pick<DonorProfile, 'FullName' | 'Address'>) {
  const fields = Object.entries(entered) as [keyof typeof entered, string][];
  return Object.fromEntries(fields.filter(([name, value]) => !shown || value !== (shown[name] ?? '')));
}

/** Saves what the donor has entered, and closes the page on which they did. */
export const savePersonalData = actHere(
  async (run, FullName: string, Address: string, photo?: FilePart): Promise<void> => {
    const changes = changedFrom(run.getState().profile.profileItem, { FullName, Address });
    const profile = await run.dispatch(currentProfile());
    if (!profile) return;
    const form = formOf({ ...profile, ...changes });
    if (!(await run.dispatch(changePersonalData({ ...form, photo })))) return;
    run.navigation.goBack();
    await keepName(run, form.fullName.data);
  },
);

/** What the charity may send, and who has to know. */
const promotions = {
  sms: { key: 'SMS_OPT_IN', field: 'smsOptIn', event: 'sms_preference_change', setter: 'setSmsOptIn' },
  email: { key: 'EMAIL_OPT_IN', field: 'emailOptIn', event: 'email_preference_change', setter: 'setEmailOptIn' },
} as const;

export type Promotion = keyof typeof promotions;

/** Where the device keeps what the donor has allowed. */
export const promotionKey = (promotion: Promotion) => promotions[promotion].key;

/** Allows such messages or stops them. The phone follows the service; false: it has not agreed, and the donor was told. */
export const allowPromotion = actHere(async (run, promotion: Promotion, isOn: boolean): Promise<boolean> => {
  const { dispatch, getState, storage, marketing } = run;
  const { key, field, event, setter } = promotions[promotion];
  const profile = await dispatch(currentProfile());
  if (profile && !profile.FullName) {
    // The service keeps nothing of a donor without a name.
    showRefusal(run, appStrings.donorPages.nameFirst);
    if (run.isHere()) run.navigation.navigate('ChangePersonalInfo');
    return false;
  }
  if (!profile || !(await dispatch(changePersonalData({ ...formOf(profile), [field]: isOn })))) return false;
  marketing[setter](isOn);
  await storage.set(key, String(isOn)).catch(() => undefined);
  marketing.logEvent(event, { user_id: String(getState().auth.donorId), opt_in: isOn });
  return true;
});
