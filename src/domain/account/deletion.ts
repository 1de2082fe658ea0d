import { appStrings } from '../../localization/strings';
import { isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { refused } from '../common/refused';
import { showFailure, showRefusal } from '../common/toasts';
import { endSession, type Step, tokenExpired, unseal } from '../session/session';

/** The donor's own quick sign-in goes with the account; that of another donor stays. */
const forgetQuickLogin: Step = async run => {
  const owner = unseal(run, await run.storage.get('idDonorId'));
  if (owner === String(run.getState().auth.donorId))
    await run.storage.removeMany(['idToken', 'idDonorId', 'idFullname']);
};

interface Refusal {
  response?: { data?: object };
}

/** Deletes the account for good, and signs the donor out. `report` runs once the service has agreed. */
export const deleteAccount = actHere(async (run, report: () => void): Promise<void> => {
  const { api, dispatch, getState, navigation } = run;
  if (!isSignedIn(getState())) return navigation.navigate('LoginMainPage');

  const reply = await api
    .DeactivateDonor()
    .catch(({ response }: Refusal) => response && { ...response.data, Success: false });
  if (reply === undefined) return showRefusal(run, appStrings.donorPages.deletionUnsure);
  if (!reply || refused(reply)) return showFailure(run, reply || {});

  report();
  await dispatch(endSession([forgetQuickLogin]));
  // Whatever the phone remembers, nobody acts for an account that is gone.
  dispatch(tokenExpired());
});
