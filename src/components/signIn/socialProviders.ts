import type { SocialAccount } from '../../domain/account/registration';
import { showAlert } from '../../platform/alert';
import { facebook } from '../../platform/facebook';
import { google } from '../../platform/google';
import { settings } from '../../settings';

async function logInWithFacebook(): Promise<SocialAccount | undefined> {
  const user = await facebook.logIn();
  return user && { firstName: user.name, providerId: user.id, accountType: 2 };
}

async function logInWithGoogle(): Promise<SocialAccount | undefined> {
  const user = await google.logIn();
  if (!user) return undefined;
  return {
    firstName: user.givenName || user.name || '',
    lastName: user.familyName ?? '',
    email: user.email,
    providerId: user.id,
    accountType: 3,
  };
}

const showFacebookFailure = (error: unknown) =>
  error instanceof Error && error.message ? showAlert(error.message) : showAlert('Error', 'Login failed');

export interface SocialProvider {
  name: string;
  icon: 'facebook' | 'google';
  color: `#${string}`;
  /** Its name in reports. */
  method: string;
  /** Without one, this build can't use the provider. */
  key?: string;
  /** Nothing when the donor cancels. */
  logIn(): Promise<SocialAccount | undefined>;
  showFailure?(error: unknown): void;
}

const providers: SocialProvider[] = [
  {
    name: 'Facebook',
    icon: 'facebook',
    color: '#1877F2',
    method: 'FacebookLogin',
    key: settings.facebookAppId,
    logIn: logInWithFacebook,
    showFailure: showFacebookFailure,
  },
  {
    name: 'Google',
    icon: 'google',
    color: '#4285F4',
    method: 'GoogleSignIn',
    key: settings.googleClientId,
    logIn: logInWithGoogle,
  },
];

/** Other providers whose accounts donors can use here. */
export const socialProviders = providers.filter(({ key }) => key);
