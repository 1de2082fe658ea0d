import { appStrings } from '../../localization/strings';
import { actHere } from '../../store/visit';
import { showRefusal } from '../common/toasts';
import { type SocialAccount, submitSocialLogin } from './registration';

/**
 * Signs in with an account of another provider; one that the service doesn't know yet needs a phone number first.
 * `isSignUp` when the donor came to register.
 */
export const signInWithProvider = actHere(async (run, account: SocialAccount, isSignUp: boolean): Promise<void> => {
  const { firstName: fullname, providerId: ExternalOrganizationId, accountType: AccountType } = account;
  const requestData = { ExternalOrganizationId, socialMediaType: AccountType };
  const reply = await run.api.CheckExistingSocialAccount({ requestData }).catch(() => undefined);
  if (reply?.IsSuccess) return void (await run.dispatch(submitSocialLogin(account, isSignUp)));
  if (!reply && (isSignUp || AccountType === 2)) return showRefusal(run, appStrings.authStrings.oopsErrorOccured);
  run.navigation.navigate('CompleteDataAfterSignupMobile', { fullname, ExternalOrganizationId, AccountType });
});
