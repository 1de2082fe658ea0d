import { appStrings } from '../../localization/strings';
import type { Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { refused } from '../common/refused';
import { showFailure } from '../common/toasts';
import { endSession, type Step, tokenExpired, unseal } from '../session/session';
import { getDonorProfile } from './profile';

/** The donor's own quick sign-in goes with the account; that of another donor stays. */
const forgetQuickLogin: Step = async run => {
  const owner = unseal(run, await run.storage.get('idDonorId'));
  if (owner === String(run.getState().auth.donorId))
    await run.storage.removeMany(['idToken', 'idDonorId', 'idFullname']);
};

interface Outcome {
  isDone?: boolean;
  /** It may be done all the same. */
  isUnsure?: boolean;
  Message?: string;
}

interface Refusal {
  response?: { status: number; data?: { Message?: string } };
}

async function deactivate({ api }: Run): Promise<Outcome> {
  try {
    const reply = await api.DeactivateDonor();
    return { ...(reply as object), isDone: Boolean(reply) && !refused(reply as object) };
  } catch (error) {
    const { response } = error as Refusal;
    if (!response) return { isUnsure: true, Message: appStrings.donorPages.deletionUnsure };
    // Some networks repeat a request whose answer was lost, and by then the service knows no such donor.
    return { isUnsure: response.status === 401, Message: response.data?.Message };
  }
}

/** Deletes the account for good, and signs the donor out. `report` runs once the service has done so. */
export const deleteAccount = actHere(async (run, report: () => void): Promise<void> => {
  const { api, dispatch, getState, navigation } = run;
  if (!isSignedIn(getState())) return navigation.navigate('LoginMainPage');

  const { UserName } = getState().profile.profileItem ?? (await dispatch(getDonorProfile())) ?? {};
  const outcome = await deactivate(run);
  const isGone = async () => UserName && (await api.checkForExistingUsername(UserName)) === false;
  if (!outcome.isDone && !(outcome.isUnsure && (await isGone()))) return showFailure(run, outcome);

  report();
  await dispatch(endSession([forgetQuickLogin]));
  // Whatever the phone remembers, nobody acts for an account that is gone.
  dispatch(tokenExpired());
});
