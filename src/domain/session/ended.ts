import { refusalIn } from '../../services/refused';
import type { Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { tokenExpired } from './session';

const UNKNOWN_DONOR = 401;
/** Whoever refuses something else for this reason refuses the card as quickly. */
const LONGEST_QUESTION = 5000;

/** The service doesn't know the donor any more. */
export async function hasSessionEnded({ api, getState, wait }: Run): Promise<boolean> {
  if (!isSignedIn(getState())) return false;
  const refusal = api.GetDonorFourDigitCredit().then(
    () => undefined,
    error => refusalIn(error)?.status,
  );
  return (await Promise.race([refusal, wait(LONGEST_QUESTION)])) === UNKNOWN_DONOR;
}

/** Leads back to this page, where all is as it was. */
export function signInAgain({ dispatch, navigation }: Run): void {
  dispatch(tokenExpired());
  navigation.navigate('LoginMainPage', { navigateToCurrentScreenAfterAuthSuccess: true });
}
