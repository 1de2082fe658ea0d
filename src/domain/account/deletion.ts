import { appStrings } from '../../localization/strings';
import { storageKeys } from '../../platform/keyValueStore';
import { refusalIn, refused, responseIn } from '../../services/refused';
import type { Run } from '../../store/run';
import { hasSessionEnded, isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { showFailure, showUnsure } from '../common/toasts';
import { loginPropChanged, ownsCopy, type Step, tokenExpired, userLogout } from '../session/session';
import { getDonorProfile } from './profile';

/** The donor's own quick sign-in goes with the account; that of another donor stays. */
const forgetQuickLogin: Step = async run => {
  if (await ownsCopy(run)) await run.storage.removeMany(storageKeys.copy);
};

interface Outcome {
  /** The service knows no donor any more whose account it has deleted. A busy one may say so of anybody. */
  end: 'done' | 'refused' | 'lost' | 'unknownDonor';
  Message?: string;
}

async function deactivate({ api }: Run): Promise<Outcome> {
  try {
    const reply = await api.DeactivateDonor();
    return { ...(reply as object), end: reply && !refused(reply as object) ? 'done' : 'refused' };
  } catch (error) {
    const refusal = refusalIn(error);
    if (responseIn(error).status === 401) return { ...refusal, end: 'unknownDonor' };
    return refusal ? { ...refusal, end: 'refused' } : { end: 'lost' };
  }
}

const DELETION = 'deletion';

/**
 * Whether the account is gone, whatever the answer was: some networks repeat a request whose answer was lost, as donors
 * do. An account without a user name can't be looked up.
 */
async function isGone({ api, getState }: Run, { end }: Outcome, userName?: string): Promise<boolean> {
  if (end === 'done' || end === 'refused') return end === 'done';
  if (userName) return (await api.checkForExistingUsername(userName)) === false;
  return end === 'unknownDonor' && hasSessionEnded(getState()) && getState().auth.unsure === DELETION;
}

/** Deletes the account for good, and signs the donor out. `report` runs once the service has done so. */
export const deleteAccount = actHere(async (run, report: () => void): Promise<void> => {
  const { dispatch, getState, navigation } = run;
  if (!isSignedIn(getState())) return navigation.navigate('LoginMainPage');

  const { UserName } = getState().profile.profileItem ?? (await dispatch(getDonorProfile())) ?? {};
  const outcome = await deactivate(run);
  if (!(await isGone(run, outcome, UserName))) {
    if (outcome.end !== 'lost') return showFailure(run, outcome);
    dispatch(loginPropChanged('unsure', DELETION));
    return showUnsure(run, appStrings.donorPages.deletionUnsure);
  }

  report();
  await dispatch(userLogout([forgetQuickLogin]));
  // Whatever the phone remembers, nobody acts for an account that is gone.
  dispatch(tokenExpired());
});
