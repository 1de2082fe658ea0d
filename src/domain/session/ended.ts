import { appStrings } from '../../localization/strings';
import { act, type Run } from '../../store/run';
import { hasSessionEnded } from '../../store/selectors';
import { registerDevice } from './device';
import { forgetDonor } from './session';
import { isSigningIn } from './signInPages';

/** Leads back to this page, where all is as it was. Whoever is on the way there is not sent there any more. */
export const signInAgain = act(({ navigation, problemInSight }): void => {
  problemInSight()();
  navigation.navigate('LoginMainPage', { navigateToCurrentScreenAfterAuthSuccess: true });
});

/** What has failed for want of a session tells so first. */
const LAST_WORD = 500;

async function tell(run: Run): Promise<void> {
  await run.wait(LAST_WORD);
  if (!hasSessionEnded(run.getState()) || isSigningIn(run.navigation.current())) return;
  const { checkout, kit } = appStrings;
  run.showToast({
    type: 'error',
    title: checkout.signedOut,
    message: kit.tapToSignIn,
    onPress: () => run.dispatch(signInAgain()),
  });
}

/** The service has ended the session: the phone forgets the donor, who hears of it once, however much has failed. */
export const endSession = act(async (run): Promise<void> => {
  if (!hasSessionEnded(run.getState())) {
    void run.dispatch(forgetDonor());
    void run.pushService.getPlayerId().then(id => run.dispatch(registerDevice(0, id ?? '', 'true', run.api.language)));
  }
  await run.turns.alone('end of session', () => tell(run));
});
