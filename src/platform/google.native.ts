import { settings } from '../settings';
import type { signInWithGoogle as SignIn } from './google';
import { outsideService } from './outsideService';

type Sdk = typeof import('@react-native-google-signin/google-signin');

const withGoogle = outsideService('Google sign-in', settings.googleClientId, () => {
  const { GoogleSignin }: Sdk = require('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ iosClientId: settings.googleClientId });
  return GoogleSignin;
});

export const signInWithGoogle: typeof SignIn = async () =>
  withGoogle(async google => {
    await google.hasPlayServices();
    const { data } = await google.signIn();
    return data?.user;
  });
